export { Sheets as LateSheets } from './Sheets';

/** Phones have them on board. */
export const fetchSheets = () => {};
