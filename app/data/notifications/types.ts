import type { Id, Time } from 'app/utils/types';

export interface Notification {
  // a push message's data holds type, entities and metadata alike
  _id: Id;
  type: string; // says what happened; `NotificationIcon` knows them all
  message: string; // & < > " ' as HTML character references
  entities: {
    type:
      'improvementIdea' | 'quickAction' | 'challenge' | 'finding' | 'problemSolving' | 'comment';
    id: Id;
  }[]; // the item first, a new comment second
  metadata: { tesk?: Subject; quickAction?: Subject; challenge?: Subject; finding?: Subject }; // used when entities is empty
  read: boolean;
  createdAt: Time;
}

interface Subject {
  _id?: Id;
  id?: Id;
}
