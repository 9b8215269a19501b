import { transformSync } from '@babel/core';

import plugin from './wrappedComponents';

it('takes components out of the calls that wrap them, and nothing else', () => {
  const code = `
    export const Stage = withIdea(function Stage({ idea }) { return idea; });
    const later = debounce(function later() {});
    const other = () => withIdea(function Inner() {});`;
  const options = { configFile: false, babelrc: false, filename: 'a.js', compact: true } as const;
  expect(transformSync(code, { ...options, plugins: [plugin] })!.code).toBe(
    'function StageItself({idea}){return idea;}' +
      'export const Stage=withIdea(StageItself);' +
      'const later=debounce(function later(){});' +
      'const other=()=>withIdea(function Inner(){});',
  );
});
