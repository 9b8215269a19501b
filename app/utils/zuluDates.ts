/** Alone, as a time ago, as a time ahead. */
const spans: Record<string, [string, string, string]> = {
  s: ['amasekhondi ambalwa', 'amasekhondi ambalwa edlule', 'kumasekhondi ambalwa ezayo'],
  m: ['1 iminithi', '1 iminithi eledlule', 'kuminithi elingu-1 elizayo'],
  mm: ['%d amaminithi', '%d amaminithi edlule', 'kumaminithi angu-%d ezayo'],
  h: ['1 ihora', '1 ihora eledlule', 'ehoreni elingu-1 elizayo'],
  hh: ['%d amahora', 'emahoreni angu-%d edlule', 'emahoreni angu-%d ezayo'],
  d: ['1 usuku', 'osukwini olungu-1 olwedlule', 'osukwini olungu-1 oluzayo'],
  dd: ['%d izinsuku', 'ezinsukwini ezingu-%d ezedlule', 'ezinsukwini ezingu-%d ezizayo'],
  M: ['1 inyanga', '1 inyanga edlule', 'enyangeni engu-1 ezayo'],
  MM: ['%d izinyanga', '%d izinyanga ezedlule', 'ezinyangeni ezingu-%d ezizayo'],
  y: ['1 unyaka', '1 unyaka odlule', 'onyakeni ongu-1 ozayo'],
  yy: ['%d iminyaka', '%d iminyaka edlule', 'eminyakeni engu-%d ezayo'],
};

/** The words say themselves whether they speak of the past or the future, so nothing goes around them. */
function span(count: number, isAlone: boolean, unit: string, isFuture: boolean): string {
  const [alone, past, future] = spans[unit]!;
  return (isAlone ? alone : isFuture ? future : past).replace('%d', String(count));
}

/** The date library has no Zulu of its own. */
export const zuluDates: ILocale = {
  name: 'zu',
  weekdays: [
    'ISonto',
    'UMsombuluko',
    'ULwesibili',
    'ULwesithathu',
    'ULwesine',
    'ULwesihlanu',
    'UMgqibelo',
  ],
  weekdaysShort: ['Son', 'Mso', 'Bil', 'Tha', 'Sin', 'Hla', 'Mgq'],
  weekdaysMin: ['S', 'M', 'B', 'T', 'S', 'H', 'M'],
  months: [
    'Januwari',
    'Februwari',
    'Mashi',
    'Ephreli',
    'Meyi',
    'Juni',
    'Julayi',
    'Agasti',
    'Septhemba',
    'Okthoba',
    'Novemba',
    'Disemba',
  ],
  monthsShort: ['Jan', 'Feb', 'Mas', 'Eph', 'Mey', 'Jun', 'Jul', 'Aga', 'Sep', 'Okt', 'Nov', 'Dis'],
  ordinal: (n) => String(n),
  formats: {
    LT: 'HH:mm',
    LTS: 'HH:mm:ss',
    L: 'MM/DD/YYYY',
    LL: 'MMMM D, YYYY',
    LLL: 'MMMM D, YYYY HH:mm',
    LLLL: 'dddd, MMMM D, YYYY HH:mm',
  },
  relativeTime: Object.assign(
    { future: '%s', past: '%s' },
    Object.fromEntries(Object.keys(spans).map((unit) => [unit, span])),
  ) as unknown as ILocale['relativeTime'],
};
