import { dataAction, type Given } from 'app/data/framework';

import { entity } from './entity';
import type { AccountProfile } from './types';

export const save = (profile: Given<AccountProfile>) => dataAction('UPDATE', profile, entity);
