import type { TeskType } from 'app/data/teskKinds';
import type { Id } from 'app/utils/types';

import { ImprovementIdeaCard } from './ImprovementIdeaCard';
import { QuickActionCard } from './QuickActionCard';

const CARDS: Partial<Record<string, typeof ImprovementIdeaCard>> = {
  improvementIdea: ImprovementIdeaCard,
  quickAction: QuickActionCard,
} satisfies Record<TeskType, unknown>;

/** An entry of the feed; nothing for one of a kind that the app doesn't know. */
export function StreamItemCard({ id, teskType }: { id: Id; teskType: string }) {
  const Card = CARDS[teskType];
  return Card ? <Card id={id} /> : null;
}
