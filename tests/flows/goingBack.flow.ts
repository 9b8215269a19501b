import { dontSee, flow, openApp, press, see, signIn, thePage } from '../support/flow';

// Later, since the page that is asked may go with it.
const goBack = () => thePage().evaluate(() => void setTimeout(() => history.back()));

flow("the browser's back button goes back in the app, and leaves it at its start", async () => {
  await thePage().goto('about:blank');
  await signIn();
  await press('Explorer');
  await press('Menu');
  await press('Help');
  await see('Help Center');
  await goBack();
  await see('Explorer');
  await press('Menu');
  await see('Log out');
  await goBack();
  await dontSee('Log out');
  await see('Explorer');
  await goBack();
  await see('Home');
  await goBack();
  await thePage().waitForURL('about:blank');
});

flow('two quick taps on a back arrow close one screen', async () => {
  await openApp();
  await press('Login');
  await see('Email / Username');
  await press('login-input-email');
  await thePage().keyboard.type('anna@example.com');
  await press('Continue');
  await see('Forgot your password?');
  const { x, y } = (await thePage().getByTestId('password-button-back').boundingBox())!;
  await thePage().touchscreen.tap(x + 12, y + 12);
  await thePage().waitForTimeout(60);
  await thePage().touchscreen.tap(x + 12, y + 12);
  await thePage().waitForTimeout(400);
  await see('Email / Username');
});
