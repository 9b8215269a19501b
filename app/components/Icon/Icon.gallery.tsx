/*
 * Shows icons of both sets in several sizes and colours; the first two name no family and so come
 * from the Material set.
 */
import { Theming } from 'app/utils/theming';

import { Padded } from '../../../tests/gallery/Padded';
import { Icon } from './Icon';

const { blue, red, ui } = Theming.color;

export const gallery = {
  'Material, community': (
    <Padded flexDirection="row">
      <Icon name="error" size={16} color={red[300]} />
      <Icon name="check-circle" size={24} color={blue[300]} />
      <Icon family="community" name="magnify" size={24} color={ui[800]} />
      <Icon family="community" name="lightbulb-on-outline" size={40} color={ui[500]} />
    </Padded>
  ),
};
