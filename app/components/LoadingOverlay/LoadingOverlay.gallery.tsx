import { useState } from 'react';

import { Button } from 'app/components/Button/Button';

import { Padded } from '../../../tests/gallery/Padded';
import { LoadingOverlay } from './LoadingOverlay';

function ShowsForAMoment() {
  const [visible, setVisible] = useState(false);
  const show = () => {
    setVisible(true);
    setTimeout(() => setVisible(false), 2000);
  };
  return (
    <Padded>
      <Button title="Log out" onPress={show} />
      <LoadingOverlay visible={visible} text="Logging out..." />
    </Padded>
  );
}

function CanBeGivenUp() {
  const [visible, setVisible] = useState(false);
  return (
    <Padded>
      <Button title="Translate" onPress={() => setVisible(true)} />
      <LoadingOverlay visible={visible} text="Translating..." onStop={() => setVisible(false)} />
    </Padded>
  );
}

export const gallery = {
  'Shows for a moment': <ShowsForAMoment />,
  'Can be given up': <CanBeGivenUp />,
};
