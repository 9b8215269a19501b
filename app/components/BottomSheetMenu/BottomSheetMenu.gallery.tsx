import { useState } from 'react';

import { Button } from 'app/components/Button/Button';
import { Typography } from 'app/components/Typography/Typography';

import { Padded } from '../../../tests/gallery/Padded';
import { BottomSheetMenu } from './BottomSheetMenu';

function Menu() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Padded>
      <Button title="Open menu" onPress={() => setIsOpen(true)} />
      <BottomSheetMenu
        visible={isOpen}
        closeCallback={close}
        header={{ text: 'Anna Schmidt', secondaryText: 'anna@example.com', onPress: close }}
        options={[
          { key: 'edit', text: 'Edit', leftIconName: 'pencil', onPress: close },
          {
            key: 'long',
            text: 'Verbesserungsvorschlag an die Abteilungsleitung weiterleiten',
            leftIconName: 'share',
            iconFamily: 'MaterialIcons',
            onPress: close,
          },
          {
            key: 'delete',
            text: 'Delete',
            leftIconName: 'delete-outline',
            iconColor: '#E12E2D',
            textColor: '#E12E2D',
            style: { marginTop: 24 },
            onPress: close,
          },
        ]}
        bottomOffset={48}
      />
    </Padded>
  );
}

function Stubborn() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Padded>
      <Button title="Open a view of its own" onPress={() => setIsOpen(true)} />
      <BottomSheetMenu
        visible={isOpen}
        closeOnPressOutside={false}
        customViewHeight={250}
        customView={() => (
          <>
            <Typography>Only the button closes this sheet.</Typography>
            <Button title="Close" onPress={() => setIsOpen(false)} />
          </>
        )}
      />
    </Padded>
  );
}

export const gallery = { Menu: <Menu />, 'View of its own': <Stubborn /> };
