// The finger of all flows: what it presses must arrive as a user's own press would.
import { flow, press, thePage } from '../support/flow';

/** Slides in, is covered and is disabled at first, as screens are that open. */
const PAGE = `
  <style>
    @keyframes slide { from { transform: translateX(300px) } }
    #form { animation: slide 400ms }
    #cover { position: fixed; inset: 0 }
  </style>
  <div id="form">
    <label><input type="checkbox" />I accept the Terms of Service</label>
    <input aria-label="Title" />
    <button id="save" disabled>Save</button>
  </div>
  <div id="cover"></div>
  <script>
    var heard = [];
    for (const type of ['touchstart', 'click', 'dblclick']) {
      addEventListener(type, ({ detail }) => heard.push([type, detail]), true);
    }
    setTimeout(() => cover.remove(), 700);
    setTimeout(() => (save.disabled = false), 1500);
  </script>`;

flow('a finger touches only what it presses, and each time once', async () => {
  const page = thePage();
  await page.setContent(PAGE);
  for (const name of ['I accept the Terms of Service', 'Title', 'Save', 'Save']) {
    await press(name);
    expect(await page.evaluate('heard.splice(0)')).toEqual([
      ['touchstart', 0],
      ['click', 1],
    ]);
    if (name === 'Title') await page.keyboard.type('Oil');
  }
  expect(await page.getByRole('checkbox').isChecked()).toBe(true);
  expect(await page.getByLabel('Title').inputValue()).toBe('Oil');
});
