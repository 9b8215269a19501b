import assert from 'node:assert/strict';
import { request } from 'node:http';

import { flow, openApp, reload, see, theBackend, thePage } from '../support/flow';

interface Door {
  tovima: {
    store: {
      dispatch(action: object): void;
      getState(): { session: { current: string }; network: { status: string } };
    };
  };
}

const dispatch = (action: object) =>
  thePage().evaluate((sent) => (globalThis as unknown as Door).tovima.store.dispatch(sent), action);

const stateIs = (status: string) =>
  thePage().waitForFunction(
    (wanted) => (globalThis as unknown as Door).tovima?.store.getState().network.status === wanted,
    status,
  );

const names = async (token: string): Promise<string[]> => {
  const url = `${theBackend().apiURL}/stream/5eed02000000000000000001/tesks/?limit=50`;
  const text = await new Promise<string>((resolve, reject) => {
    request(url, { headers: { Authorization: token } }, (reply) => {
      let body = '';
      reply.on('data', (part) => (body += part)).on('end', () => resolve(body));
    })
      .on('error', reject)
      .end();
  });
  return (JSON.parse(text) as { results: { name: string }[] }).results.map((item) => item.name);
};

flow('what is created offline survives a reload and reaches the back end', async () => {
  await openApp();
  const payload = { email: 'anna@example.com', password: theBackend().password };
  await dispatch({ type: 'app/session/LOGIN_WITH_EMAIL', payload });
  await see('Home');
  await theBackend().control({ online: false });
  await stateIs('offline');
  const made = (name: string) => ({ payload: { name, images: [], challenge: null } });
  await dispatch({ type: 'app/data/quickActions/CREATE', ...made('Oil below press 4') });
  await dispatch({ type: 'app/data/tesks/CREATE', ...made('A tray below each press') });
  await thePage().waitForTimeout(3000); // the state is saved after two quiet seconds
  await reload();
  await see('Home');
  const token = await thePage().evaluate(
    () => (globalThis as unknown as Door).tovima.store.getState().session.current,
  );
  await theBackend().control({ online: true });

  const wanted = ['Oil below press 4', 'A tray below each press'];
  for (let tries = 0; tries < 60; tries++) {
    const held = await names(token);
    if (wanted.every((name) => held.includes(name))) {
      assert.equal(held.filter((name) => wanted.includes(name)).length, wanted.length);
      return;
    }
    await thePage().waitForTimeout(500);
  }
  assert.fail('The back end never got what was created offline.');
});
