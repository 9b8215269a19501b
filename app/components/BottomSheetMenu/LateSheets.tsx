export { Sheets as LateSheets } from './Sheets';
