import { searchIn } from 'app/utils/searchFuzzily';

import type { Account } from './types';

type Person = Pick<Account, 'displayname' | 'familyname' | 'email'>;

const joined = (...names: string[]) => names.filter(Boolean).join(' ');

/** Japanese and Korean names, which are written without a blank in between. */
const ASIAN = /^[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7af]/;

/** The texts by which a person is found. The family name may come first. */
export const wordsFor = ({ displayname, familyname, email }: Person) => [
  joined(displayname, familyname),
  joined(familyname, displayname),
  ASIAN.test(familyname) ? familyname + displayname : '',
  displayname,
  familyname,
  email,
];

export const peopleSearch = searchIn(wordsFor);
