/*
 * Checks the rich text functions through the folder's index, from the editor's HTML to nodes, from
 * stored JSON to HTML or plain text, and the checks on video addresses. Tables hold an input and
 * its expected result, so a new rule can often be covered by a new row. Three tests stand outside
 * the tables: typed markup, repeated drawing and reading, and a list with odd entries. Nothing is
 * mocked here, so the parser and the settings take part as they are.
 */
import { settings } from '../../../settings';
import { isBlank, isVideoFrame, nodesOf, readContent, renderContent, serializePlainText, videoIdOf } from '.';

const paragraph = (...children: object[]) => ({ type: 'paragraph', children });
/**
 * The leaf that reading puts into an element without content, so that a node made from HTML has at
 * least one child.
 */
const empty = { text: '' };

test.each<[string, string, unknown[]]>([
  [
    'marks are leaves of their own',
    '<p>one <b>two</b> three</p>',
    [paragraph({ text: 'one ' }, { text: 'two', bold: true }, { text: ' three' })],
  ],
  ['marks nest', '<p><b><i>word</i></b></p>', [paragraph({ text: 'word', italic: true, bold: true })]],
  ['a line break is part of its text', '<p>a<br>b</p>', [paragraph({ text: 'a\nb' })]],
  ['nothing is an empty leaf', '', [empty]],
  ['an unknown tag hands its content on', '<p><span>a</span>b</p>', [paragraph({ text: 'ab' })]],
  ['a text can stand alone', 'alone', ['alone']],
  [
    'only the code of a block of code counts',
    '<pre><code>a &lt; b</code><span>lost</span></pre>',
    [{ type: 'code', children: [{ text: 'a < b' }] }],
  ],
  [
    'a mark around a picture and a link goes to the texts in them',
    '<p><b><img src="a.png"><a href="b">c</a></b></p>',
    [
      paragraph(
        { type: 'image', url: 'a.png', children: [{ text: '', bold: true }] },
        { type: 'link', url: 'b', children: [{ text: 'c', bold: true }] },
      ),
    ],
  ],
  [
    'a video',
    '<div><iframe src="https://v.example/1"></iframe></div>',
    [paragraph({ type: 'video', url: 'https://v.example/1', children: [empty] })],
  ],
])('%s', (_what, html, nodes) => {
  // `toEqual` passes over the order of keys, so it doesn't matter which of two nested marks was
  // set first.
  expect(nodesOf(html)).toEqual(nodes);
});

test('markup that was typed as text comes back as that text', () => {
  const typed = '<img src=x onerror=alert(1)> & <b>';
  // The text goes through JSON, then `<` is drawn as `&lt;`, and the parser turns it back. If
  // drawing left out the escape, the second expectation would find an image node instead of the
  // text.
  const html = renderContent(JSON.stringify([paragraph({ text: typed })]));
  expect(html).not.toContain('<img');
  expect(nodesOf(html)).toEqual([paragraph({ text: typed })]);
});

test('what an editor writes comes through being drawn and read three times', () => {
  const html =
    '<h1>Title</h1><ul><li><p>one</p></li></ul><ol><li><p>two</p></li></ol>' +
    '<p><a href="https://a.example/?a=1&amp;b=2">link</a> <u>u</u><s>s</s><code>c</code></p>' +
    '<p><img src="https://a.example/a.png"></p><pre><code>x\n  y</code></pre>';
  const nodes = nodesOf(html);
  let content = JSON.stringify(nodes);
  // Each turn draws the content and reads it again. Tags may change on the way, as `<s>` is drawn
  // as `<strike>`, but both are read as the same mark, and the inline styles are dropped because
  // reading takes only `href` and `src`.
  for (let turn = 0; turn < 3; turn += 1) content = JSON.stringify(nodesOf(renderContent(content)));
  expect(JSON.parse(content)).toEqual(nodes);
});

test.each([
  ['www.example.com', 'https://www.example.com'],
  ['http://example.com', 'http://example.com'],
  ['HTTP://example.com', 'https://HTTP://example.com'],
  ['javascript:alert(1)', 'https://javascript:alert(1)'],
  ['http://a.example/"onclick="x', 'http://a.example/&quot;onclick=&quot;x'],
  [undefined, 'https://'],
])('a link to %s leads to %s', (url, href) => {
  const html = renderContent(JSON.stringify([{ type: 'link', url, children: [{ text: 'a' }] }]));
  // The closing quote and the space after it belong to the check: they show that a quote within
  // the address didn't end the attribute early.
  expect(html).toContain(`<a href="${href}" `);
});

/**
 * Builds a chain of single children: `deep(2)` is a node in a node around the leaf. The 500 used
 * below is far beyond the 100 levels that `readContent` lets through.
 */
const deep = (depth: number): object => (depth ? { children: [deep(depth - 1)] } : { text: 'bottom' });
test.each([
  ['no JSON', '{'],
  ['no list', '{"text":"a"}'],
  ['nesting without an end', JSON.stringify([deep(500)])],
  ['nothing', undefined],
])('content can be %s', (_what, content) => {
  expect(readContent(content)).toBeUndefined();
  expect(renderContent(content)).toBe('');
});

test('whatever else a list holds, the rest can be read', () => {
  // `null`, 7 and the children that are no list have nothing to draw. The unknown type still hands
  // on its content, and `constructor` must not be taken for a wrapper merely because every object
  // inherits that name.
  const nodes = [
    null,
    7,
    'alone',
    { type: 'table', children: [{ text: ' in' }] },
    { type: 'constructor' },
    { children: 'x' },
  ];
  expect(renderContent(JSON.stringify(nodes))).toBe('alone in');
  // Children of one node are joined with nothing and top nodes with a line break, hence `ab`, then
  // `c`.
  expect(serializePlainText([paragraph({ text: 'a' }, { text: 'b' }), 'c'] as never)).toBe('ab\nc');
});

test.each([
  ['', true],
  ['<p></p>', true],
  ['<p> <br></p><p></p>', true],
  ['<p>a</p>', false],
  ['<p><img src="a.png"></p>', false],
  ['<p><iframe src="a"></iframe></p>', false],
])('"%s" is nothing to post: %s', (html, isNothing) => {
  // The third row reads as a space and a break, then an empty paragraph. Trimming leaves nothing
  // of it, while a picture or a video counts without any text.
  expect(isBlank(html)).toBe(isNothing);
});

test.each([
  ['https://www.youtube.com/watch?v=abc-1_2&t=5', 'abc-1_2'],
  ['https://www.youtube.com/watch?app=desktop&v=abc', 'abc'],
  ['https://youtu.be/abc?si=1', 'abc'],
  ['youtube.com/embed/abc', 'abc'],
  ['https://m.youtube.com/shorts/abc', 'abc'],
  ['https://www.youtube.com/live/abc?feature=share', 'abc'],
  ['https://www.youtube.com/feed/trending', undefined],
  ['https://www.youtube.com/playlist?list=abc', undefined],
  ['https://video.example/watch?v=abc', undefined],
])('%s shows the video %s', (address, id) => {
  // An id ends at the first character that is no letter, digit, `_` or `-`, so `abc-1_2&t=5` gives
  // `abc-1_2`.
  expect(videoIdOf(address)).toBe(id);
});

test.each([
  ['abc-1', true],
  ['abc?start=3', true],
  ['../../sign-in', false],
  ['abc/../../sign-in', false],
])('%s of the videos may be a frame: %s', (rest, may) => {
  expect(isVideoFrame(settings.VIDEO_EMBED_URL + rest)).toBe(may);
  // The embed address has to be the start: found further on in another address it doesn't count.
  expect(isVideoFrame(`https://evil.example/${settings.VIDEO_EMBED_URL}${rest}`)).toBe(false);
});
