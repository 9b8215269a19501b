import Intercom, { Space } from '@intercom/intercom-react-native';

import { serviceKeys } from './serviceKeys';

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

export async function registerChatUser(userId: string | null): Promise<void> {
  if (await start()) await Intercom.loginUserWithUserAttributes({ userId: userId ?? undefined });
}

export async function registerAnonymousChatUser(): Promise<void> {
  if (await start()) await Intercom.loginUnidentifiedUser();
}

export async function updateChatUser(user: ChatUser): Promise<void> {
  if (!(await start())) return;
  const { name, email, user_id, companies, language_override, custom_attributes, ...others } = user;
  await Intercom.updateUser({
    name: name ?? undefined,
    email: email ?? undefined,
    userId: user_id ?? undefined,
    languageOverride: language_override ?? undefined,
    companies: companies?.flatMap(({ company_id: id }) => (id ? [{ id: String(id) }] : [])),
    customAttributes: plainValues({ ...others, ...custom_attributes }),
  });
}

export async function logoutChatUser(): Promise<void> {
  if (await start()) await Intercom.logout();
}

export const showChatComposer = () => show(() => Intercom.presentMessageComposer());

export const showHelpCenter = () => show(() => Intercom.presentSpace(Space.helpCenter));

/** The user's conversations with support. */
export const showConversations = () => show(() => Intercom.presentSpace(Space.messages));

let starting: Promise<unknown> | undefined;

async function start(): Promise<boolean> {
  const { chatApiKey, chatAppId } = serviceKeys;
  if (!chatApiKey || !chatAppId) return false;
  starting ??= Intercom.initialize(chatApiKey, chatAppId);
  await starting;
  return true;
}

/** Tells whether there is anything to show: a build may lack the service. */
async function show(present: () => Promise<unknown>): Promise<boolean> {
  if (!(await start())) return false;
  // The service shows nothing to nobody, such as someone who has switched analytics off.
  if (!(await Intercom.isUserLoggedIn())) await Intercom.loginUnidentifiedUser();
  await present();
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
