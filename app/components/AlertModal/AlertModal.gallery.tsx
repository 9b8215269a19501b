import { useState, type ComponentProps } from 'react';

import { Button } from 'app/components/Button/Button';
import { TextField } from 'app/components/TextField/TextField';
import { AppUpgradeIllustration } from 'app/illustrations/AppUpgradeIllustration';

import { Padded } from '../../../tests/gallery/Padded';
import { AlertModal } from './AlertModal';

const message =
  'Nach dem Abschließen können die Antworten nicht mehr geändert werden. Möchten Sie die Arbeitsplatzsicherheitsüberprüfung trotzdem abschließen?';

type Props = Partial<ComponentProps<typeof AlertModal>>;

function Dialog(props: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Padded>
      <Button title="Open" onPress={() => setIsOpen(true)} />
      <AlertModal
        visible={isOpen}
        title="Routine abschließen"
        message={message}
        buttons={[
          { text: 'Abbrechen', isCancel: true, onPress: close },
          { text: 'Nicht möglich', disabled: true },
          { text: 'Abschließen', onPress: close },
        ]}
        {...props}
      />
    </Padded>
  );
}

export const gallery = {
  Default: <Dialog />,
  'Centred, with a picture': (
    <Dialog
      centerContent
      svgImage={<AppUpgradeIllustration />}
      title="Arbeitsplatzsicherheitsüberprüfung abgeschlossen"
    />
  ),
  'With a field': (
    <Dialog message={null} content={<TextField label="Reason" placeholder="Why is that?" />} />
  ),
};
