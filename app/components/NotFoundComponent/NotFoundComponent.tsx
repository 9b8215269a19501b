import { StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from 'app/components/Header/Header';
import { PictureNotice } from 'app/components/PictureNotice/PictureNotice';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { NotFoundIllustration } from 'app/illustrations/NotFoundIllustration';
import { isIOS } from 'app/platform/device';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  title?: string;
  content?: string;
  /** In place of leaving the screen. */
  onClose?: (() => void) | null;
}

/** Android's bars take no room from a screen. */
const NO_EDGES: [] = [];

/** A whole screen in place of an item that isn't there. */
export function NotFoundComponent({ title = '', content = '', onClose = null }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  useSystemBars();
  return (
    <SafeAreaView edges={isIOS ? undefined : NO_EDGES} style={styles.screen}>
      <Header
        backgroundColor={Theming.color.white}
        leftIconName="close"
        onLeftPress={onClose ?? (() => navigation.pop())}
      />
      <PictureNotice
        Picture={NotFoundIllustration}
        pictureSize={157}
        title={title || formatMessage(messages.title)}
        message={content || formatMessage(messages.content)}
        style={styles.area}
        titleStyle={styles.title}
        messageStyle={styles.content}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  area: { backgroundColor: Theming.color.ui[200] },
  title: {
    maxWidth: Layout.vw(75),
    paddingHorizontal: 0,
    marginTop: Layout.scalableHeight(24),
    marginBottom: Layout.scalableHeight(12),
  },
  content: { maxWidth: Layout.vw(60) },
});
