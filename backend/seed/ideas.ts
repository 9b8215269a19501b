/*
 * Builds the sample ideas, from a bare name to validated results, and adds them to the database.
 * Each idea begins as the result of `startIdea`, then receives changes to the record itself, then
 * the stages of its cycle in the order given. The pieces come from ideaParts.ts. Twenty ideas are
 * written out here, and a loop at the end turns the entries of IMPLEMENTED_IDEAS into the rest.
 * Numbers must not repeat, since ids are made from them: the loop takes 17 to 41, the calls above
 * it 1 to 16 and 42 to 45.
 */
import type { Database, IdeaRecord } from '../database';
import { startIdea } from '../itemRules';
import { merge, type Changes } from '../merge';
import {
  amounts,
  didNotWork,
  highlight,
  hugo,
  implemented,
  inLviv,
  inPoznan,
  likedBy,
  madeBy,
  onceImplemented,
  photos,
  planned,
  tags,
  times,
  tried,
  validated,
  worked,
  type Cycle,
} from './ideaParts';
import { ALDER, inDays, seedId, seedIds } from './ids';
import { IMPLEMENTED_IDEAS } from './implementedIdeas';

export function seedIdeas(db: Database): void {
  // `own` changes the idea itself, while `stages` change only `idea.cycle`. Nothing here derives
  // one from the other: passing `didNotWork` does not set `teskCondition`, so a call that needs a
  // certain condition has to name it.
  const add = (number: number, name: string, own: Changes<IdeaRecord>, ...stages: Cycle[]) => {
    // By default an idea is as many days old as its number, so idea 16 was created 16 days ago.
    // High numbers that should look recent need `madeBy`.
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
    // Merged after the defaults, so an owner, site or date in `own` takes their place.
    merge(idea, { name, ...own });
    // Stages are applied from left to right, so where two set the same field, the later one is
    // applied last.
    for (const cycle of stages) merge(idea.cycle, cycle);
    db.ideas.add(idea);
  };

  // Each stage in turn, from a bare name to a validated result.
  add(1, 'Label the tool cabinets', {});
  // Only the problem is told here, which is one step further than the bare name of idea 1.
  add(
    16,
    'Rain cover for the bicycle stand',
    { ...hugo, owner: seedId('account', 14) },
    { relateProblem: 'Wet saddles after every shift.' },
  );
  // A plan with no trial yet. `photos([10])` also sets the photo lists of the other two stages, to
  // empty ones.
  add(
    2,
    'Screw trolley at the line',
    {
      ...tags(1, 3),
      ...likedBy(2, 16, 18),
      categories: ['efficiency_or_time'],
      priority: 'medium',
      dueDate: inDays(6),
    },
    planned(
      'Operators walk 40 metres to fetch screws for every gearbox.',
      'Put a trolley with all screws beside the line.',
      'Less walking, and a shorter cycle time.',
    ),
    photos([10]),
  );
  // The trial is told but not yet judged, so `verify` is left alone. The coach is account 2, whose
  // load of 1 is checked in seed.test.ts.
  add(
    3,
    'Kürzere Wege beim Rüsten',
    {
      ...tags(1),
      ...likedBy(5, 14, 22),
      lang: 'de',
      coach: seedId('account', 2),
      collaborators: seedIds('account', 18, 22),
      categories: ['waste', 'cost'],
      notes:
        'Montag mit der Nachtschicht sprechen: Bei ihr fehlt der 13er Schlüssel.\n' +
        'Bernd fragt in der Schreinerei nach Rollen mit Bremse.',
    },
    planned(
      'Beim Rüsten suchen wir jedes Mal die Werkzeuge.',
      'Ein Wagen mit allen Werkzeugen für das Rüsten.',
      'Das Rüsten dauert nur noch halb so lange.',
    ),
    photos([11, 12], [31, 32]),
    tried('Wir haben den Wagen eine Woche lang ausprobiert.'),
  );
  // `worked()` without a text records success but leaves `expandSustain` undefined. `madeBy` makes
  // the idea 4.2 days old; by its number it would be 42.
  add(
    42,
    'Bildschirm mit den Störungen des Tages an der Montagelinie statt eines Zettels im Büro',
    { ...madeBy(22, 4.2), ...tags(1, 4), lang: 'de', categories: ['quality'], priority: 'low' },
    planned(
      'Was in der Frühschicht schiefging, erfährt die Spätschicht erst am nächsten Tag.',
      'Ein alter Bildschirm zeigt allen die Störungen, sobald sie jemand einträgt.',
      'Niemand sucht mehr zweimal nach demselben Fehler.',
    ),
    tried('Zwei Wochen lang hing er an Linie 1. Elf Störungen, jede nur einmal gesucht.'),
    worked(),
    photos([33], [34]),
  );
  // The last stage is a plain object, as no helper covers suggestions to other places. Site 3 and
  // site attribute 5 belong together in idea 7 as well.
  add(
    4,
    'Shadow boards for hand tools',
    { ...hugo, ...tags(1, 2), ...likedBy(3, 15, 20, 27), categories: ['work_environment'] },
    planned(
      'Nobody knows which tool is missing until it is needed.',
      'Paint the outline of each tool onto the board.',
      'One look at the end of the shift is enough.',
    ),
    photos([13], [35, 36], [37]),
    tried('Board 3 was painted on a Friday. Nothing has been missing there since.'),
    worked('Every board gets its outlines; the last one to leave checks them.'),
    {
      suggestedToSites: seedIds('site', 3),
      suggestedToAttributes: seedIds('siteAttribute', 5),
    },
  );
  // All stages up to the review are filled in, but `finishedAt` and `implementedAt` are not
  // passed, because this idea does not use `onceImplemented`.
  add(
    13,
    'Second scanner at the gate',
    { teskCondition: 'pendingValidation', ...tags(4) },
    planned('Drivers queue at the only scanner.', 'A second one.', 'No more queue at six.'),
    tried('We borrowed the one from the store room for three mornings.'),
    worked('It stays at the gate.'),
    implemented('The queue is gone.'),
  );

  // What was given up, and what was learned from it.
  add(
    43,
    'Pegatinas en las cajas en lugar de hojas',
    { ...madeBy(37, 5.4), site: seedId('site', 2), lang: 'es', categories: ['waste'] },
    planned(
      'Las hojas se caen de las cajas.',
      'Una pegatina por caja.',
      'Ninguna caja sin nombre.',
    ),
    tried('Cien cajas con pegatinas durante una semana.'),
    didNotWork(),
    photos([38]),
  );
  // The condition and the verdict are given separately: 'failed' on the idea, and `verify: false`
  // in the cycle through `didNotWork`.
  add(
    5,
    'Wider trolley for the paint shop',
    { teskCondition: 'failed', ...tags(2) },
    planned('Doors don’t fit onto the trolley.', 'A wider one.', 'One way instead of two.'),
    tried('We widened a trolley with two planks.'),
    didNotWork('The aisle is too narrow for a trolley.'),
    photos([14], [39]),
  );
  // The empty list in `photos` holds the place of the trial; without it photo 40 would land there
  // instead of in the last stage.
  add(
    6,
    'Mirror at the blind corner',
    { teskCondition: 'failed', finishedAt: inDays(-2) },
    planned(
      'Forklifts and people meet at the corner behind the store room.',
      'A round mirror under the ceiling.',
      'Everybody sees who is coming.',
    ),
    tried('The mirror hung there for a week.'),
    didNotWork('Drivers look at the road, not at the ceiling. A light on the floor may do better.'),
    photos([15], [], [40]),
  );
  // The trial worked, yet the idea was not carried out. `implemented` writes 2 into
  // `reviewImplemented`, so this review is written by hand, with -1 and an explanation.
  add(
    10,
    'Music in the paint shop',
    { teskCondition: 'notImplemented', ...tags(2) },
    planned('Eight hours of fans are tiring.', 'A radio.', 'Better mood.'),
    tried('Three days, a different station each day.'),
    worked('The shift leader switches it on.'),
    {
      reviewImplemented: -1,
      reviewNotImplementedExplanation: 'Warning signals could no longer be heard.',
    },
    photos([19]),
  );
  // Takes the same stages as a failed idea but ends as 'learned', so the condition cannot be told
  // from `verify` alone.
  add(
    11,
    'Paper cups instead of glass',
    { teskCondition: 'learned' },
    planned('Broken glass in the canteen.', 'Paper cups.', 'Nobody gets cut.'),
    tried('One week.'),
    didNotWork('Two full bins a day. Cups of one’s own are better.'),
  );

  // Implemented: waiting for a validation, with amounts in three currencies, or validated.
  add(
    7,
    'Reuse of wooden pallets',
    {
      ...hugo,
      ...inLviv,
      ...onceImplemented(1),
      ...tags(5),
      ...likedBy(4),
      categories: ['waste', 'sustainability'],
    },
    planned(
      'We burn forty good pallets a month.',
      'Send them back with the empty lorry.',
      'Fewer new pallets, less smoke.',
    ),
    tried('Two lorries took ten pallets each.'),
    worked('The driver signs for the pallets.'),
    implemented('Counted over four weeks.'),
    amounts(1000, 0, 500, 44),
    times(10, 2),
    photos([16], [41], [42]),
  );
  // With a rate of 44, the 350, 120 and 80 euros are also stored as 15,400, 5,280 and 3,520 in the
  // currency of the site. `madeBy` and `onceImplemented` set different dates, so 28 days lie
  // between creation and implementation.
  add(
    44,
    'Крани з підсвіткою на складі',
    {
      ...madeBy(4, 30),
      ...inLviv,
      ...onceImplemented(2),
      lang: 'uk',
      categories: ['security'],
    },
    planned(
      'Увечері водії не бачать гак крана.',
      'Прикріпити лампу до гака.',
      'Менше подряпин на коробках передач.',
    ),
    tried('Тиждень працювали з однією лампою.'),
    worked('Лампи отримали всі чотири крани.'),
    implemented('За місяць жодної подряпини.'),
    amounts(350, 120, 80, 44),
    times(6, 3),
    photos([43], [44]),
  );
  // `inPoznan` replaces the business unit as well as the country and site, whereas `inLviv` keeps
  // the default unit. At a rate of 4.4 the 90 euros become about 396.
  add(
    45,
    'Jedna etykieta zamiast trzech',
    {
      ...madeBy(17, 33),
      ...inPoznan,
      ...onceImplemented(4),
      lang: 'pl',
      categories: ['cost'],
    },
    planned(
      'Każda paczka ma trzy etykiety.',
      'Wszystko na jednej.',
      'Mniej papieru i mniej pomyłek.',
    ),
    tried('Sto paczek z jedną etykietą.'),
    worked('Drukarka zna już nowy wzór.'),
    implemented('Od trzech tygodni bez reklamacji.'),
    amounts(90, 0, 0, 4.4),
  );
  // `teskCondition` has to come after the spread of `onceImplemented`, which would otherwise put
  // 'implemented' back.
  add(
    12,
    'Bins sorted by colour',
    { ...onceImplemented(8), teskCondition: 'completed', ...tags(1, 2), categories: ['waste'] },
    planned('Oily rags end up with the paper.', 'A colour for each kind of waste.', 'Clean paper.'),
    tried('Four painted bins beside the press.'),
    worked('All bins are painted.'),
    implemented('The collector no longer sends anything back.'),
  );
  // The review text and the hours agree: 48 seconds for each of 300 parts are 4 hours a week, or
  // 16 in four weeks, as `times(16, 9)` says. Validation and highlight are 3 days old, later than
  // the implementation 6 days ago.
  add(
    8,
    'Quick clamps for the drill',
    {
      ...onceImplemented(6),
      ...tags(1, 3),
      ...likedBy(2, 3, 6, 15, 16, 18, 23, 31),
      collaborators: seedIds('account', 23),
      categories: ['efficiency_or_time'],
      validations: { implementation: validated(3) },
      highlight,
      totalShares: 2,
    },
    planned(
      'Four bolts hold each part, and each is turned by hand.',
      'Two quick clamps in their place.',
      'A part is changed in ten seconds.',
    ),
    tried('Yuki welded a first pair from scrap. It held two hundred parts.'),
    worked('All six drills have clamps; the spare pair hangs in the workshop.'),
    implemented('48 seconds less for each part, 300 parts a week.'),
    amounts(800, 0, 120),
    times(16, 9),
    photos([17], [45, 46], [47]),
  );
  // Unlike idea 8 it has both validations, the financial one by a different account. Challenge 5,
  // to which it belongs, is already over.
  add(
    9,
    'Gloves that fit',
    {
      ...onceImplemented(9),
      ...likedBy(20, 33),
      challenge: seedId('challenge', 5),
      categories: ['health_and_safety'],
      validations: { implementation: validated(3), financial: validated(6) },
    },
    planned(
      'There are only large gloves, so many work without.',
      'Order four sizes.',
      'Fewer cuts.',
    ),
    tried('Ten people wore their own size for two weeks.'),
    worked('The machine at the entrance holds all sizes.'),
    implemented('One cut in a month; it had been six.'),
    amounts(300, 0, 60),
    photos([18]),
  );

  // Teams at work.
  add(
    14,
    'Team corner beside the line',
    {
      ...hugo,
      ...tags(1, 4),
      ...likedBy(2, 3, 14),
      challenge: seedId('challenge', 2),
      collaborators: seedIds('account', 2, 3, 6, 7, 14),
      priority: 'high',
      dueDate: inDays(-1),
      categories: ['work_environment', 'employee_engagement'],
      notes: 'Carla has 400 € left for chairs.',
    },
    planned(
      'We meet in the aisle, between forklifts, and half of us can’t hear what is said. Whoever comes late learns nothing at all.',
      'A corner of three by four metres with a board, a lamp and chairs, right where the work is done.',
      'Everybody knows the day’s numbers, and near misses are told on the same day.',
    ),
    photos([20, 48]),
  );
  // Roles are swapped against the default: account 2 owns the idea and account 1 only
  // collaborates.
  add(
    15,
    'Checklist for new colleagues',
    { ...hugo, owner: seedId('account', 2), collaborators: seedIds('account', 1) },
    planned(
      'New colleagues ask five people where the lockers are.',
      'One page with all that a first day needs.',
      'A calm first day.',
    ),
  );

  // Taking out `name`, `lang`, `texts` and `saved` leaves the fields that belong on the idea
  // itself in `own`.
  IMPLEMENTED_IDEAS.forEach(({ name, lang = 'en', texts, saved, ...own }, i) => {
    // The first entry becomes idea 17. With 25 entries the last is 41; one more would get 42,
    // which is taken above.
    const number = 17 + i;
    // Relies on the order of the tuple, where the trial comes last although its stage follows the
    // plan.
    const [problem, idea, result, trial] = texts;
    // Each idea was implemented ten days after its creation: 17 is 17 days old and was finished 7
    // days ago. Only 17 and 18 belong to challenge 2. The plan's idea and result serve again as
    // the texts of the later stages. The investment is a third of the monthly saving, rounded, so
    // 460 gives 153; without `saved` no amounts are set. Photos rotate through media 21 to 25:
    // idea 17 gets 23, idea 20 gets 21.
    add(
      number,
      name,
      {
        ...onceImplemented(number - 10),
        owner: seedId('account', 3),
        challenge: number <= 18 ? seedId('challenge', 2) : null,
        lang,
        ...own,
      },
      planned(problem, idea, result),
      tried(trial),
      worked(idea),
      implemented(result),
      saved ? amounts(saved, 0, Math.round(saved / 3)) : {},
      photos([21 + (number % 5)]),
    );
  });
}
