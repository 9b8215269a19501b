import Intercom, { Space, type UserAttributes } from '@intercom/intercom-react-native';

import { inTime } from './inTime';
import { serviceKeys } from './serviceKeys';

const PATIENCE_MS = 10_000;

/** A user's attributes by the names that the chat service gives them; all others are custom ones. */
export type ChatUser = {
  name?: string | null;
  email?: string | null;
  user_id?: string | null;
  companies?: { company_id: unknown }[];
  language_override?: string | null;
  custom_attributes?: Record<string, unknown>;
  [attribute: string]: unknown;
};

/** The user whom the service is to know by name. Without a connection it may not have been told yet. */
let named: UserAttributes | undefined;

export async function registerChatUser(userId: string | null): Promise<void> {
  named = { userId: userId ?? undefined };
  if ((await start()) && named) await Intercom.loginUserWithUserAttributes(named);
}

/** Somebody who writes as a visitor already stays the same visitor, and keeps the answers that support gave. */
export async function registerAnonymousChatUser(): Promise<void> {
  if ((await start()) && !(await Intercom.isUserLoggedIn())) await Intercom.loginUnidentifiedUser();
}

export async function updateChatUser(user: ChatUser): Promise<void> {
  const { name, email, user_id, companies, language_override, custom_attributes, ...others } = user;
  const attributes = {
    name: name ?? undefined,
    email: email ?? undefined,
    userId: user_id ?? undefined,
    languageOverride: language_override ?? undefined,
    companies: companies?.flatMap(({ company_id: id }) => (id ? [{ id: String(id) }] : [])),
    customAttributes: plainValues({ ...others, ...custom_attributes }),
  };
  named &&= { ...named, ...attributes };
  if (await start()) await Intercom.updateUser(attributes);
}

/** For a user who doesn't want to be known by name any more. A visitor has no name, and stays. */
export async function logoutNamedChatUser(): Promise<void> {
  named = undefined;
  if (!(await start())) return;
  // A visitor can have an e-mail address, too: support asks for one.
  const { userId } = await Intercom.fetchLoggedInUserAttributes();
  if (userId) await Intercom.logout();
}

/** For the end of a session, also that of a visitor: nobody else may read what was written to support. */
export async function logoutChatUser(): Promise<void> {
  named = undefined;
  if (await start()) await Intercom.logout();
}

/**
 * Comes before anything of the service is shown. Tells whether there is anything: a build may lack the service.
 * Fails where it can't be reached.
 */
export async function reachChat(): Promise<boolean> {
  if (!(await start())) return false;
  // The service shows nothing to nobody, such as someone who has switched analytics off.
  if (!(await Intercom.isUserLoggedIn())) {
    const asVisitor = () => Intercom.loginUnidentifiedUser();
    // A workspace may refuse names that no server has signed.
    const login = named
      ? Intercom.loginUserWithUserAttributes(named).catch(asVisitor)
      : asVisitor();
    await inTime(login, PATIENCE_MS);
  }
  return true;
}

export async function showChatComposer(): Promise<void> {
  await Intercom.presentMessageComposer();
}

export async function showHelpCenter(): Promise<void> {
  await Intercom.presentSpace(Space.helpCenter);
}

/** The user's conversations with support. */
export async function showConversations(): Promise<void> {
  await Intercom.presentSpace(Space.messages);
}

let starting: Promise<unknown> | undefined;

async function start(): Promise<boolean> {
  const { chatApiKey, chatAppId } = serviceKeys;
  if (!chatApiKey || !chatAppId) return false;
  starting ??= Intercom.initialize(chatApiKey, chatAppId);
  await starting;
  return true;
}

/** The native side takes texts, numbers and booleans only. */
function plainValues(
  attributes: Record<string, unknown>,
): Record<string, string | number | boolean> {
  return Object.fromEntries(
    Object.entries(attributes).filter(([, value]) =>
      ['string', 'number', 'boolean'].includes(typeof value),
    ),
  ) as Record<string, string | number | boolean>;
}
