/** What speaks with the providers. Only signing in needs it. */
export const loadAuthSession = () => import('expo-auth-session');
