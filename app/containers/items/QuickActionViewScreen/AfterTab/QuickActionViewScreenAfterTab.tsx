import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { Chips } from 'app/components/Chips/Chips';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { StageItemList, type StageItem } from 'app/containers/items/StageItemList/StageItemList';
import { StagePhotos } from 'app/containers/items/TeskView/StagePhotos';
import { recordOf } from 'app/data/framework';
import { updateSingle } from 'app/data/quickActions/actions';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Survicate } from 'app/services/survicate';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { AppConfig } from 'app/utils/config';

import { suggestedTags } from '../selectors';
import type { QuickActionTabProps } from '../types';
import { withQuickAction, type InjectedProps } from '../withQuickAction';
import { afterTabTracker } from './afterTabTracker';
import { Completion } from './Completion';
import { messages } from './messages';

/** What was done about the problem, by whom, and where else it may help. */
export const QuickActionViewScreenAfterTab = withQuickAction(function AfterTab({
  quickAction,
  readOnly,
  trackingData,
  navigateToTabIndex,
}: QuickActionTabProps & InjectedProps) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const tags = useShallowEqualSelector(suggestedTags);
  const sendUpdate = useActions(updateSingle);

  const { afterPhase, beforePhase, completedBy } = quickAction;
  const { solution, media } = afterPhase;
  const solver = recordOf(completedBy);
  const isSolved = solution.trim() !== '';
  const hasBegun = !!beforePhase.situation;
  const disabled = readOnly || !hasBegun;
  const track = afterTabTracker(quickAction, trackingData);
  const update = (patch: Parameters<typeof updateSingle>[0]) => sendUpdate(patch, quickAction);

  const editSolution = () =>
    navigation.navigate('QuickActionSolution', {
      item: quickAction.id,
      title: formatMessage(messages.solutionTitle),
      placeholder: formatMessage(messages.solutionPlaceholder),
      mainActionText: formatMessage(messages.save),
      maxLength: AppConfig.maxQuickActionTextPropertyLength,
      initialValue: solution,
      mainActionOnPress(text) {
        track.solutionUpdate();
        update({ afterPhase: { solution: text } });
        navigation.pop();
        Survicate.triggerSurvey(Survicate.EVENTS.QUICK_ACTION_AFTER_STAGE_COMPLETED);
      },
      closeActionOnPress: () => navigation.pop(),
    });

  const chooseTags = () =>
    navigation.navigate('QuickActionSuggestedTags', {
      onSave({ siteAttributes }) {
        update({ afterPhase: { suggestedTags: siteAttributes } });
        track.expandUpdate();
      },
    });

  const chooseSolver = () =>
    navigation.navigate('QuickActionSolverSelectList', {
      onSave(account) {
        update({ completedBy: account });
        navigation.pop();
      },
    });

  const rows: StageItem[] = [
    {
      key: 'solution',
      label: formatMessage(isSolved ? messages.complete : messages.inProgress),
      stageComplete: isSolved,
      title: formatMessage(messages.solutionTitle),
      text: solution,
      disabled,
      onPress: editSolution,
    },
    {
      key: 'suggestedTags',
      title: formatMessage(messages.suggestedTagsTitle),
      renderValue: tags.length > 0 && <Chips values={tags.map(({ name }) => name)} />,
      disabled,
      onPress: chooseTags,
    },
    {
      key: 'whoSolvedTheProblem',
      title: formatMessage(messages.whoSolvedTitle),
      renderValue: solver && (
        <Chip
          type="user"
          value={solver.displayname || solver.email}
          image={solver.photo}
          showClose={!disabled}
          onCloseIconPress={() => update({ completedBy: null })}
        />
      ),
      isValueControl: true,
      disabled,
      onPress: chooseSolver,
    },
  ];

  return (
    <>
      {!hasBegun && (
        <InfoBanner
          icon="error-outline"
          title={`${formatMessage(messages.missingFieldsTitle)} `}
          message={formatMessage(messages.missingFieldsMessage)}
          actions={[
            {
              text: formatMessage(messages.missingFieldsMessageAction),
              onPress: () => navigateToTabIndex(0),
            },
          ]}
        />
      )}
      <StageItemList items={rows} />
      <StagePhotos
        teskType="quickAction"
        images={media}
        readOnly={disabled}
        onChange={(images) => {
          track.photoUpdate();
          update({ afterPhase: { media: images } });
        }}
      />
      <Completion
        wasCompleted={quickAction.status === 'completed'}
        isVisible={!disabled}
        isSolved={isSolved}
        onReview={() => navigateToTabIndex(2)}
      />
    </>
  );
});
