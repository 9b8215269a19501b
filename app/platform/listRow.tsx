import type { ComponentType, Ref } from 'react';
import type { View, ViewProps } from 'react-native';

export interface ListRowProps extends ViewProps {
  ref?: Ref<View>;
  /** Its place in the list. */
  index: number;
}

/** What holds a row of a list. Phones read rows from top to bottom by themselves. */
export const ListRow: ComponentType<ListRowProps> | undefined = undefined;
