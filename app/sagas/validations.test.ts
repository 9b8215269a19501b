/*
 * Sends validations and highlights through the real sagas to a simulated back end and compares
 * four things: the requests, the item, its card and the alerts. Each test begins with a fresh app
 * whose items are loaded. Faults, distances and rules set on `app.world` delay or spoil answers,
 * and `world.pass` moves the clock, so that a test can look at the moment between showing a
 * judgement and its acceptance. Many tests dispatch a second action within that gap.
 */
import * as quickActions from 'app/data/quickActions/actions';
import * as ideas from 'app/data/tesks/actions';
import {
  fetchTesksForValidations,
  setActiveImprovementIdea,
  setActiveQuickAction,
  setTeskHighlight,
  setTeskValidation,
} from 'app/state/appState/actions';
import type { TeskHighlight, TeskValidation } from 'app/state/appState/types';

import { seedId } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

/**
 * Made anew for each test, so faults and changed records don't leak into the next one. The items
 * must be loaded, because a judgement is shown only on an item that the state holds.
 */
let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => {
  app = await startSignedIn();
  await app.loadItems();
});

const [me, home] = [seedId('account', 1), seedId('site', 1)];
const idea = (n: number) => ({ teskType: 'improvementIdea', teskId: seedId('idea', n) }) as const;
const quickAction = (n: number) =>
  ({ teskType: 'quickAction', teskId: seedId('quickAction', n) }) as const;

test.each<[string, TeskValidation, { request: string; body?: object }]>([
  [
    'validates an idea',
    { ...idea(7), validationType: 'implementation', isValidated: true },
    {
      request: `POST {o}/improvement-ideas/${seedId('idea', 7)}/validations`,
      body: { isValidated: true, type: 'implementation' },
    },
  ],
  [
    'withdraws the validation of an idea by its type',
    { ...idea(8), validationType: 'implementation', isValidated: false },
    {
      request: `DELETE {o}/improvement-ideas/${seedId('idea', 8)}/validations/implementation?type=implementation`,
    },
  ],
  [
    'withdraws the validation of a quick action by its id',
    { ...quickAction(6), validationId: 'v', validationType: 'financial', isValidated: false },
    {
      request: `DELETE {o}/quick-actions/${seedId('quickAction', 6)}/validations/v?type=financial`,
    },
  ],
])('%s', async (_, validation, request) => {
  await app.run(setTeskValidation(validation));
  // The judgement is the first request in these three cases. Giving a financial validation would
  // fetch the item before it, but withdrawing one doesn't.
  expect(app.sent()[0]).toEqual(request);
});

test.each<[string, TeskHighlight, string]>([
  [
    'highlights a quick action',
    { ...quickAction(4), isHighlighted: true },
    `POST {o}/quick-actions/${seedId('quickAction', 4)}/highlights`,
  ],
  [
    'withdraws the highlight of an idea',
    { ...idea(8), isHighlighted: false },
    `DELETE {o}/improvement-ideas/${seedId('idea', 8)}/highlights`,
  ],
])('%s', async (_, highlight, request) => {
  await app.run(setTeskHighlight(highlight));
  // The comparison is with the request alone: a highlight sends no body.
  expect(app.sent()[0]).toEqual({ request });
  const entry = app.state().data.streamItems[highlight.teskId]!;
  // The card names who highlighted the item, and a withdrawal has to clear that name, not just the
  // flag.
  expect(entry).toMatchObject({
    isHighlighted: highlight.isHighlighted,
    highlight: { highlightedBy: highlight.isHighlighted ? { _id: me, site: home } : null },
  });
});

test('an item shows its validation at once, its card once it is accepted', async () => {
  const { teskId } = quickAction(4);
  const records = () => {
    const { quickActions: items, streamItems } = app.state().data;
    return [items[teskId]!, streamItems[teskId]!];
  };
  app.world.faults.push({ late: 1000 });
  await app.run(
    setTeskValidation({ ...quickAction(4), validationType: 'financial', isValidated: true }),
  );
  const validated = {
    hasFinancialValidation: true,
    validations: { financial: { type: 'financial', isValidated: true } },
  };
  // The answer is still outstanding: `judge` has written to the item already, but saves the card
  // only after `lastWord` has returned.
  const [item, card] = records();
  expect(item).toMatchObject(validated);
  expect(card!.hasFinancialValidation).toBe(false);

  await app.world.pass(1000);
  for (const record of records()) expect(record).toMatchObject(validated);
  // The server's own record has taken the place of the one shown meanwhile.
  const { validatedAt } = app.world.db.quickActions.get(teskId).validations.financial;
  expect(records()[0]).toMatchObject({ validations: { financial: { validatedAt } } });
});

test('who thinks again does not see the first judgement return', async () => {
  const { teskId } = quickAction(4);
  const judge = (isHighlighted: boolean) => setTeskHighlight({ ...quickAction(4), isHighlighted });
  const seen = new Set<unknown>();
  app.world.distance = 500;
  app.store.dispatch(judge(true));
  await app.world.pass(300);
  // 300 ms after the first word, with a distance of 500, the person changes her mind before an
  // answer can be there.
  app.store.dispatch(judge(false));
  // Subscribed after the second word, so `seen` collects only what follows it. If the first answer
  // were shown even for a moment, the set would hold true as well.
  app.store.subscribe(() => seen.add(app.state().data.quickActions[teskId]!.isHighlighted));
  await app.world.pass(5000);
  expect([...seen]).toEqual([false]);
});

test.each<[string, Fault[]]>([
  ['the last word counts, however slow the first one is', [{ slow: 2000 }]],
  ['two refused words leave the item as it was', [{ slow: 500, status: 500 }, { status: 500 }]],
])('%s', async (_, faults) => {
  const { teskId } = quickAction(4);
  app.world.faults.push(...faults);
  // First yes, then no 100 ms later, while the first word is still under way.
  for (const isValidated of [true, false]) {
    const validation = { validationType: 'financial', isValidated } as const;
    app.store.dispatch(setTeskValidation({ ...quickAction(4), ...validation }));
    await app.world.pass(100);
  }
  await app.world.pass(5000);
  // False for two reasons: in the first case it is the last word, in the second it is the value
  // from before both words.
  expect(app.state().data.quickActions[teskId]!.hasFinancialValidation).toBe(false);
  // The back end must agree. A slow first word that arrived after the second would leave a date
  // here.
  expect(app.world.db.quickActions.get(teskId).validations.financial.validatedAt).toBeNull();
});

test('a highlight stays while the record of the validation before it arrives', async () => {
  const { teskId } = quickAction(4);
  const seen: unknown[] = [];
  app.world.distance = 300;
  app.store.dispatch(
    setTeskValidation({ ...quickAction(4), validationType: 'implementation', isValidated: true }),
  );
  await app.world.pass(700);
  // The record fetched after the validation may still be under way and was made without this
  // highlight, so saving it as it is would switch the highlight off.
  app.store.dispatch(setTeskHighlight({ ...quickAction(4), isHighlighted: true }));
  app.store.subscribe(() => seen.push(app.state().data.quickActions[teskId]!.isHighlighted));
  await app.world.pass(10_000);
  // Comparing sets also demands at least one change of the store: an empty `seen` would fail.
  expect(new Set(seen)).toEqual(new Set([true]));
});

test.each([
  [
    setTeskValidation({ ...idea(7), validationType: 'implementation', isValidated: true }),
    'An error occurred trying to change this validation. Please try again.',
  ],
  [
    setTeskHighlight({ ...idea(7), isHighlighted: true }),
    'An error occurred trying to change the highlight status for this Tesk.',
  ],
])('a refusal takes back its own change and nothing else', async (judge, text) => {
  const { teskId } = idea(7);
  // Kept from before the judgement, to compare everything that the refusal must leave alone.
  const before = app.state().data;
  app.world.faults.push('silence');
  app.store.dispatch(judge);
  // The rename passes no copy from a screen, so its saga finds the item through the active one.
  app.store.dispatch(setActiveImprovementIdea(teskId));
  app.store.dispatch(ideas.update(teskId, { name: 'Renamed meanwhile' }));
  await app.world.pass(10);
  // Makes sure that there is something to take back; otherwise the comparison below would prove
  // little.
  expect(app.state().data.tesks[teskId]).not.toEqual(before.tesks[teskId]);
  // Offline, `hasArrived` gives false without asking, so the judgement counts as failed once the
  // silent request gives up.
  app.world.isOffline = true;
  await app.world.pass(30_000);

  // Only the judged fields return to their old values. The rename, made between showing and
  // refusal, survives.
  expect(app.state().data.tesks[teskId]).toEqual({
    ...before.tesks[teskId],
    name: 'Renamed meanwhile',
    cycle: expect.anything(),
  });
  // The card takes the new name from the rename, but has no judgement to lose, as none was
  // accepted.
  expect(app.state().data.streamItems[teskId]).toEqual({
    ...before.streamItems[teskId],
    name: 'Renamed meanwhile',
  });
  // She may be looking at another one by then.
  const { name } = before.tesks[teskId]!;
  const details = "Details: The server can't be reached.";
  // The alert has the old name, because `judge` takes it from the item as it was read before the
  // rename.
  expect(alerts()).toEqual([`Error: ${name}\n\n${text}\n\n ${details}`]);
});

test('nobody confirms an amount that a colleague has changed since it was shown', async () => {
  const { teskId } = quickAction(4);
  const { reviewPhase, validations } = app.world.db.quickActions.get(teskId);
  const confirm = setTeskValidation({
    ...quickAction(4),
    validationType: 'financial',
    isValidated: true,
  });
  const shown = () => app.state().data.quickActions[teskId]!;
  // Changes the record in the back end directly, so the app still shows the earlier amount.
  reviewPhase.costReduction!.capturedValue = 9000;
  await app.run(confirm);
  expect(alerts()).toEqual([
    expect.stringContaining(`${shown().name}\n\nThe figures have changed`),
  ]);
  // The validation was not sent: `send` gave back the earlier fields instead of calling `tell`.
  expect(validations.financial.validatedAt).toBeNull();
  // The app now has the colleague's figures, which is what makes a second look possible.
  expect(shown()).toMatchObject({ hasFinancialValidation: false, reviewPhase });
  expect(app.state().data.streamItems[teskId]!.hasFinancialValidation).toBe(false);

  // The same action passes this time, since the figures seen and those fetched are equal.
  await app.run(confirm);
  expect(shown().hasFinancialValidation).toBe(true);
  // Empty although there was an alert above: `alerts` gives only those since it was last asked.
  expect(alerts()).toEqual([]);
});

test('an amount that was corrected here is there before it is confirmed', async () => {
  const { teskId } = quickAction(4);
  await app.run(setActiveQuickAction(teskId));
  // This goes through the queue, so the correction is still unsent when the validation starts.
  app.store.dispatch(
    quickActions.updateSingle({ reviewPhase: { costReduction: { capturedValue: '9000' } } }),
  );
  await app.run(
    setTeskValidation({ ...quickAction(4), validationType: 'financial', isValidated: true }),
    10_000,
  );
  expect(alerts()).toEqual([]);
  const changes = app.sent().filter(({ request }) => /^(PATCH|PUT|POST)/.test(request));
  // The last part of each path shows the order: the update ends in the item's id, and the
  // confirmation, which has to come second, in `validations`.
  expect(changes.map(({ request }) => request.split('/').at(-1))).toEqual([teskId, 'validations']);
});

test('a confirmation stands when no answer to it ever came', async () => {
  // Breaks off the answer to every POST but lets other requests through, so the item can be
  // fetched to see whether the judgement has arrived.
  app.world.rule = ({ request }) => (request.startsWith('POST') ? 'brokenOff' : undefined);
  const onEnd = jest.fn();
  const validation = { validationType: 'implementation', isValidated: true } as const;
  await app.run(setTeskValidation({ ...idea(7), ...validation }, onEnd));
  expect(alerts()).toEqual([]);
  // Called once, with true: an answer that got lost is no failure to the caller.
  expect(onEnd.mock.calls).toEqual([[true]]);
  // An idea keeps its judgements in flat fields, with the path joined by double underscores.
  expect(app.state().data.tesks[idea(7).teskId]!.validations__implementation__isValidated).toBe(
    true,
  );
});

test('whoever is told to try again finds the switch as they left it', async () => {
  const { teskId } = idea(7);
  const validation = { validationType: 'implementation', isValidated: true } as const;
  const isShown = () => app.state().data.tesks[teskId]!.validations__implementation__isValidated;
  const proxy = { status: 502, body: '<html>', hasActed: true };
  // Two, because the first spoils the answer to the POST and the second the question whether it
  // has arrived.
  app.world.faults.push(proxy, proxy);
  await app.run(setTeskValidation({ ...idea(7), ...validation }), 5000);
  expect(alerts()).toHaveLength(1);
  // The back end has acted, yet the switch is off. If it turned on by itself, the next tap would
  // withdraw the validation.
  expect(isShown()).toBeFalsy();

  // Sending the same validation again does no harm, and now the answer gets through.
  await app.run(setTeskValidation({ ...idea(7), ...validation }));
  expect(alerts()).toEqual([]);
  expect(isShown()).toBe(true);
});

test('an item without a card is judged all the same', async () => {
  const { teskId } = quickAction(4);
  // Takes the card out of a copy and leaves the item itself in its table.
  const { [teskId]: _, ...others } = app.state().data.streamItems;
  app.store.dispatch({ type: 'app/data/SET', payload: { streamItems: others } });
  await app.run(setTeskHighlight({ ...quickAction(4), isHighlighted: true }));
  expect(app.state().data.quickActions[teskId]!.isHighlighted).toBe(true);
  // The missing card isn't made up from the few fields of the judgement.
  expect(app.state().data.streamItems).toEqual(others);
});

test('the list to validate goes by its query; a failure is logged once', async () => {
  const query = { filters: { implemented: true }, sort: { by: 'completedAt', limit: 5, from: 0 } };
  const onSuccess = jest.fn();
  await app.run(fetchTesksForValidations({ ...query, onSuccess }));
  expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({ totalResults: 5 }));
  // `by` stays inside `sort`, while `limit` and `from` become parameters of their own.
  expect(app.sent()).toEqual([
    {
      request: `GET /stream/${seedId('organization', 1)}/tesks/?filters[implemented]=true&sort[by]=completedAt&limit=5&from=0`,
    },
  ]);
  app.world.faults.push({ status: 500 });
  await app.run(fetchTesksForValidations({ ...query, onSuccess }));
  // The callback hears of the failure too, with null in place of the page.
  expect(onSuccess).toHaveBeenLastCalledWith(null, expect.any(Error));
  expect(logged()).toEqual([expect.stringContaining('Error fetching Tesks for validations. ')]);
});

test('a fetched list leaves items alone whose changes wait', async () => {
  const { teskId } = quickAction(4);
  // The local name now differs from that in the back end, and the job below marks the change as
  // waiting. A list saved without regard to it would bring the old name back.
  app.store.dispatch(quickActions.updateLocal(teskId, { name: 'Unsent' }));
  app.store.dispatch({
    type: 'app/queue/CREATE_TASK',
    payload: { id: teskId, entity: 'quickAction', op: 'update', data: { name: 'Unsent' } },
  });
  await app.run(fetchTesksForValidations({}));
  expect(app.state().data.quickActions[teskId]!.name).toBe('Unsent');
});

test('an answer that comes after the item was deleted brings nothing of it back', async () => {
  const { teskId, ...judged } = quickAction(4);
  // Delays the answer to the highlight until after the deletion.
  app.world.faults.push({ late: 2000 });
  await app.run(setTeskHighlight({ ...judged, teskId, isHighlighted: true }));
  await app.run(quickActions.deleteSingle(teskId), 5000);
  const { quickActions: items, streamItems } = app.state().data;
  // Neither item nor card returns, and nobody is alerted about something they have deleted.
  expect([items[teskId], streamItems[teskId], alerts()]).toEqual([undefined, undefined, []]);
});
