/*
 * Checks how texts get from the store to the translation service and back, and how the situation
 * types and the similar ideas behave when answers are late, lost or failed. A test typically
 * fetches an item, empties the log of requests with `app.sent()`, starts the work with `app.run`
 * and then moves the clock with `app.world.pass`. Faults are taken by the requests in their order,
 * so a test decides which text or search suffers.
 */
import { saveSingle as saveAccount } from 'app/data/accounts/actions';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionKind } from 'app/data/teskKinds';
import * as ideas from 'app/data/tesks/actions';
import { fetchSituationTypes, setActiveQuickAction } from 'app/state/appState/actions';
import { FETCH_SITUATION_TYPES_REMOTE } from 'app/state/appState/constants';
import { networkStatusChange } from 'app/state/network/actions';
import type { AppAction } from 'app/state/store';

import { seedId } from '../../backend/seed/ids';
import { alerts, logged, startSignedIn } from '../../tests/support/app';
import type { Fault } from '../../tests/support/world';
import { stopTranslating } from './translations';

jest.mock('app/platform/alert');
jest.mock('app/platform/files', () => jest.requireActual('../../tests/support/memoryFiles'));

let app: Awaited<ReturnType<typeof startSignedIn>>;
beforeEach(async () => (app = await startSignedIn()));

const id = seedId('quickAction', 4);
const stored = () => app.state().data.quickActions[id]!;
/**
 * Empties the log as it reads it. Requests without a body would make it throw, which is why the
 * fetches are cleared away first.
 */
const texts = () =>
  app.sent().map(({ body }) => (body as { textToTranslate: string }).textToTranslate);

test('the texts of a quick action are translated, the rest of it stays', async () => {
  await app.run(quickActions.fetchSingle(id));
  app.sent();
  const own = stored();
  const { solution } = own.afterPhase;
  const { situation } = own.beforePhase;
  // One fault for each of the first three texts: the name comes 1000 late, the solution fails, and
  // the situation gets an answer without a translation. The fourth, the estimation, is answered
  // normally.
  app.world.faults.push({ late: 1000 }, { status: 500 }, { status: 200, body: {} });
  await app.run(quickActions.translateQuickAction(id));
  // The like comes while the name is still on its way, to show that the late translation doesn't
  // bring back an older copy of the item.
  app.store.dispatch(quickActions.likeLocal(id));
  await app.world.pass(1000);

  expect(texts()).toEqual([own.name, solution, situation, own.reviewPhase.estimationExplanation]);
  // Two texts of four are enough for the item to count as translated; the other two keep their
  // original words.
  expect(stored()).toMatchObject({
    isTranslated: true,
    likedByMe: true,
    name: `[en] ${own.name}`,
    afterPhase: { ...own.afterPhase, solution },
    beforePhase: { ...own.beforePhase, situation },
    reviewPhase: { estimationExplanation: `[en] ${own.reviewPhase.estimationExplanation}` },
  });

  await app.run(quickActions.fetchSingle(id));
  expect(stored()).toEqual(own);
});

test('the stages of an idea are translated, empty texts are not sent', async () => {
  const idea = seedId('idea', 3);
  await app.run(ideas.fetchSingle(idea));
  app.sent();
  const read = () => app.state().data.tesks[idea]!;
  const { name, cycle } = read();
  await app.run(ideas.translateImprovementIdea(idea));
  expect(texts()).toEqual([
    name,
    cycle.relateProblem,
    cycle.relateIdea,
    cycle.relateResult,
    cycle.experimentDone,
  ]);
  expect(read()).toMatchObject({
    isTranslated: true,
    cycle: { relateIdea: `[en] ${cycle.relateIdea}`, relatePhotos: cycle.relatePhotos },
  });
});

test("texts are translated into the organisation's language for who has none", async () => {
  await app.run(quickActions.fetchSingle(id));
  const { name } = stored();
  app.store.dispatch(saveAccount({ payload: { _id: seedId('account', 1), language: undefined } }));
  await app.run(quickActions.translateQuickAction(id));
  expect(stored().name).toBe(`[en] ${name}`);
});

const FAILED = 'Error: There was an error translating the text, please try again.';

describe('an item of which nothing was translated stays as it is, and can be edited', () => {
  // Undefined if there is no such request in the state, so the check for false below also proves
  // that a translation had been asked for.
  const isTranslating = () =>
    app.state().network.requests[quickActionKind.translateRequestId]?.isPending;

  // The columns are the name, the fault, the time to wait, an act that may return an action to
  // dispatch, and the alerts expected. An undefined fault makes the service echo the text, which
  // counts as no translation.
  test.each<[string, Fault | undefined, number, () => unknown, string[]]>([
    ['the service is silent', 'silence', 20_000, () => {}, [FAILED]],
    ['the service knows no better words', undefined, 0, () => {}, [FAILED]],
    ['the connection goes', 'silence', 0, () => networkStatusChange(false), [FAILED]],
    ['nobody waits any more', { late: 1000 }, 0, stopTranslating, []],
  ])('%s', async (_, fault, time, act, told) => {
    await app.run(quickActions.fetchSingle(id));
    const own = stored();
    app.sent();
    app.world.rule = ({ body }) =>
      fault ?? { status: 200, body: { translatedText: Object(body).textToTranslate } };
    await app.run(quickActions.translateQuickAction(id));
    expect(texts()).toHaveLength(4);
    expect(isTranslating()).toBe(fault !== undefined);
    await app.world.pass(time);
    const action = act();
    if (action) app.store.dispatch(action as AppAction);
    expect(isTranslating()).toBe(false);
    // Long enough for the answers delayed by 1000 to arrive after the stop, when they must change
    // nothing.
    await app.world.pass(2000);
    expect(stored()).toBe(own);
    expect(alerts()).toEqual(told);
  });
});

test("the situation types are those of the active quick action's site", async () => {
  const types = () => app.state().appState.quickAction.situationTypes;
  await app.run(quickActions.fetchSingle(id));
  app.sent();
  app.store.dispatch(setActiveQuickAction(id));
  await app.run(fetchSituationTypes());
  expect(app.sent()).toEqual([
    { request: `GET {o}/sites/${seedId('site', 1)}/situation-types/list` },
  ]);
  const offered = types();
  expect(offered).not.toEqual([]);
  app.world.faults.push({ status: 500 });
  await app.run(fetchSituationTypes());
  expect(types()).toBe(offered);
});

test.each<[string, Fault]>([
  ['late', { late: 1000 }],
  ['lost', 'lostAnswer'],
])("a %s answer for another site doesn't touch the situation types shown", async (_, fault) => {
  const types = () => app.state().appState.quickAction.situationTypes;
  await app.run(quickActions.fetchSingle(id));
  app.store.dispatch(setActiveQuickAction(id));
  await app.run(fetchSituationTypes());
  const own = types();

  // The list is emptied for the first request and restored for the second, so an empty list in the
  // state would betray the older answer.
  app.world.db.sites.get(seedId('site', 1)).situationTypes = [];
  app.world.faults.push(fault);
  await app.run(fetchSituationTypes());
  app.world.db.sites.get(seedId('site', 1)).situationTypes = own;
  await app.run(fetchSituationTypes());
  expect(types()).toEqual(own);
  await app.world.pass(30_000);
  expect(types()).toEqual(own);
  // The older request must not leave its mark here either, neither as pending nor as an error.
  const { [FETCH_SITUATION_TYPES_REMOTE]: request } = app.state().network.requests;
  expect(request).toMatchObject({ isPending: false, error: null });
});

test('only the newest search for similar ideas is shown', async () => {
  const { similarImprovementIdeas: similar } = {
    similarImprovementIdeas: () => app.state().appState.similarImprovementIdeas,
  };
  const names = () => similar().map((idea) => idea.name);
  const known = app.world.db.ideas.get(seedId('idea', 17)).name;
  app.world.faults.push({ late: 1000 });
  await app.run(ideas.fetchSimilarImprovementIdeas(app.world.db.ideas.get(seedId('idea', 1)).name));
  await app.run(ideas.fetchSimilarImprovementIdeas(known));
  const found = names();
  expect(found).toContain(known);
  // The second request, that of the newer search; the same words fill each of the seven fields.
  expect(app.sent()[1]).toEqual({
    request: 'POST {o}/ml/search-implement-tesk',
    body: {
      tesk: {
        name: known,
        relateProblem: known,
        relateIdea: known,
        relateResult: known,
        experimentDone: known,
        expandSustain: known,
        reviewComments: known,
      },
    },
  });
  // Now the answer to the first search arrives, too late to replace the list.
  await app.world.pass(1000);
  expect(names()).toEqual(found);
  for (const { _id } of similar()) expect(app.state().data.tesks[_id]).toBeDefined();

  app.world.faults.push({ status: 500 });
  await app.run(ideas.fetchSimilarImprovementIdeas('anything'));
  expect(names()).toEqual(found);
  // A failed search is only logged; the list from before stays.
  expect(logged()).toEqual([expect.stringContaining('Error fetching similar tesks. Details: ')]);
});
