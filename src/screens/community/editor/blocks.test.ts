/*
 * Sends editor nodes the whole way that stored content takes, from JSON through `renderContent` to
 * HTML and through `readBlocks` to blocks, and compares what comes out. A change in either step
 * can therefore fail these tests. They hold the limits on media, empty lines and depth, and the
 * notes that tell where a link leads. Each call of `readBlocks` starts with a full allowance of
 * pictures and videos, so no case uses up that of another.
 */
import { settings } from '../../../settings';
import { renderContent } from '../richText';
import { type Block, readBlocks } from './blocks';

const link = (address: string) => [{ kind: 'text', runs: [{ text: address, marks: [], href: address }] }];
/**
 * The node is put into an array because stored content is a list of nodes; the tests hand over one
 * and mostly look at the first block.
 */
const shown = (node: object) => readBlocks(renderContent(JSON.stringify([node])));

const [files = ''] = settings.FILE_URLS;
// The three ways out of `mediaOf`: shown in place, offered as a link whose text is its own
// address, or dropped because no web address can be made of it.
test.each([
  ['a picture that the platform keeps', `${files}a.png`, [{ kind: 'picture', address: `${files}a.png` }]],
  ['a picture of another host', 'https://spy.example/a.png', link('https://spy.example/a.png')],
  ['a picture that holds itself', 'data:image/png;base64,AA==', []],
])('%s is shown as what it may be', (_what, url, blocks) => {
  expect(shown({ type: 'image', url, children: [{ text: '' }] })).toEqual(blocks);
});

test('of many videos and pictures the first are shown, and the others offered', () => {
  const many = (type: string, url: string) =>
    Array.from({ length: 200 }, () => ({ type, url, children: [{ text: '' }] }));
  // The videos stand inside of a quote because the allowance must hold there too: `left` is one
  // object that all depths share, though the rest of the look is copied on the way in.
  const quote = { type: 'quote', children: many('video', `${settings.VIDEO_EMBED_URL}abc`) };
  const [first] = shown(quote);
  const kinds = (blocks: Block[]) => blocks.map(({ kind }) => kind);
  const inQuote = first?.kind === 'quote' ? kinds(first.blocks) : [];
  expect(inQuote).toHaveLength(200);
  // Places 0, 1 and 2 are videos and the other 197 are links, so the length stays 200.
  expect(inQuote.lastIndexOf('video')).toBe(2);
  expect(kinds(shown({ children: many('image', `${files}a.png`) })).lastIndexOf('picture')).toBe(19);
});

test('thousands of empty lines are two', () => {
  const lines = Array.from({ length: 9000 }, () => ({ type: 'paragraph', children: [{ text: '' }] }));
  // The line breaks inside of a text and the empty paragraphs are cut in two different places: a
  // run of four or more breaks becomes three, and of empty blocks next to each other the first two
  // stay.
  const children = [{ text: `a${'\n'.repeat(9000)}b` }, ...lines, { type: 'paragraph', children: [{ text: 'End' }] }];
  const texts = shown({ children }).map((block) => (block.kind === 'text' ? block.runs.map(({ text }) => text) : []));
  expect(texts).toEqual([['a\n\n\nb'], [' '], [' '], ['End']]);
});

const thief = 'https://thief.example/sign-in';
test.each([
  ['https://tarvelle.com/sign-in', thief, ' (thief.example)'],
  ['Sign in at Tarvelle.com', thief, ' (thief.example)'],
  ['tarvelle\u200B\u2024com', thief, ' (thief.example)'],
  ['tarvelle.com', 'https://tarvelle.com@thief.example', ' (thief.example)'],
  ['https://tarvelle.com@thief.example', 'https://tarvelle.com@thief.example', ' (thief.example)'],
  ['tarvelle.com', 'https:///thief.example/sign-in', ' (thief.example)'],
  ['tarvelle.com', 'https:\\\\thi\tef.example', ' (thief.example)'],
  ['tarvelle.com', 'https://2130706433/', ' (127.0.0.1)'],
  ['t\u0430rvelle.com', 'https://t\u0430rvelle.com', ' (t%D0%B0rvelle.com)'],
  ['https://thief.example/\u05D0/https://tarvelle.com', thief, ' (thief.example)'],
  ['\u05D0\u05D1', thief, ''],
  ['www.example.com', 'https://example.com/help', ''],
  ['example.com:8443/x', 'example.com:8443/x', ''],
  ['my plan, e.g. for 1.50', 'https://example.com', ''],
])('a link that says %s and leads to %s tells the truth', (text, url, added) => {
  const [block] = shown({ type: 'paragraph', children: [{ type: 'link', url, children: [{ text }] }] });
  const [link, note] = block?.kind === 'text' ? block.runs : [];
  // Exactly one pair of slashes and then a host: odd spellings and an address without a scheme
  // must come out in this one form.
  expect(link).toEqual({ text, marks: [], href: expect.stringMatching(/^https:\/\/[^/]/) });
  // Without a note there is no second run at all.
  expect(note?.text ?? '').toBe(added);
});

test('the name of a host tells the truth also where only a part of it is the link', () => {
  const link = (text: string) => ({ type: 'link', url: thief, children: [{ text }] });
  // Only ".c" is pressed, but `withTruth` joins it with the letters that touch it on both sides
  // and judges the whole name. The note follows the link, before the rest of the word.
  const [block] = shown({
    type: 'paragraph',
    children: [{ text: 'See tarvelle' }, link('.c'), { text: 'om for more.' }],
  });
  const texts = block?.kind === 'text' ? block.runs.map(({ text }) => text) : [];
  expect(texts).toEqual(['See tarvelle', '.c', ' (thief.example)', 'om for more.']);
});

test('what is no address leads nowhere', () => {
  const [block] = shown({ type: 'link', url: 'https://a b/', children: [{ text: 'tarvelle.com' }] });
  // `toEqual` passes over keys that are undefined, so a `href` or `level` without a value needs no
  // mention here.
  expect(block).toEqual({ kind: 'text', runs: [{ text: 'tarvelle.com', marks: [] }] });
});

/**
 * Counts quotes alone, not lists; the 0 is for blocks without a quote, where `Math.max` would
 * otherwise give minus infinity.
 */
const depthOf = (blocks: Block[]): number =>
  Math.max(0, ...blocks.map((block) => (block.kind === 'quote' ? 1 + depthOf(block.blocks) : 0)));

test('the words inside of many quotes keep their room', () => {
  let node: object = { type: 'paragraph', children: [{ text: 'the first word' }] };
  for (let turn = 0; turn < 40; turn += 1) node = { type: 'quote', children: [node] };
  const blocks = shown(node);
  expect(JSON.stringify(blocks)).toContain('the first word');
  // Depths 0 to 4 make a quote each; the other 35 hand on their blocks without one.
  expect(depthOf(blocks)).toBe(5);
});
