import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';

import { challengeDate } from 'app/data/challenges/challengeDate';
import type { Tag, TagsByType } from 'app/data/siteAttributes/tags';
import type { TeskType } from 'app/data/teskKinds';
import { runIfSynced } from 'app/services/guards';
import type { Priority, TagsSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import type { TeskPermissions } from 'app/services/permissions/permissions';
import type { TeskChange } from 'app/services/trackTeskUpdate';
import { useNow } from 'app/state/hooks';
import type { Id, Time } from 'app/utils/types';

import type { LinkedChallenge, TeskAboutModel } from './aboutModel';
import { messages } from './messages';
import { TeskSettings } from './TeskSettings';

interface Props {
  navigation: Navigation<'ImprovementIdeaSettings' | 'QuickActionSettings'>;
  teskType: TeskType;
  currentTesk: TeskAboutModel;
  permissions: TeskPermissions;
  siteAttributes: TagsByType;
  selectedSiteAttributes: Tag[];
  onUpdate: (changes: Changes) => void;
  /** Only what is given has changed. */
  onUpdatePlace: (place: Place, tags?: Id[]) => void;
  track: (change: TeskChange) => void;
  /** Stands below the settings. */
  children: ReactNode;
}

interface Changes {
  name?: string;
  dueDate?: Time | null;
  challenge?: Id | null;
  priority?: Priority | null;
}

interface Place {
  businessUnit?: Id;
  country?: Id;
  site?: Id;
}

const ROUTES = {
  improvementIdea: 'ImprovementIdeaSettings',
  quickAction: 'QuickActionSettings',
} as const;

/** The About screen of either kind of item: opens an editor for each setting and saves what comes back. */
export function TeskAbout({
  navigation,
  teskType,
  currentTesk,
  permissions,
  siteAttributes,
  selectedSiteAttributes,
  onUpdate,
  onUpdatePlace,
  track,
  children,
}: Props) {
  const { formatMessage } = useIntl();
  const now = useNow();
  const { id: teskId, name, challenge, priority } = currentTesk;
  const routes = ROUTES[teskType];
  const back = () => navigation.pop();

  const onUpdateTesk = (changes: Changes) => {
    onUpdate(changes);
    back();
  };

  const setTeskName = (newName: string) => {
    onUpdateTesk({ name: newName });
    track({ change: 'name', isFirstInput: !name });
  };

  const handleChangeNamePress = () =>
    navigation.navigate(`${routes}Name`, {
      title: formatMessage(messages.name),
      item: teskId,
      mainActionText: formatMessage(messages.saveAction),
      mainActionTextOnPress: setTeskName,
      leftIconOnPress: back,
      isRequired: true,
      initialValue: name,
    });

  const handleLocationPress = () =>
    navigation.navigate(`${routes}Location`, {
      currentTesk,
      teskType,
      onUpdateTesk({ siteAttributes: tags, ...place }) {
        onUpdatePlace(place, tags as Id[] | undefined);
        back();
      },
      editChoiceRouteName: `${routes}LocationLevelEdit`,
    });

  const handleTagsSettingsPress = () =>
    navigation.navigate(`${routes}Tags`, {
      siteAttributes,
      selectedSiteAttributes,
      teskType,
      teskId,
      onUpdateTesk({ siteAttributes: tags }: TagsSelection) {
        onUpdatePlace({}, tags);
        back();
      },
      editChoiceRouteName: `${routes}TagsEdit`,
    });

  const handleChallengeSelectionPress = () =>
    runIfSynced(teskId, () =>
      navigation.navigate(`${routes}Challenges`, {
        currentTesk,
        teskType,
        onClosePress: back,
        onUpdateTesk,
      }),
    );

  const handleChangePriorityPress = () =>
    navigation.navigate(`${routes}Priority`, {
      title: formatMessage(messages.priority),
      initialValue: priority,
      mainActionText: formatMessage(messages.saveAction),
      mainActionOnPress: onUpdateTesk,
      leftIconOnPress: back,
    });

  const whenIs = (period: LinkedChallenge) => {
    const [text, date] = challengeDate(period, now);
    return formatMessage(messages[text], date);
  };
  const challengeSettings = challenge && {
    endDate: whenIs(challenge),
    hideBottomLine: true,
    imageURL: challenge.imageURL,
    name: challenge.name,
    noPaddingLeft: true,
    onPress: handleChallengeSelectionPress,
  };

  return (
    <TeskSettings
      teskData={currentTesk}
      teskPermissions={{ edit: permissions.edit && !navigation.getParam('readOnly') }}
      challengeSettings={challengeSettings}
      onClosePress={back}
      onChangeNamePress={handleChangeNamePress}
      onLocationPress={handleLocationPress}
      onTagsSettingsPress={handleTagsSettingsPress}
      onDueDateChange={(date) => onUpdate({ dueDate: date && date.toISOString() })}
      onChallengeSelectionPress={handleChallengeSelectionPress}
      onPrioritySelectionPress={handleChangePriorityPress}
    >
      {children}
    </TeskSettings>
  );
}
