import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Header } from 'app/components/Header/Header';
import { SCALES, Typography } from 'app/components/Typography/Typography';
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
  return (
    <SafeAreaView edges={isIOS ? undefined : NO_EDGES} style={styles.screen}>
      <Header
        backgroundColor={Theming.color.white}
        leftIconName="close"
        onLeftPress={onClose ?? (() => navigation.pop())}
      />
      <View style={styles.area}>
        <NotFoundIllustration width={pictureSize} height={pictureSize} />
        <Typography scale={SCALES.SUBTITLE1} textAlign="center" style={styles.title}>
          {title || formatMessage(messages.title)}
        </Typography>
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.ui[600]}
          textAlign="center"
          style={styles.content}
        >
          {content || formatMessage(messages.content)}
        </Typography>
      </View>
    </SafeAreaView>
  );
}

const pictureSize = Layout.scalableHeight(157);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theming.color.white },
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theming.color.ui[200],
  },
  title: {
    maxWidth: Layout.vw(75),
    marginTop: Layout.scalableHeight(24),
    marginBottom: Layout.scalableHeight(12),
  },
  content: { maxWidth: Layout.vw(60) },
});
