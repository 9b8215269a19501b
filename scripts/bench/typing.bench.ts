/*
 * Types the same sentence at the end of a long text in the app and in a bare page with a long
 * list, and compares the longest frames. The app gets its items first and is led to the text field
 * of a new quick action.
 */
import { bench, ratio } from './bench';
import { longestFrame, PLAIN_LIST } from './scroll';
import { fillStore, untilSaved, withPhones } from './slowPhone';

const ITEMS = 5000;
const SENTENCE = 'The seal leaks again, and oil runs below the press. ';

// A plain page draws a frame every 16.7 ms, so 3 stands for 50 ms.
bench(
  `typing: longest frame at the end of a long text, with ${ITEMS} saved items, to that of a plain page`,
  3.1,
  () =>
    withPhones(async (newPhone) => {
      const app = await newPhone();
      await fillStore(app, ITEMS);
      // Otherwise the first big save could fall into the typing.
      await untilSaved(app);
      await app.getByRole('tab', { name: 'Create' }).click();
      await app.getByTestId('createTeskMenu-button-quickAction').click();
      await app.getByTestId('textInput').fill('Oil below press 4');
      await app.getByTestId('header__right').click();
      await app.getByText("What's the problem?").click();
      const plain = await app.context().newPage();
      await plain.goto(PLAIN_LIST);

      const [text, field] = [app.getByRole('textbox'), plain.getByRole('searchbox')];
      // 40 sentences of 52 characters make 2080 before the first key; each round adds 52 more.
      await text.fill(SENTENCE.repeat(40));
      await field.fill(SENTENCE.repeat(40));
      return ratio(
        async () => {
          // Both pages share one browser, and a page in the background may draw no frames to
          // measure.
          await app.bringToFront();
          // At 80 ms a key a round takes over 4 seconds, with several frames between keys.
          return longestFrame(app, () => text.pressSequentially(SENTENCE, { delay: 80 }));
        },
        async () => {
          await plain.bringToFront();
          return longestFrame(plain, () => field.pressSequentially(SENTENCE, { delay: 80 }));
        },
        5,
      );
    }),
);
