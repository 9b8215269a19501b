import { useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';

import { CategoryChips } from 'app/components/Chips/CategoryChips';
import { Chips } from 'app/components/Chips/Chips';
import {
  selectedSiteAttributesSelector,
  siteAttributesSelector,
} from 'app/containers/items/quickActionTags';
import { StageItemList, type StageItem } from 'app/containers/items/StageItemList/StageItemList';
import { StagePhotos } from 'app/containers/items/TeskView/StagePhotos';
import { idOf } from 'app/data/framework';
import { updateSingle } from 'app/data/quickActions/actions';
import { situationTypeKeys, situationTypeLabel } from 'app/data/quickActions/situationTypes';
import type { TagsSelection } from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { fetchSituationTypes } from 'app/state/appState/actions';
import {
  areSituationTypesAwaited,
  currentQuickActionSituationTypesSelector,
} from 'app/state/appState/selectors';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { AppConfig } from 'app/utils/config';
import type { Category } from 'app/utils/types';

import type { QuickActionTabProps } from '../types';
import { withQuickAction, type InjectedProps } from '../withQuickAction';
import { beforeTabTracker } from './beforeTabTracker';
import { messages } from './messages';

type Props = Pick<QuickActionTabProps, 'readOnly' | 'trackingData'> & InjectedProps;

/** The problem: what is wrong, where, and why it matters. */
export const QuickActionViewScreenBeforeTab = withQuickAction(function BeforeTab({
  quickAction,
  readOnly,
  trackingData,
}: Props) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const navigation = useNavigation();
  const actions = useActions({ fetchSituationTypes, updateSingle });
  const { offeredTypes, isAwaited, offeredTags, tags, offline } = useShallowEqualSelector({
    offeredTypes: currentQuickActionSituationTypesSelector,
    isAwaited: areSituationTypesAwaited,
    offeredTags: siteAttributesSelector,
    tags: selectedSiteAttributesSelector,
    offline: isOffline,
  });
  const site = idOf(quickAction.location.site);
  // Each site has its own types of situation. Offline nobody tells them: then once there is a connection.
  const isUntold = offline && offeredTypes.length === 0;
  useLayoutEffect(() => void actions.fetchSituationTypes(), [actions, site, isUntold]);

  const { beforePhase, categories } = quickAction;
  const { situation, media } = beforePhase;
  const types = situationTypeKeys(beforePhase.situationTypes);
  const track = beforeTabTracker(quickAction, trackingData);
  const update = (patch: Parameters<typeof updateSingle>[0]) =>
    actions.updateSingle(patch, quickAction);

  function editSituation() {
    navigation.navigate('EditQuickActionTextProperty', {
      item: quickAction.id,
      title: formatMessage(messages.situationEditTitle),
      placeholder: formatMessage(messages.situationPlaceholder),
      mainActionText: formatMessage(messages.situationMainAction),
      maxLength: AppConfig.maxQuickActionTextPropertyLength,
      initialValue: situation,
      mainActionOnPress(text) {
        track.situationUpdate();
        update({ beforePhase: { situation: text } });
        navigation.popToTop();
      },
      closeActionOnPress: () => navigation.popToTop(),
    });
  }

  function editTags() {
    const backToView = () => navigation.navigate('QuickActionView');
    navigation.navigate('QuickActionSettingsTags', {
      siteAttributes: offeredTags,
      selectedSiteAttributes: tags,
      teskId: quickAction.id,
      teskType: 'quickAction',
      editChoiceRouteName: 'QuickActionSettingsTagsEdit',
      onUpdateTesk({ siteAttributes }: TagsSelection) {
        update({ location: { tags: siteAttributes } });
        backToView();
      },
      onClosePress: backToView,
    });
  }

  function editBenefits() {
    const save = (chosen: Category[]) => {
      update({ categories: chosen });
      navigation.pop();
    };
    navigation.navigate('EditQuickActionCategoriesProperty', {
      title: formatMessage(messages.benefitsEditCategoriesPropertyTitle),
      mainActionText: formatMessage(messages.benefitsMainAction),
      sites: site ? [site] : [],
      initialValue: categories,
      mainActionOnPress: save,
      onSave: save,
      onClose: () => navigation.pop(),
    });
  }

  const rows: (StageItem | false)[] = [
    {
      key: '1',
      label: formatMessage(situation ? messages.complete : messages.inProgress),
      stageComplete: !!situation,
      title: formatMessage(messages.situation),
      text: situation,
      onPress: editSituation,
    },
    // Held free while they are on their way: nothing moves away from under a finger.
    (types.length > 0 || offeredTypes.length > 0 || isAwaited) && {
      key: '2',
      title: formatMessage(messages.situationTypes),
      renderValue: types.length > 0 && (
        <Chips values={types.map((type) => situationTypeLabel(intl, type))} />
      ),
      onPress: () => navigation.navigate('QuickActionEditSituationTypes', { Track: track }),
    },
    {
      key: '3',
      title: 'Tags', // in every language
      renderValue: tags.length > 0 && <Chips values={tags.map(({ name }) => name)} />,
      onPress: editTags,
    },
    {
      key: '4',
      title: formatMessage(messages.benefitsTitle),
      renderValue: categories.length > 0 && <CategoryChips categories={categories} />,
      onPress: editBenefits,
    },
  ];

  return (
    <>
      <StageItemList items={rows.flatMap((row) => (row ? { ...row, disabled: readOnly } : []))} />
      <StagePhotos
        teskType="quickAction"
        images={media}
        readOnly={readOnly}
        onChange={(images) => {
          track.photoUpdate();
          update({ beforePhase: { media: images } });
        }}
      />
    </>
  );
});
