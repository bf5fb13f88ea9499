/**
 * `npm run texts` finds keys that no text has, wherever they are written, words that are looked for in a text and stand
 * in none, values that a text waits for and isn't given, keys that a screen reader would read out, English that stands in
 * the code, and dollars that are written by hand.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { parseSync } from 'oxc-parser';
import { first } from '../src/i18n/en/first';
import { rest } from '../src/i18n/en/rest';

interface Node {
  type: string;
  start: number;
  [field: string]: unknown;
}
const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null && 'type' in value;

/** Every key, those of groups too: some are put together from a group's key and a name. */
const keys: string[] = [];
const texts: string[] = [];
/** The names of the values that a text waits for. */
const gaps = new Map<string, string[]>();
function collect(group: object, path = '') {
  for (const [name, entry] of Object.entries(group)) {
    keys.push(path + name);
    if (typeof entry === 'object' && entry !== null) collect(entry, `${path}${name}.`);
    else {
      texts.push(String(entry).replace(/%\{\w+\}/g, '0'));
      gaps.set(path + name, String(entry).match(/(?<=%\{)\w+/g) ?? []);
    }
  }
}
collect({ ...first, ...rest });
const known = new Set(keys);

/** What stands in a key's place for a part that is known only while the application runs. */
const anything = '\0';
const file = /\.(png|jpe?g|svg|pdf|csv|xlsx|json|html|js|mp4)$/;
const looksLikeKey = (text: string) => /^[a-z]\w*(\.[\w\0-]+)+$/i.test(text) && !file.test(text);

function exists(key: string): boolean {
  if (!key.includes(anything)) return known.has(key);
  const pattern = new RegExp(`^${key.replaceAll('.', '\\.').replaceAll(anything, '[\\w.-]*')}$`);
  return keys.some((one) => pattern.test(one));
}

/** The texts that an expression can give, as far as it can be read. */
function textsOf(node: unknown, constants: Map<string, unknown>): string[] {
  if (!isNode(node)) return [anything];
  if (node.type === 'Literal') return [typeof node.value === 'string' ? node.value : anything];
  if (/^(TSAsExpression|JSXExpressionContainer)$/.test(node.type)) return textsOf(node.expression, constants);
  if (node.type === 'ConditionalExpression')
    return [...textsOf(node.consequent, constants), ...textsOf(node.alternate, constants)];
  if (node.type === 'Identifier' && constants.has(node.name as string))
    return textsOf(constants.get(node.name as string), new Map());
  if (node.type !== 'TemplateLiteral') return [anything];
  const expressions = node.expressions as Node[];
  return (node.quasis as { value: { cooked: string } }[]).reduce<string[]>(
    (texts, { value }, at) => {
      const next = at === 0 ? [''] : textsOf(expressions[at - 1], constants);
      return texts.flatMap((text) => next.map((part) => text + part + value.cooked));
    },
    [''],
  );
}

/** What a `ParsedText` marks or links: the words are a part of its text, and change with it. */
function marksOf(node: Node): unknown[] {
  if (node.type === 'Property' && (node.key as Node).name === 'pattern') return [node.value];
  // ['these words', 'those'].map((pattern) => ({ pattern, style }))
  const [each] = (node.type === 'CallExpression' ? node.arguments : []) as Node[];
  const [word] = (each?.type === 'ArrowFunctionExpression' ? each.params : []) as Node[];
  const list = word?.name === 'pattern' ? ((node.callee as Node).object as Node) : undefined;
  return list?.type === 'ArrayExpression' ? (list.elements as unknown[]) : [];
}

/** Whether some text has what a mark looks for, as far as that is written down. */
function occurs(mark: Node, constants: Map<string, unknown>): boolean {
  const { pattern, flags } = (mark.regex ?? {}) as { pattern?: string; flags?: string };
  if (pattern) return texts.some((text) => new RegExp(pattern, flags?.replace('g', '')).test(text));
  return textsOf(mark, constants).every(
    (words) => words.includes(anything) || texts.some((text) => text.includes(words)),
  );
}

/** A text and its values, where both are written down: `t(key, { date })`, `<Text value={key} i18nParams={{ date }} />`. */
function fillingOf({ type, name, callee, arguments: given, attributes }: Node): { text?: Node; values?: Node } {
  const nameOf = (node: unknown) => (node as Node | undefined)?.name;
  if (type === 'CallExpression' && nameOf(callee) === 't') {
    const [text, values] = given as Node[];
    return { text, values };
  }
  if (type !== 'JSXOpeningElement' || nameOf(name) !== 'Text') return {};
  const attribute = (wanted: string) =>
    (attributes as Node[]).find((one) => nameOf(one.name) === wanted)?.value as Node | undefined;
  return { text: attribute('value'), values: attribute('i18nParams')?.expression as Node | undefined };
}

/** The values that a text waits for in vain. */
function missing(node: Node, constants: Map<string, unknown>): string[] {
  const { text, values } = fillingOf(node);
  if (!text || (values && values.type !== 'ObjectExpression')) return [];
  const properties = (values?.properties ?? []) as Node[];
  if (properties.some(({ type }) => type === 'SpreadElement')) return [];
  const given = properties.map(({ key }) => (key as Node).name ?? (key as Node).value);
  return textsOf(text, constants).flatMap((key) => (gaps.get(key) ?? []).filter((gap) => !given.includes(gap)));
}

/** The names under which the kit is given what it writes. */
const written =
  /^(originalValue|value|(sub)?title(Header)?|label|placeholder|des|desc|description|message|text|caption|aria-label)$/i;

function isWritten({ type, name, key }: Node): boolean {
  const given = (type === 'JSXAttribute' ? name : type === 'Property' && key) as Node | false;
  return given && written.test(String(given.name ?? given.value));
}

const isEnglish = (text: string) => /[a-z]{2,} [a-z]{2,}/i.test(text);
/** Pages for developers, tables that name what stands beside the name, and samples that are replaced before a release. */
const mayBeEnglish = /^src\/(app\/gallery|tables|screens\/referral\/(explain\/testimonials|resources\/articles)\.ts$)/;

const faults: string[] = [];
let count = 0;

function check(name: string) {
  const code = readFileSync(name, 'utf8');
  const { program } = parseSync(name, code);
  /** Names that always stand for the same value in this file. */
  const constants = new Map<string, unknown>();
  const twice = new Set<string>();
  const uses: Node[] = [];
  const marks: Node[] = [];
  const writings: Node[] = [];
  const spoken: Node[] = [];
  const fillings: Node[] = [];
  const walk = (value: unknown) => {
    if (Array.isArray(value)) for (const one of value) walk(one);
    if (!isNode(value) || /^(Import|ExportAll|TSLiteral)/.test(value.type)) return;
    if (value.type === 'VariableDeclarator' && isNode(value.id) && value.id.type === 'Identifier') {
      const id = value.id.name as string;
      if (constants.has(id)) twice.add(id);
      constants.set(id, value.init);
    }
    if (value.type === 'Property' || value.type === 'CallExpression') marks.push(...marksOf(value).filter(isNode));
    if (isWritten(value)) writings.push(value.value as Node);
    if (value.type === 'JSXAttribute' && (value.name as Node).name === 'aria-label') spoken.push(value.value as Node);
    if (value.type === 'CallExpression' || value.type === 'JSXOpeningElement') fillings.push(value);
    if (value.type === 'Literal' || value.type === 'TemplateLiteral') uses.push(value);
    for (const part of Object.values(value)) walk(part);
  };
  walk(program.body);
  for (const id of twice) constants.delete(id);

  const tell = (node: Node, fault: string) =>
    faults.push(`${name}:${code.slice(0, node.start).split('\n').length}: ${fault}`);
  for (const node of writings) {
    if (!mayBeEnglish.test(name) && textsOf(node, constants).some(isEnglish))
      tell(node, `write ${code.slice(node.start, node.end as number)} into src/i18n/en`);
  }
  for (const node of spoken) {
    if (textsOf(node, constants).some((text) => known.has(text))) tell(node, 'a screen reader would read out the key');
  }
  for (const node of fillings) {
    for (const gap of new Set(missing(node, constants))) tell(node, `the text waits for a value "${gap}"`);
  }
  for (const mark of marks) {
    if (!occurs(mark, constants)) tell(mark, `no text has the words ${code.slice(mark.start, mark.end as number)}`);
  }
  for (const node of uses) {
    const quasis = (node.quasis ?? []) as { value: { cooked: string } }[];
    if (quasis.slice(0, -1).some(({ value }) => /\$\s*$/.test(value.cooked)))
      tell(node, 'an amount below zero would read $-5: write it with formatDollars');
    for (const key of new Set(textsOf(node, constants))) {
      if (!looksLikeKey(key)) continue;
      count += 1;
      if (!exists(key)) tell(node, `no text has the key ${key.replaceAll(anything, '…')}`);
    }
  }
}

/** Below these folders nothing reads texts. */
const others = /^src\/(assets|i18n|platform|settings|tables\/routes)/;
for (const entry of readdirSync('src', { recursive: true, encoding: 'utf8' })) {
  const name = `src/${entry.replaceAll('\\', '/')}`;
  if (/\.tsx?$/.test(name) && !/(\.(test|d)|\/forTests)\.tsx?$/.test(name) && !others.test(name)) check(name);
}

if (faults.length) {
  console.error(faults.join('\n'));
  process.exitCode = 1;
} else console.log(`${count} keys of texts are right.`);
