import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Assignees } from 'app/components/FindingItem/Assignees';
import { DueDateAndStatus } from 'app/components/FindingItem/DueDateAndStatus';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { SectionLabel } from 'app/components/SectionLabel/SectionLabel';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

interface Props {
  finding: Read<Finding>;
  canOpenEditor: boolean;
}

/** All about a finding. */
export function FindingDetailCard({ finding, canOpenEditor }: Props) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { id, situation, media, assignees } = finding;
  return (
    // The menu is what a screen reader and the keyboard reach: the photos have to stay reachable.
    <Touchable
      withDelay
      withFeedback={canOpenEditor}
      accessible={false}
      tabIndex={-1}
      onPress={canOpenEditor ? () => navigate('EditFinding', { id }) : undefined}
    >
      <Card style={styles.card}>
        <DueDateAndStatus withTime finding={finding} texts={sharedMessages.routines} />
        <View style={styles.line} />
        <Typography scale={SCALES.BODY2}>{situation}</Typography>
        {media.length > 0 && (
          <>
            <SectionLabel marginTop={LABEL_GAP}>
              {formatMessage(sharedMessages.evidence)}
            </SectionLabel>
            <MediaStrip
              readOnly
              initialImages={media}
              cameraRouteName="FindingCamera"
              mediaRouteName="FindingMedia"
            />
          </>
        )}
        <SectionLabel marginTop={LABEL_GAP}>{formatMessage(sharedMessages.assignees)}</SectionLabel>
        <View style={styles.assignees}>
          <Assignees assignees={assignees} texts={sharedMessages.routines} />
        </View>
      </Card>
    </Touchable>
  );
}

const LABEL_GAP = Layout.scalableHeight(18);

const styles = StyleSheet.create({
  card: { padding: Layout.scalableHeight(16) },
  line: {
    height: 1,
    marginVertical: Layout.scalableHeight(12),
    backgroundColor: Theming.color.ui[300],
  },
  assignees: { flexDirection: 'row', flexWrap: 'wrap' },
});
