import { dataReducer } from 'app/data';

import { saveSingle as saveAccount } from './accounts/actions';
import { entity as account } from './accounts/entity';
import { listOf, oneOf, pageOf } from './answers';
import { entity as challenge } from './challenges/entity';
import { entity as quickAction } from './quickActions/entity';
import { entity as routine } from './routines/entity';
import { entity as streamItem } from './streamItems/entity';

test('what the back end leaves out or has nothing to say of is there as an empty text or list', () => {
  const bare = { id: 'a', name: null, afterPhase: null, beforePhase: { situation: 'Oil' } };
  const whole = {
    name: '',
    afterPhase: { solution: '', media: [] },
    beforePhase: { situation: 'Oil', media: [] },
    team: { collaborators: [] },
  };
  expect(oneOf(quickAction)(bare)).toMatchObject(whole);
  expect(
    pageOf(streamItem)({ results: [{ id: 'a', type: 'quickAction', metadata: bare }] }),
  ).toMatchObject({ results: [{ collaborators: [], metadata: whole }] });
  expect(oneOf(routine)({ id: 'r', findings: [{ id: 'f' }] })).toMatchObject({
    media: [],
    findings: [{ situation: '', assignees: [], media: [] }],
  });
});

test('a challenge that names no business units at all is not taken for one without any', () => {
  expect(oneOf(challenge)({ id: 'c' }).businessUnits).toBeUndefined();
});

test('lists have no gaps, and each record once', () => {
  const [ann, ben] = [{ _id: 'ann' }, { _id: 'ben' }];
  expect(listOf(account)([null, ann, ben, ann])).toMatchObject([ann, ben]);
  const item = oneOf(quickAction)({ id: 'a', team: { collaborators: [null, 'ann', ben, 'ann'] } });
  expect(item.team.collaborators).toEqual(['ann', ben]);
});

test('a record without a gap stays the same object', () => {
  const whole = oneOf(quickAction)({ id: 'a' });
  expect(oneOf(quickAction)(whole)).toBe(whole);
});

test('copies of people that others bring along take nothing away from what is known of them', () => {
  const owner = { _id: 'me', displayname: 'Ann' };
  const item = oneOf(quickAction)({ id: 'a', team: { owner } });
  expect(item.team.owner).toBe(owner);

  const known = dataReducer(undefined, saveAccount({ payload: { ...owner, skills: ['welding'] } }));
  const next = dataReducer(known, saveAccount({ payload: { _id: 'me', familyname: 'Lee' } }));
  expect(next.accounts.me).toMatchObject({ ...owner, skills: ['welding'], familyname: 'Lee' });
  expect(next.accounts.me!.teams).toEqual([]);
});

test.each([
  ['a record', oneOf(account), [{}, [], null, 'OK', { name: 'no id' }]],
  ['a list', listOf(account), [{}, null, 'OK', { results: [] }]],
  ['a page', pageOf(account), [{}, [], null, 'OK', { results: {} }]],
])('what is not %s where one is due counts as no answer', (_, answer, bodies) => {
  for (const body of bodies) expect(() => answer(body)).toThrow('no proper answer');
});
