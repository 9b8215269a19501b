import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Image } from 'app/components/Image/Image';
import { PictureShade } from 'app/components/PictureShade/PictureShade';
import type { mediaObject } from 'app/components/propShapes';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import { teskKinds, type TeskKind, type TeskType } from 'app/data/teskKinds';
import { CoverPlaceholderIllustration } from 'app/illustrations/CoverPlaceholderIllustration';
import { useWindowSize } from 'app/platform/device';
import { typeface } from 'app/platform/fonts';
import { isSyncPending } from 'app/queue/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { useNow } from 'app/state/hooks';
import { getStore } from 'app/state/store';
import { timeSince } from 'app/utils/dates';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id, Time } from 'app/utils/types';

import { messages } from './messages';
import { trackHome } from './trackHome';

interface Props {
  id: Id;
  type: string;
  name: string;
  /** A media record, its id, or the path of a local file. */
  image?: mediaObject | string | null;
  ownerPhoto?: mediaObject | string | null;
  ownerFullName: string;
  updatedAt?: Time;
}

const WIDTH = 0.76; // of the window, so that the next card shows

/** An item of a carousel. */
export function ItemCard({ id, type, name, image, ownerPhoto, ownerFullName, updatedAt }: Props) {
  const { formatMessage } = useIntl();
  const { width } = useWindowSize();
  const navigation = useNavigation();
  const now = useNow();
  const { dispatch, getState } = getStore();

  const open = () => {
    const isPending = isSyncPending(getState(), id);
    trackHome(isPending ? 'Offline Tesks' : 'Ideas In Progress', 'View Tesk');
    const kind: TeskKind | undefined = teskKinds[type as TeskType];
    if (!kind) return;
    dispatch(kind.setActive(id));
    navigation.navigate(kind.view);
  };

  const isIdea = type === 'improvementIdea';
  return (
    <Card style={[styles.frame, { width: width * WIDTH }]}>
      <Touchable
        withDelay
        withFeedback
        accessible={false}
        tabIndex={-1}
        style={styles.card}
        onPress={open}
      >
        <View style={styles.header}>
          <UserPicture photo={ownerPhoto} size={32} />
          <View style={styles.owner}>
            <Typography scale={SCALES.BODY2} numberOfLines={1} style={styles.bold}>
              {ownerFullName}
            </Typography>
            <Typography scale={SCALES.LABEL} color={Theming.color.ui[700]} numberOfLines={2}>
              {updatedAt
                ? `${formatMessage(messages.lastUpdate)} ${timeSince(updatedAt, now)}`
                : ''}
            </Typography>
          </View>
          <SyncStatusBadge id={id} />
        </View>
        {/* For screen readers and keys, which can't take the whole card for one control. */}
        <Touchable withDelay withFeedback style={styles.body} onPress={open}>
          {image ? (
            <Image image={image} fallbackRender={<CoverPlaceholderIllustration />} />
          ) : (
            <CoverPlaceholderIllustration />
          )}
          <PictureShade style={styles.texts}>
            <Typography scale={SCALES.OVERLINE} color={Theming.color.white} style={styles.type}>
              {formatMessage(isIdea ? messages.improvementIdea : messages.quickAction)}
            </Typography>
            <Typography scale={SCALES.BODY2} color={Theming.color.white} numberOfLines={3}>
              {name}
            </Typography>
          </PictureShade>
        </Touchable>
      </Touchable>
    </Card>
  );
}

const padding = Layout.scalableHeight(12);

const styles = StyleSheet.create({
  // It is white on white.
  frame: { borderWidth: 1, borderColor: Theming.color.ui[300] },
  card: { borderRadius: Layout.scalableHeight(4), overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.scalableHeight(8),
    // So high that the badge comes and goes without a move.
    minHeight: Layout.scalableHeight(56),
    paddingHorizontal: padding,
    paddingVertical: Layout.scalableHeight(4),
  },
  owner: { flex: 1, minWidth: 0 },
  bold: { ...typeface('Inter-Bold') },
  body: { height: Layout.scalableHeight(160) },
  texts: { padding },
  type: { textTransform: 'uppercase' },
});
