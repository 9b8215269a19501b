import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  items: Pick<ChecklistItem, 'id' | 'name' | 'type'>[] | undefined;
}

/** What will be asked, under its headings. */
export function ChecklistPreview({ items = [] }: Props) {
  const { formatMessage, locale } = useIntl();
  return (
    <Card style={styles.card}>
      <Typography scale={SCALES.BODY1} style={styles.title}>
        {formatMessage(messages.checklistTitle)}
      </Typography>
      {items.map(({ id, name, type }, i) =>
        answeredWith[type] === 'nothing' ? (
          <Typography
            key={id}
            scale={SCALES.OVERLINE}
            style={[styles.heading, i > 0 && styles.nextHeading]}
          >
            {name.toLocaleUpperCase(locale)}
          </Typography>
        ) : (
          <View key={id} style={styles.item}>
            <Icon
              family="community"
              name="card-text-outline"
              size={18}
              color={ui[700]}
              style={styles.icon}
            />
            <Typography scale={SCALES.BODY2} color={ui[700]} style={styles.text}>
              {name}
            </Typography>
          </View>
        ),
      )}
    </Card>
  );
}

const { ui } = Theming.color;
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { gap, padding: 2 * gap },
  title: { ...typeface('Inter-Bold') },
  heading: { paddingBottom: gap / 2, borderBottomWidth: 1, borderBottomColor: ui[300] },
  nextHeading: { marginTop: 2 * gap },
  item: { flexDirection: 'row', gap },
  icon: { opacity: 0.8 },
  text: { flexShrink: 1 },
});
