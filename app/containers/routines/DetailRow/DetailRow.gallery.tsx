import { Card } from 'app/components/Card/Card';

import { Padded } from '../../../../tests/gallery/Padded';
import { DetailRow } from './DetailRow';

const NOTES = 'The press was cleaned twice this week, and oil drips again. '.repeat(3);

export const gallery = {
  Default: (
    <Padded alignItems="stretch">
      <Card style={{ padding: 16 }}>
        <DetailRow title="Team" onPress={() => {}} />
        <DetailRow title="Tags" chipValues={['Hall 2', '', 'Presses']} onPress={() => {}} />
        <DetailRow title="Notes" subtitle={NOTES} onPress={() => {}} />
      </Card>
    </Padded>
  ),
  'Read only': (
    <Padded alignItems="stretch">
      <Card style={{ padding: 16 }}>
        <DetailRow title="Notes" subtitle="All is well." showChevron={false} />
      </Card>
    </Padded>
  ),
};
