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

const depthOf = (blocks: Block[]): number =>
  Math.max(0, ...blocks.map((block) => (block.kind === 'quote' ? 1 + depthOf(block.blocks) : 0)));

test('the words inside of many quotes keep their room', () => {
  let node: object = { type: 'paragraph', children: [{ text: 'the first word' }] };
  for (let turn = 0; turn < 40; turn += 1) node = { type: 'quote', children: [node] };
  const blocks = shown(node);
  expect(JSON.stringify(blocks)).toContain('the first word');
  expect(depthOf(blocks)).toBe(5);
});
