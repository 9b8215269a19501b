import type { Database, QuickActionRecord } from '../database';
import { settleQuickAction, startQuickAction } from '../itemRules';
import { merge, type Changes } from '../merge';
import { ALDER, inDays, seedId, seedIds } from './ids';

export function seedQuickActions(db: Database): void {
  const add = (number: number, name: string, own: Changes<QuickActionRecord>) => {
    const quickAction = startQuickAction({
      id: seedId('quickAction', number),
      organization: ALDER,
      owner: seedId('account', 1),
      businessUnit: seedId('businessUnit', 1),
      country: seedId('country', 1),
      site: seedId('site', 1),
      lang: 'en',
      createdAt: inDays(-number - 0.5),
    });
    merge(quickAction, { name, ...own });
    settleQuickAction(quickAction);
    db.quickActions.add(quickAction);
  };
  const situation = (text: string, ...media: number[]) => ({
    situation: text,
    media: seedIds('media', ...media),
  });
  const solution = (text: string, ...media: number[]) => ({
    solution: text,
    media: seedIds('media', ...media),
  });
  const captured = (value: number) => ({ capturedValue: value, calculatedValue: value });
  const validated = (auditor: number) => ({
    validatedAt: inDays(-2),
    auditor: seedId('account', auditor),
  });

  add(1, 'Loose handrail at the stairs', {});
  add(2, 'Oil on the floor', {
    categories: ['health_and_safety'],
    location: { tags: seedIds('siteAttribute', 1, 3) },
    beforePhase: {
      ...situation('A puddle of oil under the press.', 26),
      situationTypes: [
        { type: 'safety_hazard', situation: 'minor' },
        { type: '5s', situation: 'sort' },
      ],
    },
  });
  add(3, 'Broken lamp in aisle 4', {
    team: { coach: seedId('account', 2) },
    completedAt: inDays(-2),
    beforePhase: situation('The lamp has been dark for a week.'),
    afterPhase: solution('New lamp put in.'),
  });
  add(4, 'Cable across the walkway', {
    challenge: seedId('challenge', 2),
    categories: ['health_and_safety', 'cost'],
    completedAt: inDays(-3),
    completedBy: seedId('account', 2),
    beforePhase: situation('Everybody steps over the cable.', 27),
    afterPhase: {
      ...solution('The cable now runs under a bridge.', 28),
      suggestedTags: seedIds('siteAttribute', 2),
    },
    reviewPhase: {
      costReduction: captured(250),
      investment: captured(40),
      revenue: captured(0),
      estimationExplanation: 'Two stumbles a month, half an hour each.',
      timeTracking: { timeReductionByMonth: 3_600_000, timeInvested: 1_800_000 },
    },
  });
  add(5, 'Missing lid on the waste bin', {
    completedAt: inDays(-4),
    validations: { implementation: validated(3) },
    highlight: { highlightedAt: inDays(-2), highlightedBy: seedId('account', 3) },
    beforePhase: situation('Dust blows out of the bin.'),
    afterPhase: solution('A lid from the store room fits.'),
  });
  add(6, 'Dripping tap in the kitchen', {
    completedAt: inDays(-5),
    validations: { implementation: validated(3), financial: validated(6) },
    beforePhase: situation('The tap drips day and night.'),
    afterPhase: solution('New seal.'),
    reviewPhase: { costReduction: captured(12), estimationExplanation: 'Water bill.' },
  });
  add(7, 'Немає маркування на підлозі', {
    lang: 'uk',
    author: seedId('account', 4),
    team: { owner: seedId('account', 4) },
    location: { country: seedId('country', 2), site: seedId('site', 3) },
    completedAt: inDays(-6),
    beforePhase: situation('Візки стоять у проході.'),
    afterPhase: solution('Ми намалювали лінії на підлозі.'),
    reviewPhase: {
      costReduction: captured(8800),
      investment: captured(2200),
      estimationExplanation: 'Менше часу на пошуки візків.',
    },
  });
  add(8, 'Fire extinguisher behind boxes', {
    team: { coach: seedId('account', 8) },
    beforePhase: situation('The extinguisher cannot be reached.'),
  });
  add(9, 'Worn belt at conveyor 2', {
    challenge: seedId('challenge', 2),
    completedAt: inDays(-7),
    beforePhase: situation('The belt is frayed at one side.'),
    afterPhase: solution('Belt replaced.'),
  });
}
