import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { OfflineIllustration } from 'app/illustrations/OfflineIllustration';
import { Theming } from 'app/utils/theming';

interface Props extends Pick<ComponentProps<typeof PictureNotice>, 'title' | 'message'> {
  /** Without it the state is that of a list which can't be shown offline. */
  Picture?: ComponentProps<typeof PictureNotice>['Picture'];
  /** Of the whole width, for a message of several sentences. */
  messageWidth?: `${number}%`;
}

/** Takes the place of a list that has nothing to show. */
export const EmptyState = ({ Picture = OfflineIllustration, messageWidth, ...texts }: Props) => (
  <PictureNotice
    {...texts}
    Picture={Picture}
    pictureSize={155}
    style={styles.area}
    messageStyle={messageWidth && { maxWidth: messageWidth }}
  />
);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: Theming.color.ui[200] },
});
