import { Typography } from 'app/components/Typography/Typography';

import { Padded } from '../../../tests/gallery/Padded';
import { Card } from './Card';

export const gallery = {
  Default: (
    <Padded alignItems="stretch">
      <Card style={{ padding: 16 }}>
        <Typography>A section of a screen</Typography>
      </Card>
    </Padded>
  ),
};
