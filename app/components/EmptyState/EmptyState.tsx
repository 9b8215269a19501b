import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { Theming } from 'app/utils/theming';

interface Props extends Pick<
  ComponentProps<typeof PictureNotice>,
  'Picture' | 'title' | 'message'
> {
  /** Of the whole width, for a message of several sentences. */
  messageWidth?: `${number}%`;
}

/** In place of a list to which nothing belongs. */
export const EmptyState = ({ messageWidth, ...notice }: Props) => (
  <PictureNotice
    {...notice}
    pictureSize={155}
    style={styles.area}
    messageStyle={messageWidth && { maxWidth: messageWidth }}
  />
);

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: Theming.color.ui[200] },
});
