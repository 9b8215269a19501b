/*
 * Shows the chip in its three types, each with ordinary and awkward content. The rows wrap as a
 * form would; the last entry puts chips straight into a column, where the frame stretches but the
 * chip should not.
 */
import { View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { Theming } from 'app/utils/theming';

import { Chip } from './Chip';

const { teal, ui } = Theming.color;
/**
 * An inline picture, so that the example needs no network.
 */
const photo =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle fill="teal" cx="4" cy="4" r="9"/></svg>';
/**
 * Too long for a chip on a narrow screen, to show the text cut to one line while a close button
 * stays visible.
 */
const long = 'Qualitätsmanagementbeauftragter der Werkzeuginstandhaltung in Süddeutschland';

/**
 * `as const` keeps 'row' and 'wrap' as literals, which the style types demand.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 } as const;

export const gallery = {
  Tag: (
    <View style={row}>
      <Chip type="tag" value="Hamburg" />
      <Chip type="tag" value="Closed" inactive />
      <Chip type="tag" value={long} />
    </View>
  ),
  User: (
    <View style={row}>
      <Chip type="user" value="Anna Schmidt" />
      <Chip type="user" value="With photo" image={photo} showClose />
      <Chip type="user" value="Pending" inactive />
      <Chip
        type="user"
        value="You"
        backgroundColor={teal[100]}
        borderColor={teal[100]}
        textColor={teal[400]}
      />
      <Chip type="user" value={long} showClose />
    </View>
  ),
  Plain: (
    <View style={row}>
      <Chip value="Safety" />
      <Chip value="+3" showClose />
      <Chip value="Weekly">
        <Icon name="repeat" size={14} color={ui[600]} style={{ marginLeft: 8 }} />
      </Chip>
      <Chip value={long} />
      <Chip />
    </View>
  ),
  'Alone in a column': (
    <View style={{ padding: 16, gap: 8 }}>
      <Chip value="Safety" />
      <Chip type="user" value={long} />
    </View>
  ),
};
