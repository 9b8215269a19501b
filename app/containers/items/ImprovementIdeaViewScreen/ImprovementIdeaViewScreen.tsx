import { useState, type ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { ReviewStageTab } from 'app/containers/items/TeskReview/improvementIdea/ReviewStageTab';
import { ActiveTesk } from 'app/containers/items/TeskView/ActiveTesk';
import { TeskPage } from 'app/containers/items/TeskView/TeskPage';
import { useIsNewFromFinding } from 'app/containers/items/TeskView/useIsNewFromFinding';
import { useTeskView } from 'app/containers/items/TeskView/useTeskView';
import { improvementIdeaKind } from 'app/data/teskKinds';
import { IdeaFromFindingIllustration } from 'app/illustrations/IdeaFromFindingIllustration';
import type { Navigation } from 'app/services/navigation/types';
import { improvementIdeaPermissions } from 'app/services/permissions/permissions';
import { injectSaga } from 'app/state/injection/injectSaga';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { sharedMessages } from 'app/utils/sharedMessages';
import type { Id } from 'app/utils/types';

import { AdjustTeskScreen } from './AdjustTeskScreen/AdjustTeskScreen';
import { CheckTeskScreen } from './CheckTeskScreen/CheckTeskScreen';
import { deleteImprovementIdeaSaga } from './deletion';
import { DoTeskScreen } from './DoTeskScreen/DoTeskScreen';
import { messages } from './messages';
import { PlanStageTab } from './PlanStageTab/PlanStageTab';
import { teskViewModelSelector, type TeskViewModel } from './selectors';
import { useIdeaMenu } from './useIdeaMenu';

interface Props {
  navigation: Navigation<'TeskView'>;
}

/** The improvement idea that is open, from its first thought to its result. */
export const ImprovementIdeaViewScreen = injectSaga({
  key: 'ImprovementIdeaViewScreen',
  saga: deleteImprovementIdeaSaga,
  mode: injectSaga.modes.DAEMON,
})(function ImprovementIdeaViewScreen({ navigation }: Props) {
  // A notification may open another idea in place of a similar one, which alone is only to be read.
  const [similar] = useState(
    () => navigation.state.params?.isSimilarTesk && activeImprovementIdeaId(getStore().getState()),
  );
  return (
    <ActiveTesk kind={improvementIdeaKind}>
      <Idea navigation={navigation} similar={similar} />
    </ActiveTesk>
  );
});

interface IdeaProps extends Props {
  /** The idea that somebody found while writing down the same one. */
  similar?: Id | false;
}

function Idea(props: IdeaProps) {
  const idea = useShallowEqualSelector(teskViewModelSelector);
  return idea ? <IdeaPage idea={idea} {...props} /> : null;
}

function IdeaPage({ idea, navigation, similar }: IdeaProps & { idea: TeskViewModel }) {
  const { formatMessage } = useIntl();
  const permissions = useShallowEqualSelector(improvementIdeaPermissions);
  const isSimilarTesk = idea.id === similar;
  const isNewFromFinding = useIsNewFromFinding(navigation);
  const view = useTeskView(improvementIdeaKind, idea);
  const { isSyncing, organization } = view;
  const isEnabled = organization?.featuresEnabled__improvementIdea === true;
  const isReadOnly = !permissions.edit || !isEnabled || isSimilarTesk || view.isTranslated;
  const hasFailed = idea.cycle.verify === false;
  const canEditReview =
    isEnabled &&
    !isSimilarTesk &&
    !isSyncing &&
    (permissions.validateFinancial || permissions.edit);
  const menu = useIdeaMenu({ idea, view, isReadOnly, permissions, navigation });

  const context = organization?.cycleContext === 'pdca' ? 'pdca' : 'mendu';
  const tabs = [
    { key: 'Plan', title: formatMessage(messages.plan, { context }), stage: 'relate' },
    { key: 'Do', title: formatMessage(messages.do, { context }), stage: 'experiment' },
    { key: 'Check', title: formatMessage(messages.check, { context }), stage: 'verify' },
    { key: 'Adjust', title: formatMessage(messages.adjust, { context }), stage: 'expand' },
    { key: 'Review', title: formatMessage(messages.review), stage: 'review' },
  ];
  const pages: Record<string, (changeTab: (index: number) => void) => ReactNode> = {
    Plan: (changeTab) => <PlanStageTab readOnly={isReadOnly || isSyncing} changeTab={changeTab} />,
    Do: (changeTab) => (
      <DoTeskScreen
        readOnly={isReadOnly || isSyncing}
        changeTab={changeTab}
        canSkipCoachValidation={permissions.skipCoachValidation}
      />
    ),
    Check: (changeTab) => (
      <CheckTeskScreen readOnly={isReadOnly || isSyncing} changeTab={changeTab} />
    ),
    Adjust: (changeTab) => (
      <AdjustTeskScreen readOnly={isReadOnly || isSyncing || hasFailed} changeTab={changeTab} />
    ),
    Review: () => <ReviewStageTab readOnly={!canEditReview || hasFailed} />,
  };

  return (
    <TeskPage
      kind={improvementIdeaKind}
      id={idea.id}
      lang={idea.lang}
      view={view}
      texts={messages}
      header={{
        icon: isSimilarTesk ? 'arrow-back' : 'close',
        onBackPress: () => navigation.pop(),
        image: idea.image,
        name: idea.name,
        points: formatMessage(messages.points, { points: idea.points }),
        teskType: formatMessage(messages.improvementIdea),
        owner: idea.owner,
        coach: idea.coach,
        collaborators: idea.collaborators,
        readOnly: isReadOnly || isSyncing,
      }}
      tabs={tabs}
      renderTab={(key, changeTab) => pages[key]?.(changeTab)}
      menu={menu}
      greeting={
        isNewFromFinding
          ? {
              title: formatMessage(messages.improvementIdea),
              message: formatMessage(messages.teskFromFindingMessage),
              button: formatMessage(sharedMessages.start),
              picture: <IdeaFromFindingIllustration />,
            }
          : undefined
      }
    />
  );
}
