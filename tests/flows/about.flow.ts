import { flow, press, putPhoneAway, see, signIn, takePhone, type } from '../support/flow';
import { untilHeld } from '../support/held';

const NEWS = 'Carla Conti made you the coach of “Team corner beside the line”';

async function openMenu() {
  await press('Notifications');
  await press(NEWS);
  await see('What’s the problem?');
  await press('item-header__menu');
}

flow('whatever stands about an idea is changed, and another phone knows it', async () => {
  await signIn();
  await openMenu();
  await press('About');
  await press('Zero accidents');
  await press('One way of working');
  await press('Save');

  await press('Location');
  await press('Country');
  await press('Ukraine');
  await press('Site');
  await press('Lviv');
  await press('Save');
  await press('Tags');
  await press('Area');
  await press('Assembly Lviv');
  await press('Apply');
  await press('Save');

  await press('Clear due date');
  await press('Due date');
  await press('Done');
  await press('Priority');
  await press('Low');
  await press('Save');
  await press('Tesk name');
  await type('Tesk name', 'Corner for the morning talk');
  await press('Save');
  await see('Corner for the morning talk', 'One way of working');
  await untilHeld(['Corner for the morning talk']);

  await putPhoneAway();
  await takePhone();
  await signIn();
  await openMenu();
  await press('About');
  await see('Corner for the morning talk', 'Lviv', 'Assembly Lviv', '11:00 PM');
  await see('One way of working', 'Low');
});

flow('an idea is shared with three colleagues, who find it', async () => {
  await signIn();
  await openMenu();
  await press('Share');
  await type('Start typing name or email', 'hugo@');
  await press('Hugo Hansen');
  await press('Carla Conti');
  await press('Gina Grant');
  await type('Add comment', 'Have a look');
  await press('Send');
  await see('What’s the problem?');

  const news = 'Anna Albers shared “Team corner beside the line” with you: Have a look';
  for (const name of ['hugo', 'carla', 'gina']) {
    await putPhoneAway();
    await takePhone();
    await signIn(`${name}@example.com`);
    await press('Notifications');
    await see(news);
  }
  await press(news);
  await see('What’s the problem?');
});
