/** Moves pages under their tabs. */
export { TabView as PagedView } from 'react-native-tab-view';
