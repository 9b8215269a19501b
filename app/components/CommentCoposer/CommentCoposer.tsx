import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { CommentDraft } from 'app/data/comments/actions';
import { OUTBOX_KEY, outboxReducer } from 'app/data/comments/outbox';
import { runIfOnline } from 'app/services/guards';
import { useShallowEqualSelector } from 'app/state/hooks';
import { injectReducer } from 'app/state/injection/injectReducer';
import { isOffline } from 'app/state/network/selectors';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { MentionInput } from './MentionInput';
import {
  caretAfter,
  draftOf,
  edited,
  EMPTY,
  keywordAt,
  mention,
  type MentionText,
  type Person,
} from './mentionText';
import { messages } from './messages';
import { Suggestions } from './Suggestions';
import { useReturnedDraft } from './useReturnedDraft';
import { useSuggestions } from './useSuggestions';

interface Props {
  onSend: (draft: CommentDraft) => void;
  /** Each new object starts the text anew with a mention of this person. */
  replyAccount?: { id: Id | undefined; name: string } | null;
  /** Where the commented item belongs; without it people of one's own site are suggested. */
  siteId?: Id;
  /** What is commented on. A comment on it that the back end refused comes back into the field. */
  commentable: Id;
}

/** The bar at the foot of a thread in which a comment is written. */
export const CommentCoposer = injectReducer({ key: OUTBOX_KEY, reducer: outboxReducer })(
  function CommentCoposer({ onSend, replyAccount = null, siteId, commentable }: Props) {
    const { formatMessage } = useIntl();
    const offline = useShallowEqualSelector(isOffline);
    const [value, setValue] = useState(EMPTY);
    const [caret, setCaret] = useState(0);
    // Only while the field has not taken it yet: then the caret is the writer's again.
    const [newCaret, setNewCaret] = useState<number>();
    const input = useRef<TextInput>(null);
    const keyword = keywordAt(value, caret);
    const people = useSuggestions(keyword, siteId);
    const character = invalidCharacter(value.text);
    const canSend = value.text.trim() !== '' && !character;

    function write(text: MentionText, at = text.text.length) {
      setValue(text);
      setCaret(at);
      setNewCaret(at || undefined);
    }

    const answer = useEffectEvent(({ id, name }: NonNullable<typeof replyAccount>) => {
      if (id && name) write(mention(EMPTY, 0, 0, { id, name }).value);
      input.current?.focus();
    });
    useEffect(() => {
      if (replyAccount) answer(replyAccount);
    }, [replyAccount]);

    useReturnedDraft(commentable, value.text === '', write);

    function choose(person: Person) {
      const start = caret - '@'.length - keyword!.length;
      const chosen = mention(value, start, caret, person);
      write(chosen.value, chosen.caret);
      input.current?.focus();
    }

    const send = () =>
      runIfOnline(() => {
        onSend(draftOf(value));
        write(EMPTY);
      });

    return (
      <View style={styles.bar}>
        {keyword !== undefined && (
          <Suggestions people={people} keyword={keyword} onChoose={choose} />
        )}
        {character && (
          <Typography role="alert" scale={SCALES.LABEL} color={Theming.color.red[300]}>
            {formatMessage(messages.invalidCharacterError, { invalidCharacter: character })}
          </Typography>
        )}
        <View style={styles.row}>
          <MentionInput
            ref={input}
            value={value}
            editable={!offline}
            placeholder={formatMessage(
              offline ? messages.notAvailableOffline : messages.addCommentTextInputPlaceholder,
            )}
            selection={newCaret === undefined ? undefined : { start: newCaret, end: newCaret }}
            onChangeText={(text) => {
              setNewCaret(undefined);
              setCaret(caretAfter(value.text, text));
              setValue(edited(value, text));
            }}
            onSelectionChange={({ nativeEvent: { selection } }) => {
              setNewCaret(undefined);
              setCaret(selection.end);
            }}
          />
          <Touchable
            withFeedback
            disabled={!canSend}
            hitSlop={Layout.touchableHitSlop}
            aria-label={formatMessage(messages.send)}
            onPress={send}
          >
            <Icon
              name="send"
              size={24}
              color={canSend ? Theming.color.blue[300] : Theming.color.ui[300]}
            />
          </Touchable>
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  bar: {
    minHeight: Layout.scalableHeight(50),
    justifyContent: 'center',
    gap: Layout.scalableHeight(8),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    borderTopWidth: 1,
    borderTopColor: Theming.color.ui[300],
    backgroundColor: Theming.color.white,
    zIndex: 1, // the suggestions lie over the thread
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(16) },
});
