import { lateScript } from '../lateScript.web';

/** Without it whole tabs are missing: a gap in the line must not cost them for as long as the page is open. */
export const loadFlagService = lateScript(() => import('@optimizely/react-sdk')).load;
