import { lateScript } from '../lateScript.web';
import type * as Native from './authSession';

const script = lateScript(() => import('expo-auth-session'));

export const loadAuthSession: typeof Native.loadAuthSession = script.load;
