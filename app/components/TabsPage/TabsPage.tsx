import { useState, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from 'app/components/Header/Header';
import type { MaterialGlyph } from 'app/components/Icon/Icon';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { Theming } from 'app/utils/theming';

interface Tab {
  title: string;
  page: ReactElement;
}

interface Props {
  title: string;
  leftIconName?: MaterialGlyph;
  onClose: () => void;
  tabs: Tab[];
}

/** A whole screen whose grey pages lie under tabs. */
export function TabsPage({ title, leftIconName, onClose, tabs }: Props) {
  const [index, setIndex] = useState(0);
  useSystemBars();
  return (
    <SafeAreaContainer style={styles.screen}>
      <Header
        title={title}
        backgroundColor={Theming.color.white}
        hideBottomLine
        leftIconName={leftIconName}
        onLeftPress={onClose}
      />
      <TabbedView
        navigationState={{
          index,
          routes: tabs.map((tab, i) => ({ key: `${i}`, title: tab.title })),
        }}
        onIndexChange={setIndex}
        renderScene={({ route: { key } }) => tabs[Number(key)]?.page}
        scrollEnabled
        activeTabColor={Theming.color.blue[300]}
        sceneContainerStyle={styles.page}
      />
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  page: { backgroundColor: Theming.color.ui[200] },
});
