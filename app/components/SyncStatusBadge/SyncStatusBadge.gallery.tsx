import { useEffect } from 'react';

import { Typography } from 'app/components/Typography/Typography';
import { createTask, setCurrentJob, setJobError } from 'app/queue/actions';
import { useActions } from 'app/state/hooks';

import { Padded } from '../../../tests/gallery/Padded';
import { BadgedButton } from './BadgedButton';
import { SyncStatusBadge } from './SyncStatusBadge';

const change = { entity: 'improvementIdea', op: 'update', data: {} } as const;

function Badges() {
  const queue = useActions({ createTask, setCurrentJob, setJobError });
  useEffect(() => {
    for (const id of ['waiting', 'under way', 'failed']) queue.createTask({ id, ...change });
    queue.setJobError('failed', 'The site of the idea is closed. Log ID: 27');
    queue.setCurrentJob('under way');
  }, [queue]);
  return (
    <Padded flexDirection="row">
      <SyncStatusBadge id="waiting" />
      <SyncStatusBadge id="under way" />
      <SyncStatusBadge id="failed" />
      <SyncStatusBadge id="sent" />
    </Padded>
  );
}

export const gallery = {
  'Waiting, being sent, failed, sent': <Badges />,
  'Beside the button of a row': (
    <BadgedButton badgeOf="failed">
      <Typography>5S walk</Typography>
    </BadgedButton>
  ),
};
