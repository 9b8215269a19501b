const { DateTimeFormat } = Intl;

/** Takes the phone into a time zone, with its distance to UTC in minutes as `Date` tells it, until mocks are restored. */
export function travelTo(timeZone: string, offset: number) {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  const format = (language?: string, options?: Intl.DateTimeFormatOptions) =>
    new DateTimeFormat(language, { ...options, timeZone });
  const { supportedLocalesOf } = DateTimeFormat;
  const spy = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(format as never);
  Object.assign(spy, { supportedLocalesOf });
}
