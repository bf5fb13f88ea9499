import { settings } from '../../../settings';
import { renderContent } from '../richText';
import { type Block, readBlocks } from './blocks';

const link = (address: string) => [{ kind: 'text', runs: [{ text: address, marks: [], href: address }] }];
const shown = (node: object) => readBlocks(renderContent(JSON.stringify([node])));

const [files = ''] = settings.FILE_URLS;
test.each([
  ['a picture that the platform keeps', `${files}a.png`, [{ kind: 'picture', address: `${files}a.png` }]],
  ['a picture of another host', 'https://spy.example/a.png', link('https://spy.example/a.png')],
  ['a picture that holds itself', 'data:image/png;base64,AA==', []],
])('%s is shown as what it may be', (_what, url, blocks) => {
  expect(shown({ type: 'image', url, children: [{ text: '' }] })).toEqual(blocks);
});

test.each([
  ['https://tarvelle.com/sign-in', 'https://thief.example/sign-in', ' (thief.example)'],
  ['tarvelle.com', 'https://tarvelle.com@thief.example', ' (thief.example)'],
  ['www.example.com', 'https://example.com/help', ''],
  ['the wires.example page', 'https://example.com', ''],
])('a link that says %s and leads to %s tells the truth', (text, url, added) => {
  const [block] = shown({ type: 'paragraph', children: [{ type: 'link', url, children: [{ text }] }] });
  expect(block).toMatchObject({ runs: [{ text }, ...(added ? [{ text: added, href: url }] : [])] });
});

const depthOf = (blocks: Block[]): number =>
  Math.max(0, ...blocks.map((block) => (block.kind === 'quote' ? 1 + depthOf(block.blocks) : 0)));

test('the words inside of many quotes keep their room', () => {
  let node: object = { type: 'paragraph', children: [{ text: 'the first word' }] };
  for (let turn = 0; turn < 40; turn += 1) node = { type: 'quote', children: [node] };
  const blocks = shown(node);
  expect(JSON.stringify(blocks)).toContain('the first word');
  expect(depthOf(blocks)).toBe(5);
});
