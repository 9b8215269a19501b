import type { Comment } from 'app/data/comments/types';
import type { CommentRecord } from '../database';
import type { View } from '../view';
import { embedAccount, embedAccounts } from './accounts';

export function embedComment(view: View, comment: CommentRecord): Comment {
  const { id, organization, ...own } = comment;
  const author = embedAccount(view, own.createdBy);
  return {
    _id: id,
    ...own,
    accounts: embedAccounts(view, own.accounts),
    createdBy: author,
    account: author,
    tesk: view.db.ideas.has(own.commentable) ? own.commentable : null,
  };
}
