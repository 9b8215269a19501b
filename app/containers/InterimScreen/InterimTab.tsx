import { withTabMenus } from 'app/containers/TabMenus/withTabMenus';

import { InterimScreen } from './InterimScreen';

/** Stands in for the tabs that are still to be built; their menus work already. */
export const InterimTab = withTabMenus(({ navigation }) => (
  <InterimScreen navigation={navigation} isTab />
));
