import { withTabMenus } from 'app/containers/frame/TabMenus/withTabMenus';

/** The Menu tab never stays shown; its screen is there for the menus alone. */
export const MenuScreen = withTabMenus(() => null);
