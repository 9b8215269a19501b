import { recordOf, type Read } from 'app/data/framework';
import { firstSubtag } from 'app/state/language/firstSubtag';
import { languageTable } from 'app/utils/languageTable';

import type { Account } from './types';

/** Whether somebody is offered a translation of a text: it isn't written in their own language. */
export const canTranslate = (lang: string, { language, organization }: Partial<Read<Account>>) =>
  Object.hasOwn(languageTable['primary-dialects'], lang) &&
  lang !== firstSubtag(language) &&
  recordOf(organization)?.featuresEnabled__translation === true;
