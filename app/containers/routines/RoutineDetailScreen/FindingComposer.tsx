import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { Icon } from 'app/components/Icon/Icon';
import { ComposerBar } from 'app/components/ComposerBar/ComposerBar';
import { Input } from 'app/components/Input/Input';
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import { messages as photoMessages } from 'app/components/MediaStrip/messages';
import { Touchable } from 'app/components/Touchable/Touchable';
import { useImagesManagement } from 'app/components/withImagesManagement/useImagesManagement';
import { create } from 'app/data/findings/actions';
import { currentRoutine } from 'app/data/routines/selectors';
import { randomId } from 'app/platform/randomId';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import { useDraft } from 'app/services/navigation/useDraft';
import { useIsFocused } from 'app/services/navigation/useIsFocused';
import { useRoutinePermissions } from 'app/services/permissions/permissionHooks';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { AppValues } from 'app/utils/appValues';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { FINDING_CREATE, Reporter } from 'app/utils/reporter';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /** Each has a composer of its own. */
  tab: 'checklist' | 'findings';
  onCreateSuccess?: () => void;
  /** Whether the page around it is the one that shows: the field takes the focus with it. */
  isShown: boolean;
  /** Gone once it is empty, never with a finding that is half written. */
  isClosing?: boolean;
}

const EMPTY = { text: '', photos: [] as ImageEntry[] };

const ROUTES = { cameraRouteName: 'RoutineCamera', mediaRouteName: 'RoutineMedia' } as const;

const { ui } = Theming.color;

/**
 * The bar with which a finding is raised in the open routine, with or without a connection. Who may raise
 * none any more still finds what is half written there, and can empty it.
 */
export function FindingComposer({ tab, onCreateSuccess, isShown, isClosing = false }: Props) {
  const { formatMessage } = useIntl();
  const routine = useShallowEqualSelector(currentRoutine);
  const { createFindings: isAllowed } = useRoutinePermissions(routine?.id);
  const createFinding = useActions(create);
  const [{ text, photos }, setDraft] = useDraft(`finding ${tab}`, routine?.id, EMPTY, {
    outlastsLeaving: true,
  });
  const change = (changes: Partial<typeof EMPTY>) => setDraft((last) => ({ ...last, ...changes }));
  const setPhotos = (changed: ImageEntry[]) => change({ photos: changed });
  const { addImage, isPicking, addSheet } = useImagesManagement(ROUTES, photos, setPhotos);
  const situation = text.trim();
  const character = invalidCharacter(text);
  const canSend = isAllowed && situation !== '' && !character && routine !== null;
  const hasPhotos = photos.length > 0;

  const input = useRef<TextInput>(null);
  const isOpen = useIsFocused() && isShown;
  const wasOpen = useRef(false);
  useEffect(() => {
    if (isOpen && !wasOpen.current) input.current?.focus();
    wasOpen.current ||= isOpen;
  }, [isOpen]);

  function send() {
    if (!canSend) return;
    const { id, organization, businessUnit, country, site, siteAttributes } = routine;
    const { quickAction: teskType } = AppValues.routines.resolutionFlows;
    createFinding({
      id: `local-${randomId()}`,
      situation,
      dueDate: null,
      assignees: [],
      media: photos,
      routine: id,
      organization,
      businessUnit,
      country,
      site,
      siteAttributes,
      teskType,
    });
    Reporter.track(FINDING_CREATE, {
      situation,
      hasMedia: hasPhotos,
      hasAssignees: false,
      numberOfAssignees: 0,
      teskType,
      hasDueDate: false,
    });
    setDraft(EMPTY);
    onCreateSuccess?.();
  }

  return (
    <>
      {((isAllowed && !isClosing) || text !== '' || hasPhotos) && (
        <ComposerBar
          problem={
            character &&
            formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
          }
          canSend={canSend}
          onSend={send}
          below={
            hasPhotos && (
              <MediaStrip
                {...ROUTES}
                initialImages={photos}
                readOnly={false}
                onChange={setPhotos}
              />
            )
          }
        >
          <Touchable
            withFeedback
            disabled={hasPhotos || isPicking}
            hitSlop={Layout.touchableHitSlop}
            aria-label={formatMessage(photoMessages.add)}
            onPress={addImage}
          >
            <Icon name="add-a-photo" size={24} color={hasPhotos || isPicking ? ui[300] : ui[500]} />
          </Touchable>
          <Input
            ref={input}
            multiline
            enablesReturnKeyAutomatically
            maxLength={AppValues.limits.findingSituationMaxLength}
            aria-label={formatMessage(messages.inputPlaceholder)}
            placeholder={formatMessage(messages.inputPlaceholder)}
            value={text}
            onChangeText={(changed) => change({ text: changed })}
            style={styles.input}
          />
        </ComposerBar>
      )}
      <BottomSheetMenu {...addSheet} />
    </>
  );
}

const AS_HIGH_AS_ITS_TEXT = { fieldSizing: 'content' };

const styles = StyleSheet.create({
  input: {
    flex: 1,
    maxHeight: Layout.screenHeight / 5,
    padding: 0,
    fontSize: Layout.scalableHeight(13),
    lineHeight: Layout.scalableHeight(18),
    ...AS_HIGH_AS_ITS_TEXT,
  },
});
