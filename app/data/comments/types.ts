import type { Id, Time } from 'app/utils/types';
import type { Account, Person } from 'app/data/accounts/types';
import type { Read, Ref } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';

/** A comment as a thread shows it. */
export interface CommentListItem {
  id: Id;
  comment: string;
  commenter: { id: Id | undefined; name: string; photo: Read<MediaObject> | Id | null };
  commentedAt: Time;
  accounts: Comment['accounts'];
  lang: string | undefined;
  isTranslated: boolean;
}

export interface Comment {
  _id: Id;
  content: string; // a mention is "@" and the account's _id
  accounts: Person[]; // the mentioned, as records although the request sends ids
  lang: string;
  isTranslated?: boolean; // on the device only: its text is a translation
  createdBy: Ref<Account>;
  account: Ref<Account>; // account: same person, not read
  commentable: Id; // the idea, quick action or challenge
  tesk: Id | null; // not read
  createdAt: Time;
  updatedAt: Time;
}
