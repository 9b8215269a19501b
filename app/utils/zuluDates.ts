/** Alone, as a time ago, as a time ahead. */
const spans: Record<string, [string, string, string]> = {
  s: ['amasekhondi ambalwa', 'emasekhondini ambalwa edlule', 'emasekhondini ambalwa ezayo'],
  m: ['iminithi elingu-1', 'eminithini elingu-1 eledlule', 'eminithini elingu-1 elizayo'],
  mm: ['amaminithi angu-%d', 'emaminithini angu-%d edlule', 'emaminithini angu-%d ezayo'],
  h: ['ihora elingu-1', 'ehoreni elingu-1 eledlule', 'ehoreni elingu-1 elizayo'],
  hh: ['amahora angu-%d', 'emahoreni angu-%d edlule', 'emahoreni angu-%d ezayo'],
  d: ['usuku olungu-1', 'osukwini olungu-1 olwedlule', 'osukwini olungu-1 oluzayo'],
  dd: ['izinsuku ezingu-%d', 'ezinsukwini ezingu-%d ezedlule', 'ezinsukwini ezingu-%d ezizayo'],
  M: ['inyanga engu-1', 'enyangeni engu-1 edlule', 'enyangeni engu-1 ezayo'],
  MM: ['izinyanga ezingu-%d', 'ezinyangeni ezingu-%d ezedlule', 'ezinyangeni ezingu-%d ezizayo'],
  y: ['unyaka ongu-1', 'onyakeni ongu-1 odlule', 'onyakeni ongu-1 ozayo'],
  yy: ['iminyaka engu-%d', 'eminyakeni engu-%d edlule', 'eminyakeni engu-%d ezayo'],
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
  ),
};
