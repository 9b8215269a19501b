import type {
  EditCategoriesParams,
  EditFinancialParams,
  EditLongTextParams,
  EditTimeParams,
} from 'app/services/navigation/editorParams';
import type { RouteName, RouteParams } from 'app/services/navigation/types';
import type { TeskChange } from 'app/services/trackTeskUpdate';
import type { RootState } from 'app/state/store';
import type { MessageDescriptor } from 'app/utils/messages';
import type { Currencies } from 'app/utils/money';
import type { Amount, Category, Id, Ms } from 'app/utils/types';

import type { Impact, Patches } from './patches';

/** What an item gained and cost, and how that was found out. */
export interface ReviewImpacts extends Currencies {
  id: Id;
  site?: Id;
  costReduction?: Amount | null;
  investment?: Amount | null;
  revenue?: Amount | null;
  timeReductionByMonth?: Ms | null;
  timeInvested?: Ms | null;
  estimationExplanation?: string | null;
  categories: Category[];
  /** What stands there then isn't what was written. */
  isTranslated: boolean;
  /** False while an earlier stage keeps the review from being complete. */
  previousPhaseCompleted?: boolean;
}

/** One impact, and where it is edited. */
export type ReviewRow = {
  /** Asks for it while there is none. */
  question: MessageDescriptor;
  /** The editor's. */
  title: MessageDescriptor;
} & (
  | ({
      impact: 'costReduction' | 'investment' | 'revenue';
      route: EditorOf<EditFinancialParams>;
    } & FigureTexts)
  | ({
      impact: 'timeReductionByMonth' | 'timeInvested';
      route: EditorOf<EditTimeParams>;
    } & FigureTexts)
  | {
      impact: 'estimationExplanation';
      route: EditorOf<EditLongTextParams>;
      placeholder: MessageDescriptor;
    }
  | { impact: 'categories'; route: EditorOf<EditCategoriesParams> }
);

interface FigureTexts {
  /** Stands above the figure. */
  tile: MessageDescriptor;
  /** Stands above the editor's field. */
  label: MessageDescriptor;
}

/** The routes of one editor. */
type EditorOf<Params> = {
  [Name in RouteName]: RouteParams[Name] extends Params
    ? Params extends RouteParams[Name]
      ? Name
      : never
    : never;
}[RouteName];

/** What differs between the reviews of ideas and of quick actions. */
export interface ReviewKind<Item, Patch> {
  item: (state: RootState) => Item | undefined;
  impacts: (state: RootState) => ReviewImpacts | undefined;
  /** A card each. "Next" leads through the first, from its amounts to the explanation. */
  cards: ReviewRow[][];
  texts: {
    complete: MessageDescriptor;
    incomplete: MessageDescriptor;
    monthlySuffix: MessageDescriptor;
    monthlyConversion: MessageDescriptor;
  };
  /** Amounts are read without their cents. */
  isRounded: boolean;
  /** The first of these to be answered opens the stage. */
  stage: Impact[];
  patches: Patches<Patch>;
  /** `seen` is the item as it was when the editor opened. Without `change` nothing is reported. */
  save: (seen: Item, patch: Patch, change?: TeskChange) => void;
  /** How analytics call a change of the benefits. */
  benefitsChange: string;
  /** Benefits are reported only when they are saved on the way out of their editor. */
  reportsBenefitsOnLeaving?: boolean;
}
