/*
 * Shows the photos of one stage in a strip and saves each change of them to the idea.
 */
import { MediaStrip } from 'app/components/MediaStrip/MediaStrip';
import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { TeskChange } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';

import type { Idea } from './withIdea';

interface Props {
  idea: Idea;
  /**
   * One name serves three times: to read the photos, to patch them and to say in the report what
   * changed.
   */
  field: 'relatePhotos' | 'experimentPhotos' | 'expandPhotos';
  readOnly: boolean;
  /** How a change is reported. */
  report: Omit<TeskChange, 'change'>;
}

/**
 * One shared array, so a stage without photos passes the same reference on each render.
 */
const NO_PHOTOS: ImageEntry[] = [];

/** The photos of one stage. */
export const StagePhotos = ({ idea, field, readOnly, report }: Props) => (
  <MediaStrip
    initialImages={idea.cycle[field] ?? NO_PHOTOS}
    cameraRouteName="ImprovementIdeaCamera"
    mediaRouteName="ImprovementIdeaMedia"
    readOnly={readOnly}
    onChange={(photos) =>
      updateIdea(idea, { cycle: { [field]: photos } }, { ...report, change: field })
    }
  />
);
