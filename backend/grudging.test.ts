import { seedId } from './seed/ids';
import { testServer } from './testClient';

const { control, signIn } = testServer();

test('on demand it says no more than it has to', async () => {
  const anna = await signIn('anna');
  await control({ grudging: true });
  const path = `{o}/quick-actions/${seedId('quickAction', 1)}`;
  for (const first of [path, '/me']) expect((await anna('GET', first)).status).toBeGreaterThan(499);
  const gaps = new Set<unknown>();
  for (let i = 0; i < 4; i++) {
    const { body } = await anna('GET', path);
    expect(body).toMatchObject({ name: expect.any(String), totalLikes: 0, _id: body.id });
    expect(body.team.owner.id).toBeUndefined();
    gaps.add(body.notes);
    expect(body.team.owner.tocsHasAccepted).toBe(false);
    expect((await anna('GET', '/me')).body.tocsHasAccepted).toBe(true);
  }
  expect(gaps).toEqual(new Set([null, undefined]));
  const { _id } = (await anna('GET', '/me')).body;
  const profile = `{o}/computed/profile/?accountId=${_id}`;
  await anna('GET', profile);
  expect((await anna('GET', profile)).body.account).toEqual({ _id });
  await anna('GET', '{o}/routines?filters[_id]=none&skip=1');
  expect((await anna('GET', '{o}/routines?filters[_id]=none&skip=1')).body.results).toEqual([]);

  // Whatever a change of a round leaves out is gone.
  const round = `{o}/routines/${seedId('routine', 1)}`;
  expect((await anna('PATCH', round, { name: 'Walk' })).body).toMatchObject({ name: 'Walk' });

  await control({ reset: true });
  const again = await signIn('anna');
  expect((await again('GET', path)).body.notes).toBe('');
});
