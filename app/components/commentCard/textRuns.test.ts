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

const DOCUMENT =
  'https://firm.sharepoint.com/:w:/r/sites/QM/Plan%20(2).docx?d=w5eed&csf=1&web=1&nav=[a,b]';
const CHAT = 'https://teams.microsoft.com/l/message/19:5eed@thread.v2/17?context={';

it.each([
  [`${DOCUMENT}, (${DOCUMENT}). „${DOCUMENT}“ '${DOCUMENT}'!`, Array(4).fill(DOCUMENT)],
  [`${DOCUMENT}を見て。[x](${DOCUMENT})${DOCUMENT}를`, Array(3).fill(DOCUMENT)],
  [CHAT, [CHAT.slice(0, -1)]],
  [
    'https://a.com/b;https://a.com/?c=https://d.com',
    ['https://a.com/b', 'https://a.com/?c=https://d.com'],
  ],
  ['https://example.com/a(see below) https://...', ['https://example.com/a']],
  [
    'http://intranet/Pläne, https://example.com’da',
    ['http://intranet/Pläne', 'https://example.com'],
  ],
  ['詳細はmüller.de/aを', ['http://müller.de/a']],
  ['-www.firm.com', ['http://www.firm.com']],
  ['12.03.2026 2.50 3.May 10.30Uhr e.g. plan.docx Halter.dwg IMG_0042.MOV', []],
  ['anna@my-firm.com anna.albers@firm.com an.na-a@firm.com', []],
  ['\\\\server\\a.docx \\\\server.firm.com\\a C:\\a.com /home/a.com FIRM.COM\\anna', []],
])('finds the addresses in %s', (text, addresses) => {
  expect(textRuns(text).flatMap(({ url }) => url ?? [])).toEqual(addresses);
});

it.each(['a', 'a.', 'aa.bb-', 'https://a', 'https://a/(', 'https://a/,', '@5eed'])(
  'is not held up by a million pasted characters of %j',
  (piece) => {
    const data = piece.repeat(1_000_000 / piece.length);
    const text = textRuns(data).map((run) => run.text);
    expect(text.join('') === data).toBe(true);
  },
);
