import { textRuns } from './textRuns';

const anna = '5eed01000000000000000001';
const bernd = '5EED01000000000000000002';

it.each([
  ['plain & simple: <b>no</b>', [{ text: 'plain & simple: <b>no</b>' }]],
  [
    'see www.example.com/a-b?c=d&e, or HTTPS://example.com!',
    [
      { text: 'see ' },
      { text: 'www.example.com/a-b?c=d&e', url: 'http://www.example.com/a-b?c=d&e' },
      { text: ', or ' },
      { text: 'HTTPS://example.com', url: 'HTTPS://example.com' },
      { text: '!' },
    ],
  ],
  ['ftp://example.com/a', [{ text: 'ftp://example.com/a', url: 'ftp://example.com/a' }]],
  [
    'javascript:alert(document.cookie)',
    [
      { text: 'javascript:alert(' },
      { text: 'document.cookie', url: 'http://document.cookie' },
      { text: ')' },
    ],
  ],
  [
    `@${anna}, @ ${bernd}@${anna} a@b`,
    [
      { text: `@${anna}`, mentioned: anna },
      { text: ', ' },
      { text: `@ ${bernd}`, mentioned: bernd },
      { text: `@${anna}`, mentioned: anna },
      { text: ' a@b' },
    ],
  ],
  [`@${anna}.Come!`, [{ text: `@${anna}`, mentioned: anna }, { text: '.Come!' }]],
  ['', []],
])('%s', (text, runs) => expect(textRuns(text)).toEqual(runs));

it('is not held up by pasted data', () => {
  const data = 'a'.repeat(1_000_000);
  expect(textRuns(`${data} a.b`)).toEqual([
    { text: data },
    { text: ' ' },
    { text: 'a.b', url: 'http://a.b' },
  ]);
});
