import { flow, openApp, press, see, thePage } from '../support/flow';

const titles = ['Welcome to Mendu', 'Tap the Potential', 'Easy Daily actions'];

flow('each page of the welcome shows its own slide', async () => {
  await openApp();
  for (const [page, title] of titles.entries()) {
    await scrollTo(page);
    for (const other of titles) await waitForOpacity(other, other === title ? 1 : 0);
    await see(title);
  }
  await press('welcome-button-login');
  await see('Email / Username');
});

const scrollTo = (page: number) =>
  thePage()
    .getByTestId('welcome-carousel')
    .evaluate((carousel, pages) => {
      carousel.scrollLeft = pages * carousel.clientWidth;
    }, page);

/** Waits until the text, faded together with all that holds it, shows this much. */
async function waitForOpacity(text: string, opacity: number) {
  const leaf = await thePage().getByText(text, { exact: true }).elementHandle();
  await thePage().waitForFunction(
    (wanted) => {
      let shown = 1;
      for (let node = wanted.leaf as Element | null; node; node = node.parentElement) {
        shown *= Number(getComputedStyle(node).opacity);
      }
      return Math.abs(shown - wanted.opacity) < 0.01;
    },
    { leaf, opacity },
  );
}
