import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';
import { tabBarHeight } from './sizes';

export const ACTIVITY_TAB_NAME = 'activity';
export const TESKS_TAB_NAME = 'tesks';
export const ABOUT_TAB_NAME = 'about';

const TABS = [
  { key: ACTIVITY_TAB_NAME, text: messages.activity },
  { key: TESKS_TAB_NAME, text: messages.myTesks },
  { key: ABOUT_TAB_NAME, text: messages.aboutMe },
] as const;

export type ProfileTab = (typeof TABS)[number]['key'];

interface Props {
  selectedTab: ProfileTab;
  onSelectTab: (tab: ProfileTab) => void;
}

export function ProfileTabBar({ selectedTab, onSelectTab }: Props) {
  const { formatMessage } = useIntl();
  return (
    <TabbedView
      navigationState={{
        index: TABS.findIndex(({ key }) => key === selectedTab),
        routes: TABS.map(({ key, text }) => ({ key, title: formatMessage(text) })),
      }}
      onIndexChange={(index) => onSelectTab(TABS[index]!.key)}
      activeTabColor={Theming.color.white}
      inactiveTabColor={Theming.color.white}
      pressTabColor={Theming.color.ui[600]}
      styles={{ container: styles.bar, indicator: styles.indicator }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: tabBarHeight, backgroundColor: Theming.color.ui[900] },
  indicator: { backgroundColor: Theming.color.orange[300] },
});
