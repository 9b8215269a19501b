/*
 * Fills the sample organisation with challenges and with short conversations about ideas, quick
 * actions and a challenge. Both functions define a local `add` that builds a whole record from
 * defaults and lets the caller's fields replace them, so a call states only what differs. Records
 * refer to each other through `seedId`, which computes an id from a kind and a number without
 * looking anything up; a number that belongs to no record raises no error here. Times are counted
 * from the moment of seeding.
 */
import type { ChallengeRecord, CommentRecord, Database } from '../database';
import { ALDER, inDays, seedId, seedIds } from './ids';

export function seedChallenges(db: Database): void {
  // `startAt` and `endAt` are days from now, negative for the past: 3 and 33 make a challenge that
  // has yet to begin, -40 and -7 one that is over. `own` is spread last and so replaces any
  // default. `number` sets the age as well as the id: challenge 2 was created 22 days ago.
  const add = (
    number: number,
    name: string,
    startAt: number,
    endAt: number,
    own: Partial<ChallengeRecord>,
  ) =>
    db.challenges.add({
      id: seedId('challenge', number),
      organization: ALDER,
      name,
      description: 'Tell us what you would change, and try it out with your team.',
      KPIs: '',
      rewardsText: '',
      categories: ['waste'],
      photo: null,
      account: seedId('account', 5),
      businessUnit: seedId('businessUnit', 1),
      businessUnits: seedIds('businessUnit', 1),
      countries: seedIds('country', 1),
      sites: seedIds('site', 1),
      objectives: [],
      siteAttributes: [],
      startAt: inDays(startAt),
      endAt: inDays(endAt),
      createdAt: inDays(-20 - number),
      updatedAt: inDays(-20 - number),
      ...own,
    });

  add(1, 'A summer without waste', 3, 33, {
    description:
      'From June to August we count what we throw away. Where does it come from, and who could still use it? Start with the bin beside your own place.',
  });
  // Ideas 14, 17 and 18 and two of the comments below refer to this challenge by its number.
  add(2, 'Zero accidents', -10, 20, {
    photo: seedId('media', 29),
    description:
      'Nobody should get hurt at work. Tell us where you slipped, stumbled or were lucky, and what would have helped. Near misses count as much as accidents: each one is a warning that cost nothing.\n\nEvery Friday Ngozi goes through the new ideas with the shift leaders. Whatever costs less than 200 € is bought the same day.',
    KPIs: 'Accidents a month, near misses a week',
    rewardsText: 'A team dinner for the three best ideas',
    categories: ['health_and_safety', 'security'],
    objectives: seedIds('objective', 1, 2),
    siteAttributes: seedIds('siteAttribute', 1, 4),
  });
  // `seedIds` keeps the order of its numbers, so country 2 and site 3 come first here.
  add(3, 'One way of working', -5, 30, {
    account: seedId('account', 3),
    photo: seedId('media', 60),
    description: 'Hamburg and Lviv build the same gearbox in two ways. Which one is better?',
    KPIs: 'Minutes a gearbox, complaints a month',
    countries: seedIds('country', 2, 1),
    sites: seedIds('site', 3, 1),
    objectives: seedIds('objective', 3),
  });
  add(4, 'Leipzig saves energy', -8, 12, {
    description: 'Wo läuft etwas, das niemand braucht? Schaltet es aus und erzählt davon.',
    KPIs: 'Kilowattstunden in der Woche',
    photo: seedId('media', 61),
    sites: seedIds('site', 2),
  });
  add(5, 'Healthy hands', -40, -7, {
    description: 'Cuts, burns, dry skin: what do your hands need?',
    rewardsText: 'Vouchers',
    photo: seedId('media', 62),
  });
  // Only the list of business units is emptied; `businessUnit`, the countries and the sites keep
  // their defaults.
  add(6, 'Ideas without a home', -6, 24, { businessUnits: [] });
}

export function seedComments(db: Database): void {
  const anna = seedId('account', 1);
  const bernd = seedId('account', 2);
  const jan = seedId('account', 10);
  // Counts the calls of `add`, so a comment's id and time depend on its position. Each is half a
  // day younger than the one before: the first is 8.5 days old, the sixteenth one day. An
  // eighteenth would be dated now and later ones in the future. Inserting a call renumbers all
  // that follow.
  let number = 0;
  const add = (createdBy: string, content: string, own: Partial<CommentRecord> = {}) => {
    number += 1;
    db.comments.add({
      id: seedId('comment', number),
      organization: ALDER,
      content,
      accounts: [],
      lang: 'en',
      createdBy,
      commentable: seedId('idea', 14),
      createdAt: inDays(-9 + number / 2),
      updatedAt: inDays(-9 + number / 2),
      ...own,
    });
  };
  const onChallenge = { commentable: seedId('challenge', 2) };

  add(jan, 'We had a corner like this before the move.');
  // A mention is written twice, as `@` and the id in the text and again in `accounts`; keep the
  // two in step.
  add(anna, `@${bernd} where could the board go?`, { accounts: [bernd] });
  add(bernd, `Beside the gate. @${anna} and @${seedId('account', 3)}, shall we measure?`, {
    accounts: [anna, seedId('account', 3)],
  });
  add(anna, 'Here is an example: www.example.com/team-corner');
  add(bernd, 'Die Tafel kommt nächste Woche.', { lang: 'de' });
  add(bernd, 'Siyabonga ngomsebenzi omuhle!', { lang: 'zu' });
  add(anna, 'Still open:\n- chairs\n- a lamp\n- somebody who cleans');
  add(anna, 'Do near misses count too?', onChallenge);
  add(bernd, 'Yes, they do.', onChallenge);

  // The names follow the order of the numbers, so Ngozi is account 20. The calls below need `!`
  // where the compiler treats an array element as possibly undefined.
  const [carla, ngozi, elodie, sofia] = [3, 20, 25, 18].map((person) => seedId('account', person));
  const onOil = { commentable: seedId('quickAction', 2) };
  add(sofia!, 'I slipped there on Tuesday. Nothing happened, but it was close.', onOil);
  add(
    ngozi!,
    `Thank you for telling us. @${anna}, please put a sign there today; a tray is not enough while forklifts turn on that spot. I have written the near miss down and will ask the maintenance team for the date of the repair.`,
    { ...onOil, accounts: [anna] },
  );
  add(anna, 'Sign is there 👍', onOil);
  add(elodie!, 'On pourrait en mettre aussi à Leipzig ?', {
    commentable: seedId('idea', 8),
    lang: 'fr',
  });
  add(carla!, 'Ordered for Leipzig and Lviv.', { commentable: seedId('idea', 8) });
  add(bernd, 'Der 13er Schlüssel liegt jetzt im Wagen.', {
    commentable: seedId('idea', 3),
    lang: 'de',
  });
  add(carla!, 'The customer has sent a thank-you.', { commentable: seedId('quickAction', 13) });
}
