import { SafeAreaView, type Edge, type SafeAreaViewProps } from 'react-native-safe-area-context';

import { isIOS } from 'app/platform/device';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOnline } from 'app/state/network/selectors';

const SIDES: Edge[] = ['left', 'right'];
const ALL: Edge[] = ['top', 'bottom', 'left', 'right'];
const ABOVE_TABS: Edge[] = ['top', 'left', 'right'];

interface Props extends SafeAreaViewProps {
  /** The bar below the tabs keeps clear of the bottom edge by itself. */
  isTab?: boolean;
}

/**
 * Keeps its content clear of the display's unsafe edges. Offline, the connectivity indicator already
 * lies under the iOS status bar; on Android the whole app keeps clear of the system's bars.
 */
export function SafeAreaContainer({ isTab = false, ...view }: Props) {
  const online = useShallowEqualSelector(isOnline);
  return <SafeAreaView edges={isIOS && online ? (isTab ? ABOVE_TABS : ALL) : SIDES} {...view} />;
}
