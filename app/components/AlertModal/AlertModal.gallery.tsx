import { useState } from 'react';

import { Button } from 'app/components/Button/Button';

import { AlertModal } from './AlertModal';

const message =
  'Nach dem Abschließen können die Antworten nicht mehr geändert werden. Möchten Sie die Arbeitsplatzsicherheitsüberprüfung trotzdem abschließen?';

function Dialog({ centerContent = false }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button title="Open" onPress={() => setIsOpen(true)} />
      <AlertModal
        visible={isOpen}
        centerContent={centerContent}
        title="Routine abschließen"
        message={message}
        buttons={[
          { text: 'Abbrechen', isCancel: true, onPress: close },
          { text: 'Nicht möglich', disabled: true },
          { text: 'Abschließen', onPress: close },
        ]}
      />
    </>
  );
}

export const gallery = { Default: <Dialog />, Centred: <Dialog centerContent /> };
