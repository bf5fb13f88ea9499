/** Finds keys that no text has, wherever they are written, and dollars that are written by hand: `npm run texts`. */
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
function collect(group: object, path = '') {
  for (const [name, entry] of Object.entries(group)) {
    keys.push(path + name);
    if (typeof entry === 'object' && entry !== null) collect(entry, `${path}${name}.`);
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
  if (node.type === 'TSAsExpression') return textsOf(node.expression, constants);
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

const faults: string[] = [];
let count = 0;

function check(name: string) {
  const code = readFileSync(name, 'utf8');
  const { program } = parseSync(name, code);
  /** Names that always stand for the same value in this file. */
  const constants = new Map<string, unknown>();
  const twice = new Set<string>();
  const uses: Node[] = [];
  const walk = (value: unknown) => {
    if (Array.isArray(value)) for (const one of value) walk(one);
    if (!isNode(value) || /^(Import|ExportAll|TSLiteral)/.test(value.type)) return;
    if (value.type === 'VariableDeclarator' && isNode(value.id) && value.id.type === 'Identifier') {
      const id = value.id.name as string;
      if (constants.has(id)) twice.add(id);
      constants.set(id, value.init);
    }
    if (value.type === 'Literal' || value.type === 'TemplateLiteral') uses.push(value);
    for (const part of Object.values(value)) walk(part);
  };
  walk(program.body);
  for (const id of twice) constants.delete(id);

  const tell = (node: Node, fault: string) =>
    faults.push(`${name}:${code.slice(0, node.start).split('\n').length}: ${fault}`);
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
