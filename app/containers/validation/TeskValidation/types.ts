import type { ComponentProps } from 'react';

import type { ItemHeader } from 'app/components/ItemHeader/ItemHeader';
import type { Patches } from 'app/containers/items/TeskReview/patches';
import type { ReviewImpacts } from 'app/containers/items/TeskReview/types';
import type { Judgement, TeskKind } from 'app/data/teskKinds';
import type { TeskChange } from 'app/services/trackTeskUpdate';
import type { TeskValidation } from 'app/state/appState/types';
import type { Id } from 'app/utils/types';

type ValidationType = TeskValidation['validationType'];

/** An item as those see it who validate it. */
export interface ValidatedTesk extends ReviewImpacts {
  header: Pick<
    ComponentProps<typeof ItemHeader>,
    'name' | 'image' | 'owner' | 'coach' | 'collaborators'
  >;
  points: number;
  problem: string;
  solution: string;
  given: Record<Judgement, boolean>;
  /** In words; empty for nobody. */
  validators: Record<ValidationType, string>;
  validationIds?: Partial<Record<ValidationType, Id>>;
  /** Of the signed-in person. */
  rights: Record<ValidationType, boolean>;
  requiresCoach: boolean;
}

/** What differs between the validations of ideas and of quick actions. */
export interface ValidationKind<Patch> {
  tesk: TeskKind;
  patches: Patches<Patch>;
  /** Reads the item as an editor opens, and gives the way to change it. */
  startEdit: () => (patch: Patch) => void;
  track: (id: Id, change: TeskChange) => void;
  /** Whoever takes back the validation of the implementation takes back the highlight too. */
  highlightEndsWithValidation: boolean;
}
