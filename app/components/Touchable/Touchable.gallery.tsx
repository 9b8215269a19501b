import { Card } from 'app/components/Card/Card';
import { Icon } from 'app/components/Icon/Icon';
import { Typography } from 'app/components/Typography/Typography';
import { Theming } from 'app/utils/theming';

import { Padded } from '../../../tests/gallery/Padded';
import { Touchable } from './Touchable';

const { blue, white } = Theming.color;
const round = { padding: 12, borderRadius: 24, backgroundColor: blue[300] };

export const gallery = {
  'With feedback: around a card, round': (
    <Padded>
      <Touchable withFeedback style={{ borderRadius: 4 }}>
        <Card style={{ padding: 16 }}>
          <Typography>Press me</Typography>
        </Card>
      </Touchable>
      <Touchable withFeedback aria-label="Add" style={round}>
        <Icon name="add" size={24} color={white} />
      </Touchable>
    </Padded>
  ),
  Without: (
    <Padded>
      <Touchable>
        <Typography>Press me</Typography>
      </Touchable>
    </Padded>
  ),
};
