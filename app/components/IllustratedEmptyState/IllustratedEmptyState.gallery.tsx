/*
 * Shows the empty state with its default picture, and with another one above long German words
 * that strain the narrow message. The boxes have a fixed height because the component fills its
 * parent and centres its content there.
 */
import { View } from 'react-native';

import { EmptyContentIllustration } from 'app/illustrations/EmptyContentIllustration';

import { IllustratedEmptyState } from './IllustratedEmptyState';

export const gallery = {
  Default: (
    <View style={{ height: 360 }}>
      <IllustratedEmptyState
        title="No Routines"
        message="No Routines have been assigned to you yet."
      />
    </View>
  ),
  'Another picture, long words': (
    <View style={{ height: 360 }}>
      <IllustratedEmptyState
        Image={EmptyContentIllustration}
        title="Keine Instandhaltungsverantwortlichkeiten"
        message="Gehe in die Webanwendung, um die Arbeitsgruppenzusammensetzungen zu verwalten."
      />
    </View>
  ),
};
