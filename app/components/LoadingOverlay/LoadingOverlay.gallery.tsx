import { useState } from 'react';

import { Button } from 'app/components/Button/Button';

import { LoadingOverlay } from './LoadingOverlay';

function ShowsForAMoment() {
  const [visible, setVisible] = useState(false);
  const show = () => {
    setVisible(true);
    setTimeout(() => setVisible(false), 2000);
  };
  return (
    <>
      <Button title="Log out" onPress={show} />
      <LoadingOverlay visible={visible} text="Logging out..." />
    </>
  );
}

export const gallery = { 'Shows for a moment': <ShowsForAMoment /> };
