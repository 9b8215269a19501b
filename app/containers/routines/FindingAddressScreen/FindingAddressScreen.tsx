import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Banner } from 'app/components/Banner/Banner';
import { Button } from 'app/components/Button/Button';
import { Card } from 'app/components/Card/Card';
import { HeaderPage } from 'app/components/HeaderPage/HeaderPage';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { SyncStatusBadge } from 'app/components/SyncStatusBadge/SyncStatusBadge';
import { TextField } from 'app/components/TextField/TextField';
import { KeyboardAvoidingScreen } from 'app/containers/frame/ConnectivityIndicator/KeyboardAvoidingScreen';
import { FindingAddressAlert } from 'app/containers/routines/FindingAddressAlert/FindingAddressAlert';
import { LoadedFinding } from 'app/containers/routines/OpenFinding/LoadedFinding';
import { OfflineAlert } from 'app/containers/routines/OpenFinding/OfflineAlert';
import { findingKey } from 'app/containers/routines/OpenFinding/selectors';
import { useAddressing } from 'app/containers/routines/OpenFinding/useAddressing';
import { currentFinding } from 'app/data/findings/selectors';
import { isLocal } from 'app/data/framework';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { AppValues } from 'app/utils/appValues';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

const EMPTY = { text: '', photos: [] as ImageEntry[] };

interface Props {
  navigation: Navigation<'FindingAddress'>;
}

/** Tells how a finding was dealt with, which makes it a quick action. */
export function FindingAddressScreen(props: Props) {
  // What was written about one finding must never solve another.
  const key = useShallowEqualSelector(findingKey);
  return <Solution key={key} {...props} />;
}

function Solution({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const { finding, offline } = useShallowEqualSelector({
    finding: currentFinding,
    offline: isOffline,
  });
  const [{ text, photos }, setDraft, , forget] = useDraft('solution', finding?.id, EMPTY, {
    outlastsLeaving: true,
  });
  const change = (changes: Partial<typeof EMPTY>) => setDraft((last) => ({ ...last, ...changes }));
  const { isCreating, address } = useAddressing(() => {
    forget();
    navigation.pop();
  });
  if (!finding) return <LoadedFinding>{null}</LoadedFinding>;

  const description = text.trim();
  const character = invalidCharacter(text);
  const isNew = isLocal(finding.id);

  return (
    <HeaderPage
      title={formatMessage(messages.addressFinding)}
      rightRender={finding.routine && <SyncStatusBadge id={finding.routine} />}
    >
      <KeyboardAvoidingScreen>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.page}
          contentContainerStyle={styles.content}
        >
          <View style={styles.group}>
            <Banner visible={isNew} iconName="sync" message={formatMessage(messages.syncPending)} />
            <OfflineAlert visible={offline} />
            <Card style={styles.card}>
              <TextField
                autoFocus
                multiline
                submitBehavior="blurAndSubmit"
                returnKeyType="done"
                enablesReturnKeyAutomatically
                editable={!isNew}
                label={formatMessage(messages.whatDidYouDo)}
                maxLength={AppValues.limits.findingSolutionMaxLength}
                value={text}
                onChangeText={(changed) => change({ text: changed })}
                passwordError={Boolean(character)}
                errorLabel={formatMessage(messages.invalidCharacterError, {
                  invalidCharacter: character,
                })}
              />
            </Card>
            <MediaStrip
              readOnly={false}
              initialImages={photos}
              cameraRouteName="FindingCamera"
              mediaRouteName="FindingMedia"
              onChange={(changed) => change({ photos: changed })}
            />
          </View>
          <View style={styles.group}>
            {description !== '' && <FindingAddressAlert teskType="quickAction" />}
            <Button
              fluid
              title={formatMessage(messages.markAsResolved)}
              disabled={description === '' || Boolean(character)}
              onPress={() => address(finding, { description, media: photos })}
            />
          </View>
        </ScrollView>
      </KeyboardAvoidingScreen>
      <LoadingOverlay visible={isCreating} text={formatMessage(messages.creatingTesk)} />
    </HeaderPage>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  page: { backgroundColor: Theming.color.ui[200] },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: 2 * gap, padding: gap },
  group: { gap },
  card: { padding: 2 * gap },
});
