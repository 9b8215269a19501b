import { StyleSheet } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const padding = Layout.scalableHeight(12);
const gap = Layout.scalableHeight(8);

/** How a finding looks in every list and on every card. */
export const findingItemStyles = StyleSheet.create({
  container: { backgroundColor: Theming.color.white },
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
  textContainer: { marginTop: gap, flexDirection: 'row', alignItems: 'center', gap },
  text: { flex: 1 },
  assigneesContainer: { marginTop: 2 * gap, flexDirection: 'row', flexWrap: 'wrap' },
  chip: { maxWidth: '100%', marginVertical: Layout.scalableHeight(6) },
  listItemContainer: {
    padding,
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  cardContainer: { padding, marginBottom: gap },
});
