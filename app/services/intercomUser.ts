import { currentAccountSelector } from 'app/data/accounts/selectors';
import { idOf, recordOf } from 'app/data/framework';
import {
  logoutChatUser,
  logoutNamedChatUser,
  registerAnonymousChatUser,
  registerChatUser,
  updateChatUser,
  type ChatUser,
} from 'app/platform/chat';
import { getStore } from 'app/state/store';
import { getUserFullName } from 'app/utils/getUserFullName';

type CurrentAccount = ReturnType<typeof currentAccountSelector>;

/** Who writes to the support chat. */
export const intercomUser = {
  async enable(): Promise<void> {
    const account = currentAccountSelector(getStore().getState());
    await Promise.all([registerChatUser(account._id || null), updateChatUser(chatUserOf(account))]);
  },

  async enableAnonymously(): Promise<void> {
    await logoutNamedChatUser();
    await registerAnonymousChatUser();
  },

  disable: (): Promise<void> => logoutNamedChatUser(),

  /** The end of a session. */
  reset: (): Promise<void> => logoutChatUser(),
};

function chatUserOf(account: CurrentAccount): ChatUser {
  const { organization } = account;
  return {
    name: getUserFullName(account, { fallbackToEmail: false }),
    email: account.email || null,
    user_id: account._id || null,
    companies: [{ company_id: idOf(organization) }],
    displayname: account.displayname,
    familyname: account.familyname,
    tovima: account.tovima,
    language_override: account.language || null,
    custom_attributes: { is_coach: account.isCoach },
    has_intercom_disabled: Boolean(recordOf(organization)?.hasIntercomDisabled),
  };
}
