/**
 * Parses message texts while the app is built, so that phones needn't carry or run the parser: the
 * texts in `messageScope(scope, { key: text })` and `messageCatalog({ id: text })` become the trees
 * that the formatter works on. A text that holds no values stays a text, and is shown as it is.
 */
const t = require('@babel/types');
const { parse, TYPE } = require('@formatjs/icu-messageformat-parser');

const POSITION_OF_TEXTS = new Map([
  ['messageScope', 1],
  ['messageCatalog', 0],
]);

module.exports = () => ({
  name: 'messages',
  visitor: {
    CallExpression(path) {
      const position = POSITION_OF_TEXTS.get(path.node.callee.name);
      if (position === undefined) return;
      const texts = path.get('arguments')[position];
      if (!texts.isObjectExpression()) throw notWrittenOut(texts);
      texts.get('properties').forEach(compileProperty);
    },
  },
});

function compileProperty(property) {
  if (!property.isObjectProperty()) throw notWrittenOut(property);
  const value = property.get('value');
  if (!value.isObjectExpression()) return compileText(value);
  // { id, text }: a text whose id differs from its key.
  return value
    .get('properties')
    .filter((field) => field.get('key').isIdentifier({ name: 'text' }))
    .forEach((field) => compileText(field.get('value')));
}

function compileText(path) {
  const { confident, value: written } = path.evaluate();
  if (!confident || typeof written !== 'string') throw notWrittenOut(path);
  // No line ends after the first letter of "E-Mail": this hyphen doesn't break.
  const value = written.replace(/(?<!\p{L})(\p{L})-(?=\p{L})/gu, '$1\u2011');
  // An empty text is a gap in a catalog and stays one.
  if (value === '') return;
  try {
    const parsed = withOther(parseMessage(value));
    const isPlain = parsed.length === 1 && parsed[0].type === TYPE.literal;
    path.replaceWith(t.valueToNode(isPlain ? value : parsed));
  } catch (error) {
    throw path.buildCodeFrameError(`This text can't be read (${error.message}).`);
  }
}

function notWrittenOut(path) {
  return path.buildCodeFrameError(
    'Message texts are parsed here, so they must be written out here.',
  );
}

/** An apostrophe is an ordinary character, and so is "<". */
function parseMessage(text) {
  const options = { ignoreTag: true, requiresOtherClause: false };
  return JSON.parse(JSON.stringify(parse(text.replaceAll("'", "''"), options)));
}

/** Without `other` the formatter fails for a value that has no option. */
function withOther(elements) {
  return elements.map((element) => {
    if (element.type !== TYPE.select && element.type !== TYPE.plural) return element;
    const options = Object.entries({
      ...element.options,
      other: element.options.other ?? { value: [] },
    });
    return {
      ...element,
      options: Object.fromEntries(
        options.map(([key, option]) => [key, { value: withOther(option.value) }]),
      ),
    };
  });
}

module.exports.parseMessage = parseMessage;
