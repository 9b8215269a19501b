/*
 * Builds thirteen quick actions, each in the same four steps: start a record from a few basic
 * fields, merge in what is special about it, let the item rules settle it, store it. Small helpers
 * produce the fragments that recur, such as a situation with photos or a validation, and the calls
 * combine them by spreading. Numbers 1 to 9 are short and mostly leave owner, place and language
 * at the defaults, while 10 to 13 have other authors, longer texts and larger teams. Challenges,
 * accounts, photos and tags are referred to by seed number.
 */
import type { Database, QuickActionRecord } from '../database';
import { settleQuickAction, startQuickAction } from '../itemRules';
import { merge, type Changes } from '../merge';
import { ALDER, inDays, seedId, seedIds } from './ids';

export function seedQuickActions(db: Database): void {
  // `own` holds just what differs from a fresh quick action.
  const add = (number: number, name: string, own: Changes<QuickActionRecord>) => {
    // The extra half day puts creation before the completion dates below: number 3 is created 3.5
    // days ago and completed 2 days ago.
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
    // Has to follow the merge, since it works on the finished content, and precede the adding, so
    // that the settled record is what gets stored.
    settleQuickAction(quickAction);
    db.quickActions.add(quickAction);
  };
  // The numbers after the text are media numbers: `situation('…', 26)` attaches photo 26.
  const situation = (text: string, ...media: number[]) => ({
    situation: text,
    media: seedIds('media', ...media),
  });
  const solution = (text: string, ...media: number[]) => ({
    solution: text,
    media: seedIds('media', ...media),
  });
  // Captured and calculated value are kept equal, so `captured(250)` stands for 250 in both. The
  // amount carries no currency.
  const captured = (value: number) => ({ capturedValue: value, calculatedValue: value });
  // The date is fixed at two days ago, so this suits items completed before that, as 5 and 6 are
  // with four and five days.
  const validated = (auditor: number) => ({
    validatedAt: inDays(-2),
    auditor: seedId('account', auditor),
  });

  // These are numbers of site attributes, and each belongs to one site: 1 to 4 to Hamburg, 5 to
  // Lviv.
  const tags = (...numbers: number[]) => ({ tags: seedIds('siteAttribute', ...numbers) });
  const likedBy = (...accounts: number[]) => ({ likedBy: seedIds('account', ...accounts) });
  // Makes one account both author and owner of the team and replaces the creation date that `add`
  // works out from the number. `team` is spread after the owner and adds the coach or
  // collaborators.
  const madeBy = (
    account: number,
    daysAgo: number,
    team: Changes<QuickActionRecord>['team'],
  ): Changes<QuickActionRecord> => ({
    author: seedId('account', account),
    team: { owner: seedId('account', account), ...team },
    createdAt: inDays(-daysAgo),
    updatedAt: inDays(-daysAgo),
  });

  // Nothing but a name: this shows what the starting values and the item rules give by themselves.
  add(1, 'Loose handrail at the stairs', {});
  // `situationTypes` sits beside the spread fragment, because the helper supplies only the text
  // and the photos.
  add(2, 'Oil on the floor', {
    ...likedBy(2, 18, 26),
    categories: ['health_and_safety'],
    priority: 'high',
    dueDate: inDays(1),
    notes: 'The seal is ordered and comes on Thursday. Until then: a tray, emptied each morning.',
    location: tags(1, 3),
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
  // The times are in milliseconds. Two stumbles of half an hour make one hour a month, hence
  // 3,600,000, and the time invested is half of that.
  add(4, 'Cable across the walkway', {
    ...likedBy(3, 14, 15, 20, 31),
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
  // Validated for its implementation but not for its figures; number 6 has both validations.
  add(5, 'Missing lid on the waste bin', {
    completedAt: inDays(-4),
    location: tags(2),
    validations: { implementation: validated(3) },
    highlight: { highlightedAt: inDays(-2), highlightedBy: seedId('account', 3) },
    beforePhase: situation('Dust blows out of the bin.', 49),
    afterPhase: solution('A lid from the store room fits.', 50),
  });
  // The financial auditor is account 6, which has the right to validate figures. Notification 9
  // reports this validation.
  add(6, 'Dripping tap in the kitchen', {
    completedAt: inDays(-5),
    validations: { implementation: validated(3), financial: validated(6) },
    beforePhase: situation('The tap drips day and night.'),
    afterPhase: solution('New seal.'),
    reviewPhase: { costReduction: captured(12), estimationExplanation: 'Water bill.' },
  });
  // Country, site and tag have to move together, as tag 5 belongs to the Lviv site. The author,
  // account 4, is also based there.
  add(7, 'Немає маркування на підлозі', {
    ...madeBy(4, 7.5, {}),
    lang: 'uk',
    location: { country: seedId('country', 2), site: seedId('site', 3), ...tags(5) },
    completedAt: inDays(-6),
    beforePhase: situation('Візки стоять у проході.'),
    afterPhase: solution('Ми намалювали лінії на підлозі.'),
    reviewPhase: {
      costReduction: captured(8800),
      investment: captured(2200),
      estimationExplanation: 'Менше часу на пошуки візків.',
    },
  });
  // Still open, with a coach but no solution. Finding 3 of the routines links to it by number, and
  // finding 4 links to the next one.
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

  // Finding 8 of the routines describes the same shelf and links here. Account 1 takes part as a
  // collaborator and not as the owner.
  add(10, 'Scharfe Kante am Blechregal', {
    ...madeBy(15, 0.2, { collaborators: seedIds('account', 1) }),
    ...likedBy(1, 22),
    lang: 'de',
    categories: ['health_and_safety'],
    priority: 'high',
    dueDate: inDays(-1),
    location: tags(2),
    beforePhase: {
      ...situation(
        'Am untersten Fach steht das Blech zwei Zentimeter vor. Ayşe hat sich gestern den Ärmel aufgerissen, letzte Woche war es eine Hand. Mit Klebeband ist es nicht getan, das hält keine Schicht lang.',
        51,
        52,
        53,
      ),
      situationTypes: [{ type: 'safety_hazard', situation: 'critical' }],
    },
  });
  // The site alone is enough: Leipzig lies in country 1, which the starting values already set.
  // The author and both collaborators are Leipzig accounts.
  add(11, 'Falta el cartel de “suelo mojado”', {
    ...madeBy(37, 1.1, { collaborators: seedIds('account', 34, 38) }),
    lang: 'es',
    priority: 'low',
    dueDate: inDays(9),
    location: { site: seedId('site', 2) },
    beforePhase: situation('Después de limpiar nadie avisa de que el suelo resbala.', 54),
  });
  // Two hours saved each month against one hour spent, which is the hour the explanation mentions
  // for fitting the magnet.
  add(12, 'Porte coupe-feu bloquée par une cale', {
    ...madeBy(25, 2.1, { collaborators: seedIds('account', 20, 27) }),
    ...likedBy(3, 14),
    lang: 'fr',
    categories: ['security'],
    priority: 'medium',
    completedAt: inDays(-1),
    completedBy: seedId('account', 25),
    location: tags(1, 4),
    beforePhase: {
      ...situation('On laisse une cale sous la porte pour passer avec les chariots.', 55),
      situationTypes: [{ type: 'equipment_abnormality', situation: 'unsafe_place' }],
    },
    afterPhase: solution('Un aimant la retient et la lâche dès que l’alarme sonne.', 56, 57),
    reviewPhase: {
      costReduction: captured(0),
      investment: captured(85),
      estimationExplanation: 'Un aimant à 85 €, posé en une heure.',
      timeTracking: { timeReductionByMonth: 7_200_000, timeInvested: 3_600_000 },
    },
  });
  // The fullest example, with a coach, five collaborators, likes, tags and figures of each kind.
  // Its times come to four hours saved a month and an hour and a half invested.
  add(13, 'Gearbox G4 leaves the line without its seal', {
    ...madeBy(23, 3.2, {
      coach: seedId('account', 2),
      collaborators: seedIds('account', 16, 18, 28, 30, 32),
    }),
    ...likedBy(1, 2, 3, 6, 16),
    categories: ['quality', 'cost'],
    priority: 'high',
    completedAt: inDays(-2),
    completedBy: seedId('account', 16),
    location: tags(1, 3),
    beforePhase: {
      ...situation(
        'Three of two hundred went out without the seal. The customer noticed, we did not.',
        58,
      ),
      situationTypes: [{ type: 'quality_defects', situation: 'missing' }],
    },
    afterPhase: {
      ...solution('Seals lie counted in a tray of ten: one left over stops the line.', 59),
      suggestedTags: seedIds('siteAttribute', 1),
    },
    reviewPhase: {
      costReduction: captured(1450),
      investment: captured(30),
      revenue: captured(200),
      estimationExplanation: 'One complaint a month at 1450 €; the trays are from the canteen.',
      timeTracking: { timeReductionByMonth: 14_400_000, timeInvested: 5_400_000 },
    },
  });
}
