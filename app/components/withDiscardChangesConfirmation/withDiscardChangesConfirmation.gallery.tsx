import { Button } from 'app/components/Button/Button';

import { Padded } from '../../../tests/gallery/Padded';
import {
  withDiscardChangesConfirmation,
  type InjectedProps,
} from './withDiscardChangesConfirmation';

const Editor = withDiscardChangesConfirmation(
  ({ showDiscardChangesConfirmation: ask }: InjectedProps) => (
    <Padded>
      <Button title="Leave the editor" onPress={() => ask({})} />
    </Padded>
  ),
);

export const gallery = { 'Asks who leaves an editor': <Editor /> };
