import type { Id } from 'app/utils/types';
import type { Ref } from 'app/data/framework';
import type { MediaObject } from 'app/data/photos/types';

export interface RoutineChecklist {
  id: Id;
  items: ChecklistItem[];
} // also the shape of a checklist response

export interface ChecklistItem {
  id: Id;
  name: string;
  description?: string;
  referenceMedia: Ref<MediaObject>[];
  type: 'text' | 'select' | 'checkboxes' | 'radios' | 'number' | 'scale' | 'separator';
  options?: { id: Id; name: string }[]; // select, checkboxes, radios
  min?: number;
  max?: number;
  steps?: number; // scale; steps: the step width
  response?: string | string[] | number | null; // text | option id | option ids | number; only in responses
}
