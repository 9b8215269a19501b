import assert from 'node:assert/strict';

import { ALDER, seedId } from '../../backend/seed/ids';
import {
  dontSee,
  flow,
  press,
  putPhoneAway,
  see,
  signIn,
  takePhone,
  theBackend,
  thePage,
} from '../support/flow';

const goBack = () => thePage().evaluate(() => history.back());
const field = () => thePage().getByRole('textbox').last();

/** A comment is faded until the back end has it. */
const untilNothingIsFaded = () =>
  thePage().locator('[aria-busy="true"]').waitFor({ state: 'detached' });

/** Follows the news about the comment of somebody else. */
async function openNews(reader: string, writer: string) {
  await signIn(`${reader}@example.com`);
  await thePage().getByTestId('notifications-unread').waitFor();
  await press('Notifications');
  await press(`${writer} commented on “Team corner beside the line”`);
}

flow('two people talk on an idea: whoever is mentioned finds it and answers', async () => {
  await openNews('anna', 'Bernd Becker');
  await press(field());
  await field().pressSequentially('Who has a drill? @gi');
  await press('Gina Grant');
  await field().pressSequentially('maybe?');
  assert.equal(await field().inputValue(), 'Who has a drill? @Gina Grant maybe?');
  await press('Send');
  await see('Who has a drill? Gina Grant maybe?');
  assert.equal(await field().inputValue(), '');
  await untilNothingIsFaded();

  await putPhoneAway();
  await takePhone();
  await openNews('gina', 'Anna Albers');
  await see('Who has a drill? Gina Grant maybe?');
  await press(thePage().getByText('Reply').last());
  await field().pressSequentially('I do.');
  await press('Send');
  await see('Anna Albers I do.');

  // Below the comments lies the item, and below that the news, which are read by now.
  await goBack();
  await goBack();
  await see('Refresh');
  assert.equal(await thePage().getByTestId('notifications-unread').count(), 0);
});

flow('a comment is translated and reads as before again; one of my own is deleted', async () => {
  await openNews('anna', 'Bernd Becker');
  // The comment that the news was about shows first, not the end of the thread.
  const told = thePage().getByText('Beside the gate.');
  await told.waitFor();
  assert.ok((await told.boundingBox())!.y > 0);
  await press('Translate comment');
  await see('[en] Die Tafel kommt nächste Woche.');
  await press('See Original (German)');
  await dontSee('[en] Die Tafel kommt nächste Woche.');

  await press(thePage().getByLabel('Options').last());
  await press('Delete');
  await press('Delete');
  await dontSee('Still open:');
});

flow('a comment that does not get through comes back to its writer', async () => {
  await openNews('anna', 'Bernd Becker');
  const path = `/organizations/${ALDER}/tesks/${seedId('idea', 14)}/comments/`;
  await theBackend().control({ fail: { method: 'POST', path } });
  await field().fill('Not lost');
  await press('Send');
  await press('OK');
  assert.equal(await field().inputValue(), 'Not lost');

  // As high as the page is above a keyboard.
  await thePage().setViewportSize({ width: 390, height: 480 });
  await press('Send');
  await see('Not lost');
  assert.equal(await field().inputValue(), '');
  await untilNothingIsFaded();

  // Whoever reads further up meanwhile is left in peace.
  await theBackend().control({ delay: 1000 });
  await field().fill('Slow');
  await press('Send');
  await thePage().locator('[aria-busy="true"]').waitFor();
  const first = thePage().getByText('We had a corner like this before the move.');
  await first.scrollIntoViewIfNeeded();
  await untilNothingIsFaded();
  const { y } = (await first.boundingBox())!;
  assert.ok(y > 0, `scrolled away to ${y}`);
});
