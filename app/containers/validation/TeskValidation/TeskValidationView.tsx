import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { ItemHeader } from 'app/components/ItemHeader/ItemHeader';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions } from 'app/state/hooks';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { editFigure } from './editFigure';
import { judge } from './judge';
import { messages } from './messages';
import { financialRows, implementationRows, type Actions } from './rows';
import type { ValidatedTesk, ValidationKind } from './types';

interface Props<Patch> {
  kind: ValidationKind<Patch>;
  item: ValidatedTesk;
  /** Stand above the way to the item's own view. */
  options?: BottomSheetMenuOption[];
}

/** An item before those who say whether it was done, and what it was worth. */
export function TeskValidationView<Patch>({ kind, item, options = [] }: Props<Patch>) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const navigation = useNavigation();
  const { setActive } = useActions({ setActive: kind.tesk.setActive });
  const [isMenuOpen, setMenuOpen] = useState(false);
  const hideMenu = () => setMenuOpen(false);

  const viewTesk: BottomSheetMenuOption = {
    key: 'viewTesk',
    text: formatMessage(messages.viewTesk),
    leftIconName: 'cached',
    onPress() {
      setActive(item.id);
      navigation.navigate(kind.tesk.view);
    },
  };
  const actions: Actions = {
    edit: (impact) => editFigure({ kind, item, intl, navigation }, impact),
    judge: (judgement, isGiven) => void judge(kind, item, judgement, isGiven),
  };
  const { rights } = item;

  return (
    <SafeAreaContainer style={styles.screen}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.scroll}>
        <ItemHeader
          {...item.header}
          id={item.id}
          points={formatMessage(messages.points, { points: item.points })}
          teskType={formatMessage(sharedMessages.teskTypes[kind.tesk.type])}
          readOnly
          onBackPress={() => navigation.pop()}
          showMenu={() => setMenuOpen(true)}
        />
        <View style={styles.page}>
          {item.requiresCoach && (
            <InfoBanner icon="error" message={formatMessage(messages.missingCoachPermissions)} />
          )}
          {rights.implementation && (
            <StageItemList items={implementationRows(item, intl, actions)} />
          )}
          {rights.financial && !item.given.implementation && (
            <InfoBanner
              icon="error"
              message={formatMessage(messages.finantialValidaitonNotAvailable)}
            />
          )}
          {rights.financial && <StageItemList items={financialRows(item, intl, actions)} />}
        </View>
      </ScrollView>
      <BottomSheetMenu
        visible={isMenuOpen}
        closeCallback={hideMenu}
        options={[...options, viewTesk].map((option) => ({
          ...option,
          onPress() {
            option.onPress();
            hideMenu();
          },
        }))}
      />
    </SafeAreaContainer>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.ui[900] },
  scroll: { backgroundColor: Theming.color.ui[200] },
  page: { gap, padding: gap },
});
