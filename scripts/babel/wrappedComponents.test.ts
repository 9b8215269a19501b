/*
 * Runs the plugin over short sources and compares the generated code as text. A named function
 * passed to `withIdea` at the top level becomes a declaration of its own with `Itself` added to
 * its name.
 */
import { transformSync } from '@babel/core';

import plugin from './wrappedComponents';

it('takes components out of the calls that wrap them, and nothing else', () => {
  const code = `
    export const Stage = withIdea(function Stage({ idea }) { return idea; });
    const later = debounce(function later() {});
    const other = () => withIdea(function Inner() {});
    const Tree = withIdea(function Branch() { return [Branch, Tree]; });`;
  // The project's own Babel settings stay out, and `compact` drops the spaces, so the result can
  // be compared exactly.
  const options = { configFile: false, babelrc: false, filename: 'a.js', compact: true } as const;
  expect(transformSync(code, { ...options, plugins: [plugin] })!.code).toBe(
    'function StageItself({idea}){return idea;}' +
      'export const Stage=withIdea(StageItself);' +
      'const later=debounce(function later(){});' +
      'const other=()=>withIdea(function Inner(){});' +
      'function BranchItself(){return[BranchItself,Tree];}' +
      'const Tree=withIdea(BranchItself);',
  );
  // The path alone makes the difference here: code under `node_modules` stays as it is.
  const library = { ...options, filename: 'node_modules/a.js', plugins: [plugin] };
  expect(transformSync('a(function B(){});', library)!.code).toBe('a(function B(){});');
});
