/*
 * Shows wrapping chips made from plain strings, one of them very long, and chips whose texts
 * `CategoryChips` derives from category keys.
 */
import { View } from 'react-native';

import { CategoryChips } from './CategoryChips';
import { Chips } from './Chips';

const long = 'Qualitätsmanagementbeauftragter der Werkzeuginstandhaltung in Süddeutschland';

export const gallery = {
  Default: (
    <View style={{ padding: 16 }}>
      <Chips values={['Hamburg', 'Assembly line 4', long, 'Paint shop']} />
    </View>
  ),
  Categories: (
    <View style={{ padding: 16 }}>
      <CategoryChips categories={['waste', 'health_and_safety', 'employee_engagement', 'cost']} />
    </View>
  ),
};
