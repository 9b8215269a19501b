import { CreateTesk } from 'app/containers/items/CreateTesk/CreateTesk';
import { create } from 'app/data/quickActions/actions';
import type { Navigation } from 'app/services/navigation/types';
import { useActions } from 'app/state/hooks';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.CreateQuickAction', {
  title: 'Create a Quick action',
  createButton: 'Create',
  placeholder: 'Title of your Quick action',
});

export function CreateQuickAction({ navigation }: { navigation: Navigation<'CreateQuickAction'> }) {
  return (
    <CreateTesk
      navigation={navigation}
      teskType="quickAction"
      messages={messages}
      cameraRouteName="CreateQuickActionCamera"
      mediaRouteName="CreateQuickActionMedia"
      create={useActions(create)}
    />
  );
}
