/** Reads the app's texts out of its source, where each is written out in the call that declares it. */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import ts from 'typescript';

interface DeclaredText {
  id: string;
  english: string;
  file: string;
}

/** Every text that the code declares. An id that two screens share is there twice. */
export function declaredTexts(): DeclaredText[] {
  const files = readdirSync('app', { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !name.includes('.test.'))
    .map((name) => join('app', name))
    .sort();
  return files.flatMap((file) =>
    callsOf('messageScope', file).flatMap(([scope, texts]) =>
      entriesOf(texts).map(([key, value]) => {
        const { id, text } = Object.fromEntries(entriesOf(value));
        return {
          id: `${textOf(scope)}.${id ? textOf(id) : key}`,
          english: textOf(text ?? value),
          file,
        };
      }),
    ),
  );
}

/** The translations into one language by their ids, as they are written. */
export function translationsInto(language: string): Map<string, string> {
  const [[texts] = []] = callsOf('messageCatalog', `app/translations/${language}.ts`);
  return new Map(entriesOf(texts).map(([id, value]) => [id, textOf(value)]));
}

function callsOf(name: string, file: string): ts.Expression[][] {
  const code = readFileSync(file, 'utf8');
  if (!code.includes(`${name}(`)) return [];
  const calls: ts.Expression[][] = [];
  const visit = (node: ts.Node) => {
    if (ts.isCallExpression(node) && ts.isIdentifier(node.expression)) {
      if (node.expression.text === name) calls.push([...node.arguments]);
    }
    ts.forEachChild(node, visit);
  };
  visit(ts.createSourceFile(file, code, ts.ScriptTarget.Latest));
  return calls;
}

function entriesOf(texts: ts.Expression | undefined): [string, ts.Expression][] {
  if (!texts || !ts.isObjectLiteralExpression(texts)) return [];
  return texts.properties
    .filter(ts.isPropertyAssignment)
    .map(({ name, initializer }) => [(name as ts.Identifier | ts.StringLiteral).text, initializer]);
}

function textOf(node: ts.Expression | undefined): string {
  if (node && ts.isStringLiteralLike(node)) return node.text;
  if (node && ts.isBinaryExpression(node)) return textOf(node.left) + textOf(node.right);
  throw new Error(`A text must be written out, not computed: ${node?.getText()}`);
}
