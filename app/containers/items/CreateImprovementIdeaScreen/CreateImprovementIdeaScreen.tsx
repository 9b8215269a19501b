import { CreateTesk } from 'app/containers/items/CreateTesk/CreateTesk';
import { create } from 'app/data/tesks/actions';
import type { Navigation } from 'app/services/navigation/types';
import { useActions } from 'app/state/hooks';
import { messageScope } from 'app/utils/messages';

import { useSimilarIdeas } from './useSimilarIdeas';

const messages = messageScope('tovima.containers.CreateImprovementIdeaScreen', {
  title: 'Create an Improvement Idea',
  createButton: 'Create',
  placeholder: 'Title of your Improvement Idea',
});

export function CreateImprovementIdeaScreen({
  navigation,
}: {
  navigation: Navigation<'CreateTesk'>;
}) {
  const { search, ...found } = useSimilarIdeas();
  return (
    <CreateTesk
      navigation={navigation}
      teskType="improvementIdea"
      messages={messages}
      cameraRouteName="CreateImprovementIdeaCamera"
      mediaRouteName="CreateImprovementIdeaMedia"
      create={useActions(create)}
      onChangeName={search}
      matches={{ ...found, onMatchesPress: () => navigation.navigate('SimilarTesksScreen') }}
    />
  );
}
