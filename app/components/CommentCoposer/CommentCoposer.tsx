import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { ComposerBar } from 'app/components/ComposerBar/ComposerBar';
import type { CommentDraft } from 'app/data/comments/actions';
import { runIfOnline } from 'app/services/guards';
import { useDraft } from 'app/services/navigation/useDraft';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { invalidCharacter } from 'app/utils/invalidCharacter';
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
export function CommentCoposer({ onSend, replyAccount = null, siteId, commentable }: Props) {
  const { formatMessage } = useIntl();
  const offline = useShallowEqualSelector(isOffline);
  const [value, setValue] = useDraft('comment', commentable, EMPTY, { outlastsLeaving: true });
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
    // eslint-disable-next-line react-hooks/set-state-in-effect -- a press on a comment writes here
    if (replyAccount) answer(replyAccount);
  }, [replyAccount]);

  useReturnedDraft(commentable, value, write);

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
    <ComposerBar
      above={
        keyword !== undefined && <Suggestions people={people} keyword={keyword} onChoose={choose} />
      }
      problem={
        character && formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
      }
      canSend={canSend}
      onSend={send}
    >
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
    </ComposerBar>
  );
}
