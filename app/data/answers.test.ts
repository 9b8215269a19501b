import { dataReducer } from 'app/data';

import { save as saveAccounts, saveSingle as saveAccount } from './accounts/actions';
import { entity as account } from './accounts/entity';
import { copyOf, listOf, oneOf, pageOf } from './answers';
import { saveSingle as saveChallenge } from './challenges/actions';
import { entity as challenge } from './challenges/entity';
import { saveSingle as saveItem } from './quickActions/actions';
import { entity as quickAction } from './quickActions/entity';
import { saveList as saveRounds } from './routines/actions';
import { entity as routine } from './routines/entity';
import { entity as streamItem } from './streamItems/entity';
import { saveSingle as saveTeam } from './teams/actions';
import { entity as team } from './teams/entity';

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

test('a record that is known by its id bears no other', () => {
  const sheet = { _id: 'c', id: 'c', items: [] };
  expect(oneOf(routine)({ _id: 'r', id: 'r', checklist: sheet }).checklist).toEqual({
    id: 'c',
    items: [],
  });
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

test('a person in a list, or in a short copy, loses nothing that it leaves out; a whole record does', () => {
  const known = { _id: 'a', position: 'Welder', skills: ['Welding'], photo: 'p' };
  const bare = { _id: 'a', displayname: 'Ann' };
  const later = [
    saveAccount({ payload: oneOf(account)(known) }),
    saveAccounts({ results: listOf(account)([bare]) }),
    saveAccount({ payload: copyOf(account)(bare) }),
  ].reduce(dataReducer, undefined)!;
  expect(later.accounts.a).toMatchObject({ ...known, ...bare });
  const whole = dataReducer(later, saveAccount({ payload: oneOf(account)(bare) }));
  expect(whole.accounts.a).toMatchObject({ ...bare, position: '', skills: [], photo: null });
});

test('a copy inside another record takes nothing away, the next whole one does', () => {
  const whole = { _id: 'c', name: 'Oil', description: 'Less of it', photo: { localPath: '/c' } };
  const crew = { id: 't', name: 'Paint shop', site: 's', members: ['me'] };
  const wholes = (one: object, other: object) => [
    saveChallenge(oneOf(challenge)(one)),
    saveTeam(oneOf(team)(other)),
  ];
  const [grease, paint] = [
    { _id: 'c', name: 'Grease' },
    { id: 't', name: 'Paint' },
  ];
  const parts = [
    saveItem(oneOf(quickAction)({ id: 'a', challenge: grease })),
    saveRounds([oneOf(routine)({ id: 'r', selectedTeam: paint })]),
  ];
  const before = [...wholes(whole, crew), ...parts].reduce(dataReducer, undefined)!;
  expect(before.challenges.c).toMatchObject({ ...whole, name: 'Grease' });
  expect(before.teams.t).toMatchObject({ ...crew, name: 'Paint' });
  const after = wholes(grease, paint).reduce(dataReducer, before);
  expect(after.challenges.c).toMatchObject({ description: '', photo: null });
  expect(after.teams.t).toMatchObject({ site: null, members: [] });
});

test.each([
  ['a record', oneOf(account), [{}, [], null, 'OK', { name: 'no id' }]],
  ['a list', listOf(account), [{}, null, 'OK', { results: [] }]],
  ['a page', pageOf(account), [{}, [], null, 'OK', { results: {} }]],
])('what is not %s where one is due counts as no answer', (_, answer, bodies) => {
  for (const body of bodies) expect(() => answer(body)).toThrow('no proper answer');
});
