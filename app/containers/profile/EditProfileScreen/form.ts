import type { Account } from 'app/data/accounts/types';
import { idOf, named, type Read } from 'app/data/framework';
import { tagsOf } from 'app/data/siteAttributes/tags';
import type { Named, Tag } from 'app/services/navigation/editorParams';
import { capitalized } from 'app/utils/capitalized';
import type { MessageDescriptor } from 'app/utils/messages';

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

export const getIntialProfileData = (account: ReadAccount): PersonalInformationForm => ({
  firstName: capitalized(account.displayname ?? ''),
  lastName: capitalized(account.familyname ?? ''),
  nickname: capitalized(account.nickname ?? ''),
  email: account.email ?? '',
  jobPosition: capitalized(account.position ?? ''),
  employeeId: account.employeeId ?? '',
  businessUnit: named(account.businessUnit),
  country: named(account.country),
  site: named(account.site),
  siteAttributes: tagsOf(account.siteAttributes),
});

/** What is sent of the form. */
export const updateOf = ({ _id, organization }: ReadAccount, form: PersonalInformationForm) => ({
  displayname: form.firstName,
  familyname: form.lastName,
  position: form.jobPosition,
  nickname: form.nickname,
  employeeId: form.employeeId,
  _id,
  userId: _id,
  organization: idOf(organization),
  businessUnit: form.businessUnit?.id,
  country: form.country?.id,
  site: form.site?.id,
  siteAttributes: form.siteAttributes.length > 0 ? form.siteAttributes.map(({ id }) => id) : null,
});
