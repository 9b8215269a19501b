import { StagePhotos } from 'app/containers/items/TeskView/StagePhotos';
import type { TeskChange } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';

import type { Idea } from './withIdea';

interface Props {
  idea: Idea;
  field: 'relatePhotos' | 'experimentPhotos' | 'expandPhotos';
  readOnly: boolean;
  /** How a change is reported. */
  report: Omit<TeskChange, 'change'>;
}

/** The photos of one stage of an idea: each change is saved. */
export const IdeaPhotos = ({ idea, field, readOnly, report }: Props) => (
  <StagePhotos
    teskType="improvementIdea"
    images={idea.cycle[field]}
    readOnly={readOnly}
    onChange={(photos) =>
      updateIdea(idea, { cycle: { [field]: photos } }, { ...report, change: field })
    }
  />
);
