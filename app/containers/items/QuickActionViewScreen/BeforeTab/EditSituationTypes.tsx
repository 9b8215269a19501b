import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { NoRows } from 'app/components/NoRows/NoRows';
import { useWholeList } from 'app/components/NoRows/useWholeList';
import { Spinner } from 'app/components/Spinner/Spinner';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { updateSingle } from 'app/data/quickActions/actions';
import { idOf } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import {
  formatSituationTypesForAPI,
  keysByType,
  situationTypeKeys,
  situationTypeLabel,
} from 'app/data/quickActions/situationTypes';
import type { Navigation } from 'app/services/navigation/types';
import {
  areSituationTypesAwaited,
  currentQuickActionSituationTypesSelector,
} from 'app/state/appState/selectors';
import { fetchSituationTypes } from 'app/state/appState/actions';
import { FETCH_SITUATION_TYPES_REMOTE } from 'app/state/appState/constants';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  navigation: Navigation<'QuickActionEditSituationTypes'>;
}

/** What kinds of problem a quick action shows. */
export function EditSituationTypes({ navigation }: Props) {
  const intl = useIntl();
  const { quickAction, offered, isAwaited } = useShallowEqualSelector({
    quickAction: activeQuickAction,
    offered: currentQuickActionSituationTypesSelector,
    isAwaited: areSituationTypesAwaited,
  });
  const update = useActions(updateSingle);
  const types = useWholeList({
    requestId: FETCH_SITUATION_TYPES_REMOTE,
    hasRows: offered.length > 0,
    fetch: useActions(fetchSituationTypes),
  });
  const site = idOf(quickAction?.location.site);
  const [opened] = useState(quickAction);
  const [chosen, setChosen] = useState(() => keysOf(opened));
  const stored = keysOf(quickAction);

  const toggle = (key: string) =>
    setChosen((last) => (last.includes(key) ? last.filter((one) => one !== key) : [...last, key]));

  function save() {
    navigation.state.params.Track.situationTypesUpdate();
    update({ beforePhase: { situationTypes: formatSituationTypesForAPI(chosen) } }, opened);
    navigation.popToTop();
  }

  // What was ticked at first stays in sight, whatever a colleague changes meanwhile.
  const groups = keysByType([...situationTypeKeys(offered), ...stored, ...keysOf(opened)]);
  return (
    <EditorPage
      title={intl.formatMessage(messages.situationTypesTitle)}
      mainActionText={intl.formatMessage(messages.situationTypesMainAction)}
      canSave={!hasSameMembers(chosen, stored)}
      onSave={save}
      onClose={() => navigation.popToTop()}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {isAwaited ? (
          <Spinner />
        ) : (
          groups.map(([type, keys]) => (
            <View key={type} role="group" aria-label={situationTypeLabel(intl, type)}>
              <View style={styles.band}>
                <Typography scale={SCALES.SUBTITLE1} accessibilityRole="header">
                  {situationTypeLabel(intl, type)}
                </Typography>
              </View>
              <View style={styles.group}>
                {keys.map((key) => (
                  <Checkbox
                    key={key}
                    text={situationTypeLabel(intl, key)}
                    checked={chosen.includes(key)}
                    onChange={() => toggle(key)}
                  />
                ))}
              </View>
            </View>
          ))
        )}
        {!isAwaited && offered.length === 0 && site && (
          <NoRows list={{ ...types, scope: site }} emptyState={<></>} />
        )}
      </ScrollView>
    </EditorPage>
  );
}

const keysOf = (quickAction: ReturnType<typeof activeQuickAction>) =>
  situationTypeKeys(quickAction?.beforePhase?.situationTypes);

const styles = StyleSheet.create({
  band: {
    minHeight: Layout.scalableHeight(56),
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(16),
    backgroundColor: Theming.color.ui[100],
  },
  group: { paddingHorizontal: Layout.scalableHeight(16) },
});
