import assert from 'node:assert/strict';

import { seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  sessionToken,
  signIn,
  takePhone,
  theBackend,
  thePage,
  type,
} from '../support/flow';

async function handOver(email: string) {
  await putPhoneAway();
  await takePhone();
  await signIn(email);
}

flow('a manager asks, colleagues answer, and the question is put better', async () => {
  await signIn('gina@example.com');
  await press('Create');
  await press('Challenge');
  await type('Name*', 'Less noise');
  await type('Description*', 'What is too loud?');
  await press('Finish date*');
  await press('Done');
  await press('Tags');
  await press('Area');
  await press('Paint shop north');
  await press('Apply');
  await press('Apply');
  await see('Paint shop north');
  await press('Create');
  await see('Less noise', 'This challenge has no Tesks');

  await handOver('anna@example.com');
  await press('Less noise');
  await press('Add new Tesk');
  await press('Improvement idea');
  await type('Title of your Improvement Idea', 'Felt under the boxes');
  await press('Create');
  await press('item-header__back');
  await press('Explorer');
  await type('Search', 'Loose handrail');
  await press('Loose handrail at the stairs');
  await press('item-header__menu');
  await press('Add to Challenge');
  await press('Less noise');
  await press('Save');
  await press('item-header__back');
  await press('Home');
  await press('Less noise');
  await see('Felt under the boxes', 'Loose handrail at the stairs');
  await press('Comments');
  await thePage().getByRole('textbox').fill('The compressor!');
  await press('Info');
  await see('Active', 'Paint shop north');
  await press('Comments');
  await press('Send');
  await see('Anna Albers', 'The compressor!');

  await handOver('gina@example.com');
  await press('Less noise');
  await press('challenge-header__menu');
  await press('Edit');
  await type('Name*', 'Half the noise');
  await theBackend().control({ online: false });
  await see('Offline');
  await press('Update');
  await see('Not available');
  await press('OK');
  assert.equal(await thePage().getByLabel('Name*').inputValue(), 'Half the noise');
  await theBackend().control({ online: true });
  await dontSee('Offline');
  await press('Update');
  await see('Half the noise', 'Felt under the boxes');

  // What colleagues have given to it isn't thrown away.
  await press('challenge-header__menu');
  await press('Delete');
  await press('Delete');
  await see("The challenge can't be deleted because it already has Tesks");
});

flow('a challenge that nobody has answered is deleted', async () => {
  await signIn('gina@example.com');
  await press('Explorer');
  await press('Challenges');
  await press('A summer without waste');
  await press('challenge-header__menu');
  await press('Delete');
  await press('Delete');
  await see('Search');
  await dontSee('A summer without waste');
});

flow('whoever has read far down finds the other tabs at their top', async () => {
  await signIn();
  await press('Zero accidents');
  await see('Floor marking for the pallets at gate 2', 'Lamp above the first-aid box');
  await press('Info');
  const { y } = (await thePage().getByText('Active', { exact: true }).last().boundingBox())!;
  assert.ok(y > 0 && y < 200, `It stands at ${y}.`);
});

flow('a challenge with many items can be read to its end', async () => {
  await signIn();
  const token = await sessionToken();
  const path = `/organizations/${seedId('organization', 1)}/tesks`;
  for (let i = 1; i <= 40; i++) {
    const idea = { name: `Idea ${i} of today`, challenge: seedId('challenge', 2) };
    await theBackend().post(path, token, idea);
  }
  await press('Zero accidents');
  await see('Idea 40 of today');
  await thePage().mouse.move(200, 400);
  const last = thePage().getByText('Idea 1 of today', { exact: true });
  for (let i = 0; i < 200 && !(await last.isVisible()); i++) {
    await thePage().mouse.wheel(0, 300);
    await thePage().waitForTimeout(50);
  }
  await see('Idea 1 of today');
});

flow('a challenge that was closed leaves nothing running', async () => {
  await signIn();
  await press('Zero accidents');
  await see('Floor marking for the pallets at gate 2', 'Lamp above the first-aid box');
  await press('challenge-header__back');
  await see('Home');
  // What still runs sets its timer again and again.
  const timers = await thePage().evaluate<number>(`new Promise((tell) => {
    const start = window.setTimeout;
    start(() => {
      let count = 0;
      window.setTimeout = (...timer) => {
        count += 1;
        return start(...timer);
      };
      start(() => tell(count), 1000);
    }, 1000);
  })`);
  assert.ok(timers < 10, `${timers} timers were set within a second.`);
});
