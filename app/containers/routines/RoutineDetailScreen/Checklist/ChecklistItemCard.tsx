import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { answeredWith } from 'app/data/checklists/answeredWith';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Read } from 'app/data/framework';
import { typeface } from 'app/platform/fonts';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { ChecklistResponseLine } from './ChecklistResponseLine';
import { inputs } from './inputs';
import { responseLines } from './responses';

interface Props {
  item: Read<ChecklistItem>;
  readOnly?: boolean;
  onChange: (response: ChecklistItem['response']) => void;
}

/** A question with its answer or, to who may answer, with the means to do so. */
export function ChecklistItemCard({ item, readOnly = false, onChange }: Props) {
  const intl = useIntl();
  if (answeredWith[item.type] === 'nothing') return <ChecklistSeparator item={item} />;

  const { name, description, referenceMedia } = item;
  const Input = inputs[item.type];
  const lines = readOnly ? responseLines(item, intl) : [];
  return (
    <Card style={styles.card}>
      <Typography scale={SCALES.BODY2}>{name}</Typography>
      {!!description && (
        <Typography scale={SCALES.BODY2} color={Theming.color.ui[700]}>
          {description}
        </Typography>
      )}
      {referenceMedia.length > 0 && (
        <MediaStrip
          readOnly
          initialImages={referenceMedia}
          cameraRouteName="RoutineCamera"
          mediaRouteName="RoutineMedia"
        />
      )}
      {!readOnly && Input && <Input item={item} onChange={onChange} />}
      {lines.map((line, i) => (
        <ChecklistResponseLine key={i} text={line} />
      ))}
    </Card>
  );
}

const ChecklistSeparator = ({ item: { name, description } }: Pick<Props, 'item'>) => (
  <View style={styles.separator}>
    <Typography scale={SCALES.BODY1} accessibilityRole="header" style={styles.heading}>
      {name}
    </Typography>
    {!!description && (
      <Typography scale={SCALES.CAPTION} color={Theming.color.ui[700]}>
        {description}
      </Typography>
    )}
  </View>
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  card: { gap, padding: 2 * gap },
  separator: { gap: gap / 2, marginTop: gap },
  heading: { ...typeface('Inter-SemiBold') },
});
