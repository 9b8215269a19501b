import type { Account } from 'app/data/accounts/types';
import { idOf, idsOf, named, type Read } from 'app/data/framework';
import { tagsOf } from 'app/data/siteAttributes/tags';
import type { Named, Tag } from 'app/services/navigation/editorParams';
import { capitalized } from 'app/utils/capitalized';
import type { MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

/** What the fields hold, in the words of the screen. */
export interface PersonalInformationForm {
  firstName: string;
  lastName: string;
  nickname: string;
  email: string;
  jobPosition: string;
  employeeId: string;
  businessUnit?: Named;
  country?: Named;
  site?: Named;
  siteAttributes: Tag[];
}

export interface TextRow {
  name: Exclude<
    keyof PersonalInformationForm,
    'businessUnit' | 'country' | 'site' | 'siteAttributes'
  >;
  label: MessageDescriptor;
  placeholder: MessageDescriptor;
  isRequired?: boolean;
  /** As analytics call a change of it; what has no such name can't be changed. */
  change?: string;
}

export const TEXT_ROWS: TextRow[] = [
  {
    name: 'firstName',
    label: messages.firstNameLabel,
    placeholder: messages.firstNamePlaceholder,
    isRequired: true,
    change: 'name',
  },
  {
    name: 'lastName',
    label: messages.lastNameLabel,
    placeholder: messages.lastNamePlaceholder,
    isRequired: true,
    change: 'lastname',
  },
  {
    name: 'nickname',
    label: messages.nicknameLabel,
    placeholder: messages.nicknamePlaceholder,
    change: 'nickname',
  },
  { name: 'email', label: messages.emailLabel, placeholder: messages.emailLabel },
  {
    name: 'jobPosition',
    label: messages.jobPositionLabel,
    placeholder: messages.jobPositionPlaceholder,
    change: 'position',
  },
  {
    name: 'employeeId',
    label: messages.employeeIdLabel,
    placeholder: messages.employeeIdPlaceholder,
    change: 'employeeId',
  },
];

type ReadAccount = Partial<Read<Account>>;

/** What somebody has changed in the fields, and the site to which the chosen tags belong. */
export interface Touched extends Partial<PersonalInformationForm> {
  taggedSite?: Id;
}

export const getIntialProfileData = (account: ReadAccount): PersonalInformationForm => ({
  firstName: capitalized(account.displayname ?? ''),
  lastName: familyName(account.familyname ?? ''),
  nickname: capitalized(account.nickname ?? ''),
  email: account.email ?? '',
  jobPosition: capitalized(account.position ?? ''),
  employeeId: account.employeeId ?? '',
  businessUnit: named(account.businessUnit),
  country: named(account.country),
  site: named(account.site),
  siteAttributes: tagsOf(account.siteAttributes),
});

/** A name all in small letters was typed in a hurry; one such as "da Silva" is left as it is. */
const familyName = (name: string) => (name === name.toLowerCase() ? capitalized(name) : name);

/** Tags of a site at which the person is no more mean nothing. */
function inForce(account: ReadAccount, { taggedSite, siteAttributes, ...others }: Touched) {
  const isTheirSite = taggedSite === idOf(others.site ?? account.site);
  return siteAttributes && isTheirSite ? { ...others, siteAttributes } : others;
}

/**
 * The account with what was touched laid over it: an administrator may have changed the rest since the
 * form was opened.
 */
export const formOf = (account: ReadAccount, touched: Touched): PersonalInformationForm => ({
  ...getIntialProfileData(account),
  ...inForce(account, touched),
});

/** What is sent: the whole form. Of a place or a tag the device may know no more than the id. */
export function updateOf(account: ReadAccount, touched: Touched) {
  const changes: Touched = inForce(account, touched);
  const form = { ...getIntialProfileData(account), ...changes };
  const { businessUnit, country, site } = changes.site ? changes : account;
  const tags = idsOf(changes.siteAttributes ?? account.siteAttributes);
  const { _id } = account;
  return {
    displayname: form.firstName,
    familyname: form.lastName,
    position: form.jobPosition,
    nickname: form.nickname,
    employeeId: form.employeeId,
    _id,
    userId: _id,
    organization: idOf(account.organization),
    businessUnit: idOf(businessUnit),
    country: idOf(country),
    site: idOf(site),
    siteAttributes: tags.length > 0 ? tags : null,
  };
}
