import { applyTextChange, findTextChange, joinTextChanges } from './textChanges';

const [OIL, RAG, SEAL, BERND] = ['Oil leaks', 'Rag needed', 'Seal ordered', 'Ask Bernd'];

/** Lays edits, each from what was seen to what was left, over the text of the back end. */
const apply = (text: string[], ...edits: [seen: string[], left: string[]][]) =>
  applyTextChange(
    text.join('\n'),
    edits
      .map(([seen, left]) => findTextChange(seen.join('\n'), left.join('\n')))
      .reduce(joinTextChanges),
  ).split('\n');

test.each<[string, string[], [string[], string[]][], string[]]>([
  ['both add a line', [OIL, RAG], [[[OIL], [OIL, SEAL]]], [OIL, RAG, SEAL]],
  ['both write the first', [RAG], [[[], [SEAL]]], [RAG, SEAL]],
  ['both change one line', ['Oil drips', RAG], [[[OIL, RAG], ['Oil!', RAG]]], ['Oil drips', 'Oil!', RAG]], // prettier-ignore
  ['one changes a line, the other adds one below', [OIL, RAG], [[[OIL], ['Oil!']]], ['Oil!', RAG]],
  ['one changes a line, the other adds one above', [RAG, OIL], [[[OIL], ['Oil!']]], [RAG, 'Oil!']],
  ['one takes away what the other changes', ['Oil!', RAG], [[[OIL, RAG], [RAG]]], ['Oil!', RAG]],
  [
    'each takes a line away',
    [OIL, SEAL],
    [
      [
        [OIL, RAG, SEAL],
        [RAG, SEAL],
      ],
    ],
    [SEAL],
  ],
  ['one takes all away', [OIL, RAG], [[[OIL], []]], [RAG]],
  [
    'paragraphs stay whole',
    [OIL, '', RAG, '', 'ok'],
    [[[OIL], [OIL, '', SEAL, '', 'ok']]],
    [OIL, '', RAG, '', 'ok', '', SEAL, '', 'ok'],
  ],
])('%s', (_, text, edits, expected) => {
  expect(apply(text, ...edits)).toEqual(expected);
});

test('what has arrived although the answer was lost is there once', () => {
  const edits: [string[], string[]][] = [
    [[OIL], [OIL, 'Ask Bern']],
    [
      [OIL, 'Ask Bern'],
      [OIL, BERND],
    ],
    [
      [OIL, BERND],
      [OIL, BERND, SEAL],
    ],
  ];
  const arrived = [[OIL], ...edits.map(([, left]) => left)];
  for (const text of arrived) {
    expect(apply(text, ...edits)).toEqual([OIL, BERND, SEAL]);
    expect(apply([...text, RAG], ...edits).filter((line) => line !== RAG)).toEqual([
      OIL,
      BERND,
      SEAL,
    ]);
  }
});
