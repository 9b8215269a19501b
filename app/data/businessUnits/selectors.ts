import { tableOf } from 'app/data/framework';

export const normalizedBusinessUnits = tableOf('businessUnits');
