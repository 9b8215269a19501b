import { useState, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { ItemHeader } from 'app/components/ItemHeader/ItemHeader';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { OfflineBanner } from 'app/components/OfflineBanner/OfflineBanner';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import type { TeskKind } from 'app/data/teskKinds';
import { stopTranslating } from 'app/sagas/translations';
import { useActions } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Reporter, TESK_NAVIGATE } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { menuOptions, type MenuActions } from './menuOptions';
import { TranslatedContentIndicator } from './TranslatedContentIndicator';
import type { TeskViewState } from './useTeskView';

interface TeskTab {
  key: string;
  title: string;
  /** Its name in analytics. */
  stage: string;
}

interface Props {
  kind: TeskKind;
  id: Id;
  lang?: string;
  view: TeskViewState;
  header: Omit<ComponentProps<typeof ItemHeader>, 'id' | 'showMenu' | 'addTeamRouteName'>;
  tabs: TeskTab[];
  initialTab?: number;
  renderTab: (key: string, changeTab: (index: number) => void) => ReactNode;
  menu: MenuActions;
  texts: Record<
    'translatingTesk' | 'unsyncContentAlert' | 'understoodUnsyncContentAlert',
    MessageDescriptor
  >;
  /** Shown first to whoever has just made the item from a finding. */
  greeting?: { title: string; message: string; button: string; picture: ReactNode };
}

/** An item with its stages under tabs. All of it scrolls as one. */
export function TeskPage({
  kind,
  id,
  lang,
  view,
  header,
  tabs,
  initialTab = 0,
  renderTab,
  menu,
  texts,
  greeting,
}: Props) {
  const { formatMessage } = useIntl();
  const stop = useActions(stopTranslating);
  const [index, setIndex] = useState(initialTab);
  const [isGreeted, setGreeted] = useState(false);

  const changeTab = (next: number) => {
    Reporter.track(TESK_NAVIGATE, { tab: tabs[next]?.stage, teskType: kind.type, teskId: id });
    setIndex(next);
  };
  // Made here, a page isn't drawn anew when another one is turned to.
  const pages = new Map(tabs.map(({ key }) => [key, renderTab(key, changeTab)]));
  const { unsyncedNote } = view;
  const note = unsyncedNote.visible && (
    <OfflineBanner
      visible
      text={formatMessage(texts.unsyncContentAlert)}
      actions={[
        { text: formatMessage(texts.understoodUnsyncContentAlert), onPress: unsyncedNote.hide },
      ]}
    />
  );

  return (
    <SafeAreaContainer style={styles.screen}>
      <LoadingOverlay
        visible={view.isTranslating}
        text={formatMessage(texts.translatingTesk)}
        onStop={stop}
      />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {view.isTranslated && <TranslatedContentIndicator originalLanguage={lang} />}
        <ItemHeader
          {...header}
          id={id}
          isSyncPending={view.isSyncPending}
          showMenu={view.menu.show}
          addTeamRouteName={kind.teamView}
        />
        <TabbedView
          navigationState={{ index, routes: tabs }}
          onIndexChange={changeTab}
          renderScene={({ route: { key } }) => (
            <View style={styles.page}>
              {key === tabs[0]?.key && note}
              {pages.get(key)}
            </View>
          )}
          scrollEnabled
          styles={tabStyles}
          activeTabColor={Theming.color.white}
          inactiveTabColor={Theming.color.ui[600]}
        />
      </ScrollView>
      <BottomSheetMenu
        visible={view.menu.isOpen}
        closeCallback={view.menu.hide}
        options={menuOptions(menu)}
      />
      {greeting && (
        <AlertModal
          visible={!isGreeted}
          title={greeting.title}
          message={greeting.message}
          centerContent
          svgImage={greeting.picture}
          buttons={[{ text: greeting.button, onPress: () => setGreeted(true) }]}
        />
      )}
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[900] },
  scroll: { backgroundColor: Theming.color.ui[200] },
  content: { flexGrow: 1 },
  page: { flexGrow: 1, gap: Layout.scalableHeight(16), padding: Layout.scalableHeight(16) },
});

const tabStyles = {
  container: { backgroundColor: Theming.color.ui[900] },
  indicator: { backgroundColor: Theming.color.orange[300] },
};
