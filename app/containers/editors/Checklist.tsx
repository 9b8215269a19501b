import { ScrollView, StyleSheet, View } from 'react-native';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import type { KnownList } from 'app/components/NoRows/listState';
import { NoRows } from 'app/components/NoRows/NoRows';
import { Spinner } from 'app/components/Spinner/Spinner';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props<Key extends string> {
  groups: { title?: string; keys: Key[] }[];
  labelOf: (key: Key) => string;
  chosen: Key[];
  onChange: (chosen: Key[]) => void;
  /** Whether more may come: whoever reads on sees it. */
  isLoading: boolean;
  /** Of what is offered, as long as that is nothing. */
  missing?: KnownList | false;
}

/** What an editor offers to tick. What is ticked last comes last. */
export function Checklist<Key extends string>({
  groups,
  labelOf,
  chosen,
  onChange,
  isLoading,
  missing,
}: Props<Key>) {
  const toggle = (key: Key) =>
    onChange(chosen.includes(key) ? chosen.filter((one) => one !== key) : [...chosen, key]);
  return (
    <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
      {groups.map(({ title, keys }) => (
        <View key={title ?? ''} role="group" aria-label={title}>
          {title !== undefined && (
            <View style={styles.band}>
              <Typography scale={SCALES.SUBTITLE1} accessibilityRole="header">
                {title}
              </Typography>
            </View>
          )}
          <View style={[styles.group, title === undefined && styles.alone]}>
            {keys.map((key) => (
              <Checkbox
                key={key}
                text={labelOf(key)}
                checked={chosen.includes(key)}
                onChange={() => toggle(key)}
              />
            ))}
          </View>
        </View>
      ))}
      {isLoading && <Spinner />}
      {!isLoading && missing && <NoRows list={missing} emptyState={<></>} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: Layout.scalableHeight(56),
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(16),
    backgroundColor: Theming.color.ui[100],
  },
  group: { paddingHorizontal: Layout.scalableHeight(16) },
  alone: { paddingTop: Layout.scalableHeight(8), paddingBottom: Layout.scalableHeight(16) },
});
