import { StyleSheet } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const gap = Layout.scalableHeight(8);

/** How a finding looks in every list and on every card. */
export const findingItemStyles = StyleSheet.create({
  topContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dueDateContainer: {
    maxWidth: '70%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap / 2,
  },
  dueDate: { flexShrink: 1 },
  status: { flexShrink: 0, marginLeft: gap }, // the date gives way to it
  assigneesContainer: { marginTop: gap, flexDirection: 'row', flexWrap: 'wrap' },
  chip: { maxWidth: '100%', marginVertical: Layout.scalableHeight(6) },
  listItemContainer: {
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  cardContainer: { marginBottom: gap },
});
