import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import {
  withDiscardChangesConfirmation,
  type InjectedProps as Confirmation,
} from 'app/components/withDiscardChangesConfirmation/withDiscardChangesConfirmation';
import { keyOf } from 'app/components/withImagesManagement/useImagesManagement';
import {
  withImagesManagement,
  type InjectedProps as Images,
} from 'app/components/withImagesManagement/withImagesManagement';
import { EditTeskStepProperty } from 'app/containers/editors/EditTeskStepProperty/EditTeskStepProperty';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { TeskType } from 'app/data/teskKinds';
import type { NewImprovementIdea } from 'app/data/tesks/actions';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { AppConfig } from 'app/utils/config';
import { AppValues } from 'app/utils/appValues';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { Reporter, TESK_CREATE } from 'app/utils/reporter';

interface Props {
  navigation: Navigation<'CreateQuickAction' | 'CreateTesk'>;
  teskType: TeskType;
  messages: Record<'title' | 'createButton' | 'placeholder', MessageDescriptor>;
  cameraRouteName: 'CreateQuickActionCamera' | 'CreateImprovementIdeaCamera';
  mediaRouteName: 'CreateQuickActionMedia' | 'CreateImprovementIdeaMedia';
  /** Makes the item and leads to its view. */
  create: (item: NewImprovementIdea) => void;
  onChangeName?: (name: string) => void;
  /** Items like the one that is being written. */
  matches?: { totalMatches: number; isLoadingMatches: boolean; onMatchesPress: () => void };
}

const ownMessages = messageScope('tovima.containers.CreateTesk', {
  titleMissing: 'The title is missing.',
});

interface Begun {
  name: string;
  setName: (name: string) => void;
  /** The item is made. */
  forget: () => void;
}

const EMPTY = { name: '', photos: [] as ImageEntry[] };

/** Starts a new item of either kind with a title and a few photos. */
export function CreateTesk(props: Props) {
  const { challengeId } = props.navigation.state.params ?? {};
  const [{ name, photos }, setDraft, , forget] = useDraft(
    `new ${props.teskType}`,
    challengeId ?? '',
    EMPTY,
  );
  return (
    <Form
      {...props}
      name={name}
      setName={(changed) => setDraft((last) => ({ ...last, name: changed }))}
      forget={forget}
      initialImages={photos}
      onImagesChange={(changed) => setDraft((last) => ({ ...last, photos: changed }))}
    />
  );
}

const Form = withDiscardChangesConfirmation(
  withImagesManagement(function Form({
    navigation,
    teskType,
    messages,
    mediaRouteName,
    create,
    onChangeName,
    matches,
    images,
    setImages,
    addImage,
    removeImage,
    name,
    setName,
    forget,
    showDiscardChangesConfirmation,
  }: Props & Begun & Images & Confirmation) {
    const { formatMessage } = useIntl();
    const { account, offline } = useShallowEqualSelector({
      account: currentAccountSelector,
      offline: isOffline,
    });
    const [isNameMissed, setNameMissed] = useState(false);
    const input = useRef<TextInput>(null);
    const isNamed = name.trim() !== '';
    const hasInput = isNamed || images.length > 0;

    const track = (process: string, more?: object) =>
      void Reporter.track(TESK_CREATE, { process, ...more, teskType });

    function finish() {
      track('complete', { status: 'success' });
      const challenge = navigation.state.params?.challengeId || null;
      forget();
      create({ name, images: images.map(keyOf), challenge });
    }

    /** Without a proper title there is nothing to create yet: the field waits for one. */
    function saveAndClose() {
      if (isNamed && !invalidCharacter(name)) {
        finish();
        return;
      }
      setNameMissed(true);
      setTimeout(() => input.current?.focus(), SHEET_CLOSES_MS);
    }

    function discard() {
      track('cancel');
      navigation.pop();
    }

    function leave() {
      if (!hasInput) navigation.pop();
      else showDiscardChangesConfirmation({ onSave: saveAndClose, onDiscard: discard });
    }
    useWayBack(navigation, leave, hasInput);

    return (
      <EditTeskStepProperty
        title={formatMessage(messages.title)}
        placeholder={formatMessage(messages.placeholder)}
        mainActionText={formatMessage(messages.createButton)}
        mainActionDisabled={!isNamed}
        maxLength={AppConfig.maxTeskTitleLength}
        inputRef={input}
        value={name}
        onChangeText={(text) => {
          setName(text);
          onChangeName?.(text);
        }}
        onBlur={() => name !== '' && track('addName')}
        problem={isNameMissed && !isNamed && formatMessage(ownMessages.titleMissing)}
        onLeftPress={leave}
        onRightPress={finish}
        userImage={account.photo}
        isOffline={offline}
        images={images}
        canAddMedia={images.length < AppValues.limits.defaultMaxImages}
        onAddImage={addImage}
        onRemoveImage={removeImage}
        onImagePress={(selectedImageIndex) =>
          navigation.navigate(mediaRouteName, { images, onSave: setImages, selectedImageIndex })
        }
        {...matches}
      />
    );
  }),
);

const SHEET_CLOSES_MS = 400;
