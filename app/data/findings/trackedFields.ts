import type { Finding } from 'app/data/findings/types';
import type { Read } from 'app/data/framework';

type Fields = 'situation' | 'teskType' | 'media' | 'assignees' | 'dueDate';

/** The fields of a finding that are sent to analytics. */
export const trackedFields = ({
  situation,
  teskType,
  media,
  assignees,
  dueDate,
}: Partial<Pick<Read<Finding>, Fields>>) => ({
  situation: situation ?? '',
  teskType,
  hasMedia: Boolean(media?.length),
  hasAssignees: Boolean(assignees?.length),
  numberOfAssignees: assignees?.length ?? 0,
  hasDueDate: Boolean(dueDate),
});
