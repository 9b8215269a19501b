import type { Database, IdeaRecord } from '../database';
import { startIdea } from '../itemRules';
import { merge, type Changes } from '../merge';
import { ALDER, inDays, range, seedId, seedIds } from './ids';

type Cycle = Changes<IdeaRecord['cycle']>;

const plan: Cycle = {
  relateProblem: 'Operators walk 40 metres to fetch screws for every gearbox.',
  relateIdea: 'Put a trolley with all screws beside the line.',
  relateResult: 'Less walking, and a shorter cycle time.',
};
const done: Cycle = { ...plan, experimentDone: 'We tried one trolley at line 1 for a week.' };
const solved: Cycle = {
  ...done,
  verify: true,
  expandSustain: 'Each line gets its own trolley, filled by the night shift.',
};
const implemented: Cycle = {
  ...solved,
  reviewImplemented: 2,
  reviewComments: 'Measured over four weeks.',
};
const failed: Cycle = {
  ...done,
  verify: false,
  expandLearn: 'The aisle is too narrow for a trolley.',
};

const inLviv: Changes<IdeaRecord> = { country: seedId('country', 2), site: seedId('site', 3) };
const onceImplemented = (daysAgo: number): Changes<IdeaRecord> => ({
  teskCondition: 'implemented',
  finishedAt: inDays(-daysAgo),
  implementedAt: inDays(-daysAgo),
});

export function seedIdeas(db: Database): void {
  const add = (number: number, name: string, own: Changes<IdeaRecord>) => {
    const idea = startIdea({
      id: seedId('idea', number),
      organization: ALDER,
      owner: seedId('account', 1),
      businessUnit: seedId('businessUnit', 1),
      country: seedId('country', 1),
      site: seedId('site', 1),
      lang: 'en',
      createdAt: inDays(-number),
    });
    db.ideas.add(merge(idea, { name, ...own }));
  };
  const hugo = { coach: seedId('account', 8) };
  const photo = (number: number) => ({ relatePhotos: seedIds('media', number) });
  const validated = (auditor: number) => ({
    validatedAt: inDays(-3),
    auditor: seedId('account', auditor),
  });
  const highlight = { highlightedAt: inDays(-3), highlightedBy: seedId('account', 3) };

  add(1, 'Label the tool cabinets', {});
  add(2, 'Screw trolley at the line', {
    categories: ['efficiency_or_time'],
    cycle: { ...plan, ...photo(10) },
  });
  add(3, 'Kürzere Wege beim Rüsten', {
    lang: 'de',
    coach: seedId('account', 2),
    categories: ['waste', 'cost'],
    cycle: {
      relateProblem: 'Beim Rüsten suchen wir jedes Mal die Werkzeuge.',
      relateIdea: 'Ein Wagen mit allen Werkzeugen für das Rüsten.',
      relateResult: 'Das Rüsten dauert nur noch halb so lange.',
      relatePhotos: seedIds('media', 11, 12),
      experimentDone: 'Wir haben den Wagen eine Woche lang ausprobiert.',
    },
  });
  add(4, 'Shadow boards for hand tools', {
    ...hugo,
    categories: ['work_environment'],
    cycle: {
      ...solved,
      ...photo(13),
      suggestedToSites: seedIds('site', 3),
      suggestedToAttributes: seedIds('siteAttribute', 5),
    },
  });
  add(5, 'Wider trolley for the paint shop', {
    teskCondition: 'failed',
    cycle: { ...failed, ...photo(14) },
  });
  add(6, 'Mirror at the blind corner', {
    teskCondition: 'failed',
    finishedAt: inDays(-2),
    cycle: { ...failed, ...photo(15) },
  });
  add(7, 'Reuse of wooden pallets', {
    ...inLviv,
    ...onceImplemented(5),
    categories: ['waste', 'sustainability'],
    cycle: {
      ...implemented,
      ...photo(16),
      financialInformationCaptured: {
        reviewCostReductionPerMonth: { value: 44000 },
        reviewNewRevenuePerMonth: { value: 0 },
        reviewTotalInvestmentMade: { value: 22000 },
      },
      reviewCostReductionPerMonth: 1000,
      reviewNewRevenuePerMonth: 0,
      reviewTotalInvestmentMade: 500,
      reviewTimeReductionByMonth: 36_000_000,
      reviewTimeInvested: 7_200_000,
    },
  });
  add(8, 'Quick clamps for the drill', {
    ...onceImplemented(6),
    categories: ['efficiency_or_time'],
    validations: { implementation: validated(3) },
    highlight,
    cycle: { ...implemented, ...photo(17), reviewCostReductionPerMonth: 800 },
  });
  add(9, 'Gloves that fit', {
    ...onceImplemented(9),
    challenge: seedId('challenge', 5),
    categories: ['health_and_safety'],
    validations: { implementation: validated(3), financial: validated(6) },
    cycle: { ...implemented, ...photo(18), reviewCostReductionPerMonth: 300 },
  });
  add(10, 'Music in the paint shop', {
    teskCondition: 'notImplemented',
    cycle: {
      ...solved,
      ...photo(19),
      reviewImplemented: -1,
      reviewNotImplementedExplanation: 'Warning signals could no longer be heard.',
    },
  });
  add(11, 'Paper cups instead of glass', { teskCondition: 'learned', cycle: failed });
  add(12, 'Bins sorted by colour', {
    ...onceImplemented(8),
    teskCondition: 'completed',
    cycle: implemented,
  });
  add(13, 'Second scanner at the gate', { teskCondition: 'pendingValidation', cycle: implemented });
  add(14, 'Team corner beside the line', {
    ...hugo,
    challenge: seedId('challenge', 2),
    collaborators: seedIds('account', 2, 3, 6, 7, 14),
    priority: 'high',
    dueDate: inDays(-1),
    likedBy: seedIds('account', 2, 3, 14),
    categories: ['work_environment', 'employee_engagement'],
    cycle: { ...plan, ...photo(20) },
  });
  add(15, 'Checklist for new colleagues', {
    ...hugo,
    owner: seedId('account', 2),
    collaborators: seedIds('account', 1),
    cycle: plan,
  });
  add(16, 'Rain cover for the bicycle stand', {
    ...hugo,
    owner: seedId('account', 14),
    cycle: { relateProblem: 'Wet saddles after every shift.' },
  });
  const things = ['floor', 'shelf', 'cable', 'pallet', 'tool'];
  for (const number of range(17, 41)) {
    add(number, `Clear ${things[number % things.length]} marking, step ${number - 16}`, {
      ...onceImplemented(number - 10),
      owner: seedId('account', 3),
      challenge: number <= 18 ? seedId('challenge', 2) : null,
      categories: ['work_environment'],
      cycle: { ...implemented, ...photo(21 + (number % 5)) },
    });
  }
}
