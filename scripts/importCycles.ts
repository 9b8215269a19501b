/** Refuses files that import each other in a circle: which of them runs first would be luck. */
import { readdirSync, readFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';

import ts from 'typescript';

const FOLDERS = ['app', 'backend', 'scripts', 'tests'];
/**
 * The imports are followed twice. With undefined a name leads to the plain file; with the suffixes
 * "./map" leads to map.web.ts where there is one, else to map.ts. So a circle that runs only
 * through a web twin is found too.
 */
const TWIN_ENDINGS = [undefined, ['.web', '']];

const config = ts.readConfigFile('tsconfig.json', ts.sys.readFile).config;
const { options } = ts.parseJsonConfigFileContent(config, ts.sys, '.');

/** The files that this one needs before it can run; imports of types vanish in the build. */
function importsOf(file: string, moduleSuffixes: string[] | undefined) {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  return source.statements.flatMap((statement) => {
    if (!ts.isImportDeclaration(statement) && !ts.isExportDeclaration(statement)) return [];
    const name = statement.moduleSpecifier;
    // An export without "from" has no specifier. Packages are left out, as only relative names and
    // those under app/ count.
    if (!name || !ts.isStringLiteral(name) || !/^(\.|app\/)/.test(name.text)) return [];
    if (isOnlyForTypes(statement)) return [];
    const settings = { ...options, moduleSuffixes };
    const found = ts.resolveModuleName(name.text, file, settings, ts.sys).resolvedModule;
    return found ? [found.resolvedFileName] : [];
  });
}

function isOnlyForTypes(statement: ts.ImportDeclaration | ts.ExportDeclaration) {
  if (ts.isExportDeclaration(statement)) return statement.isTypeOnly;
  const clause = statement.importClause;
  // An import without names, such as "import './setup'", is there to run the file, so it counts.
  if (!clause) return false;
  const names = clause.namedBindings;
  const namesOnlyTypes =
    !clause.name &&
    !!names &&
    ts.isNamedImports(names) &&
    names.elements.every((e) => e.isTypeOnly);
  return clause.isTypeOnly || namesOnlyTypes;
}

/** One circle for each group of files that hang together. */
function findCycles(files: string[], suffixes: string[] | undefined) {
  const cycles: string[][] = [];
  const done = new Set<string>();
  const path: string[] = [];
  // Goes depth first; path holds the files between the start and this one. With a, b, c on it, an
  // import of b in c gives b → c → b. A file enters done only after all its imports, so no file is
  // followed twice in one pass.
  const visit = (file: string) => {
    const start = path.indexOf(file);
    if (start >= 0) cycles.push([...path.slice(start), file]);
    if (start >= 0 || done.has(file)) return;
    path.push(file);
    importsOf(file, suffixes).forEach(visit);
    path.pop();
    done.add(file);
  };
  files.forEach(visit);
  return cycles;
}

const files = FOLDERS.flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => resolve(folder, name)),
);
/**
 * Both passes mostly find the same circles; as equal texts they are printed once.
 */
const cycles = new Set(
  TWIN_ENDINGS.flatMap((suffixes) => findCycles(files, suffixes)).map((cycle) =>
    cycle.map((file) => relative('.', file)).join('\n  → '),
  ),
);
for (const cycle of cycles) console.error(`Import cycle:\n    ${cycle}`);
if (cycles.size > 0) process.exitCode = 1;
