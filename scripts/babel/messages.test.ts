import { transformSync } from '@babel/core';

import plugin from './messages';

const build = (code: string) => () =>
  transformSync(code, { plugins: [plugin], configFile: false, babelrc: false, filename: 'a.js' });

it('"E-Mail" stays on one line', () => {
  const { code } = build("messageCatalog({ a: 'Per E-Mail an Halb-Profis' })")()!;
  expect(code).toContain('Per E\\u2011Mail an Halb-Profis');
});

it.each([
  ["messageScope('a', { b: 'Hello {name' })", "can't be read"],
  ["messageScope('a', { b: greeting })", 'must be written out'],
  ['messageCatalog({ ...others })', 'must be written out'],
  ['messageCatalog(texts)', 'must be written out'],
])('%s breaks the build, not the screen', (code, reason) => {
  expect(build(code)).toThrow(reason);
});
