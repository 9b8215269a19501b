import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';

import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { TabbedView } from 'app/components/TabbedView/TabbedView';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import { isInactive } from 'app/data/accounts/isInactive';
import type { TeamCandidate, teamCandidates } from 'app/data/teams/teamCandidates';
import { fullTeamMessages } from 'app/queue/handlers/fullTeams';
import type { Navigation } from 'app/services/navigation/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useActions } from 'app/state/hooks';
import { injectSaga } from 'app/state/injection/injectSaga';
import { AppConfig } from 'app/utils/config';
import { hasSameMembers } from 'app/utils/hasSameMembers';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { messages } from './messages';
import { PeopleTab } from './PeopleTab';
import { TeamNotices } from './TeamNotices';
import { addTeskTeamSaga, fetchAccounts } from './workflow';

export interface TeamSelection {
  /** "" for none. */
  coach: Id;
  collaborators: Id[];
}

/** What is to be saved. The coach goes along only if changed: colleagues may have chosen another. */
export const teamChange = ({ coach, collaborators }: TeamSelection, before: Id = '') =>
  coach === before ? { collaborators } : { coach, collaborators };

interface Props extends Partial<ReturnType<typeof teamCandidates>> {
  selectedCoachId?: Id;
  selectedCollaboratorsIds?: Id[];
  disableCoachLoadBalance?: boolean;
  onSave: (team: TeamSelection) => void;
  /** Told before the team changes. */
  onSelectCoach?: () => void;
  onAddCollaborator?: () => void;
  onRemoveCollaborator?: () => void;
}

const NOBODY: TeamCandidate[] = [];
const NO_IDS: Id[] = [];
const LIMIT_MESSAGE_MS = 2000;

/** Chooses who works on an item: one coach and a few collaborators. */
export const AddTeskTeam = injectSaga({
  key: 'addTeskTeam',
  saga: addTeskTeamSaga,
  mode: injectSaga.modes.DAEMON,
})(function AddTeskTeam({
  siteAvailableCoaches = NOBODY,
  siteAvailableCollaborators = NOBODY,
  organizationAvailableCoaches = NOBODY,
  organizationAvailableCollaborators = NOBODY,
  myTeamsAvailableCoaches = NOBODY,
  myTeamsAvailableCollaborators = NOBODY,
  selectedCoachId = '',
  selectedCollaboratorsIds = NO_IDS,
  disableCoachLoadBalance = false,
  onSave,
  onSelectCoach,
  onAddCollaborator,
  onRemoveCollaborator,
}: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation() as Navigation<'AddQuickActionTeam'>;
  const [tab, setTab] = useState(() => navigation.getParam('tabIndex') ?? 0);
  const [coach, setCoach] = useState(selectedCoachId);
  const [collaborators, setCollaborators] = useState(selectedCollaboratorsIds);
  const [coachTerms, setCoachTerms] = useState('');
  const [collaboratorTerms, setCollaboratorTerms] = useState('');
  const [isLimitReached, setLimitReached] = useState(false);
  const [hidesInactive, setHidesInactive] = useState(false);
  const [showsTeams, setShowsTeams] = useState(
    myTeamsAvailableCoaches.length > 0 || myTeamsAvailableCollaborators.length > 0,
  );

  const loadPeople = useActions(fetchAccounts);
  useEffect(() => {
    const listener = navigation.addListener('didFocus', () => loadPeople());
    return () => listener.remove();
  }, [navigation, loadPeople]);

  const chosenCoach = organizationAvailableCoaches.filter(({ id }) => id === coach);
  const chosenCollaborators = organizationAvailableCollaborators.filter(({ id }) =>
    collaborators.includes(id),
  );
  const isChanged =
    coach !== selectedCoachId || !hasSameMembers(collaborators, selectedCollaboratorsIds);

  function selectCoach(id: Id) {
    if (id === coach) return;
    onSelectCoach?.();
    setCoach(id);
    setCoachTerms('');
    setCollaborators(collaborators.filter((one) => one !== id));
  }

  function removeCollaborator(id: Id) {
    onRemoveCollaborator?.();
    setCollaborators(collaborators.filter((one) => one !== id));
  }

  function pressCollaborator(id: Id) {
    if (collaborators.includes(id)) {
      removeCollaborator(id);
    } else if (collaborators.length < AppConfig.maxTeskCollaborators) {
      onAddCollaborator?.();
      setCollaborators([...collaborators, id]);
      setCollaboratorTerms('');
    } else {
      setLimitReached(true);
      setTimeout(() => setLimitReached(false), LIMIT_MESSAGE_MS);
    }
  }

  const hasInactive = [...chosenCoach, ...chosenCollaborators].some(isInactive);
  const notices = (
    <TeamNotices
      onCloseTeams={showsTeams && (() => setShowsTeams(false))}
      onCloseInactive={hasInactive && !hidesInactive && (() => setHidesInactive(true))}
    />
  );

  return (
    <EditorPage
      title={formatMessage(messages.title)}
      hideBottomLine
      notice={
        <TopNotice
          isPassing
          text={isLimitReached && formatMessage(fullTeamMessages.collaboratorLimitMessage)}
        />
      }
      mainActionText={formatMessage(messages.mainAction)}
      canSave={isChanged}
      asksFirst={false}
      onSave={() => {
        onSave({ coach, collaborators });
        navigation.pop();
      }}
    >
      <TabbedView
        navigationState={{
          index: tab,
          routes: [
            { key: 'coach', title: formatMessage(messages.coach) },
            { key: 'collaborator', title: formatMessage(messages.collaborator) },
          ],
        }}
        activeTabColor={Theming.color.blue[300]}
        onIndexChange={(index) => setTab(index as typeof tab)}
        renderScene={({ route }) =>
          route.key === 'coach' ? (
            <PeopleTab
              people={sourceOf(
                coachTerms,
                organizationAvailableCoaches,
                myTeamsAvailableCoaches,
                siteAvailableCoaches,
              )}
              chosen={chosenCoach}
              chosenIds={[coach]}
              showsLoad={!disableCoachLoadBalance}
              notices={notices}
              terms={coachTerms}
              isForCoach
              onChangeTerms={setCoachTerms}
              onPress={selectCoach}
              onRemove={() => selectCoach('')}
            />
          ) : (
            <PeopleTab
              people={sourceOf(
                collaboratorTerms,
                organizationAvailableCollaborators,
                myTeamsAvailableCollaborators,
                siteAvailableCollaborators,
              ).filter(({ id }) => id !== coach)}
              chosen={chosenCollaborators}
              chosenIds={collaborators}
              notices={notices}
              terms={collaboratorTerms}
              onChangeTerms={setCollaboratorTerms}
              onPress={pressCollaborator}
              onRemove={removeCollaborator}
            />
          )
        }
      />
    </EditorPage>
  );
});

function sourceOf(
  terms: string,
  organization: TeamCandidate[],
  myTeams: TeamCandidate[],
  site: TeamCandidate[],
): TeamCandidate[] {
  if (terms !== '') return organization;
  return myTeams.length > 0 ? myTeams : site;
}
