import { useIntl } from 'react-intl';

import { BottomSheetMenu } from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { showAlert } from 'app/platform/alert';
import { commentsMessages as messages } from 'app/sagas/comments';
import { runIfOnline } from 'app/services/guards';
import { deleteComment } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import type { Id } from 'app/utils/types';

interface Props {
  /** None: the sheet is closed. */
  commentId: Id | null;
  onClose: () => void;
  onDelete: (id: Id) => void;
}

export function CommentOptions({ commentId, onClose, onDelete }: Props) {
  const { formatMessage } = useIntl();
  const remove = useActions(deleteComment);

  function confirmed() {
    if (!commentId) return;
    remove(commentId);
    onClose();
    onDelete(commentId);
  }

  const askToDelete = () =>
    runIfOnline(() =>
      showAlert(
        formatMessage(messages.deleteCommentConfirmationTitle),
        formatMessage(messages.deleteCommentConfirmationMessage),
        [
          { text: formatMessage(messages.delete), style: 'destructive', onPress: confirmed },
          { text: formatMessage(messages.cancel), style: 'cancel' },
        ],
      ),
    );

  return (
    <BottomSheetMenu
      visible={commentId !== null}
      closeCallback={onClose}
      options={[
        {
          key: 'delete',
          text: formatMessage(messages.delete),
          leftIconName: 'delete-outline',
          onPress: askToDelete,
        },
      ]}
    />
  );
}
