import { tableOf } from 'app/data/framework';

export const normalizedCountries = tableOf('countries');
