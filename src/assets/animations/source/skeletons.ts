import { fill, type Layer, move, rect, scene, shadeLine, shadeRound, shape } from './draw';

const grey = '#E5E5E5';

/** The card of a large article while it loads: its parts in grey, and a sheen that passes over them. */
const card = (titleCorner: number, lineX: number) =>
  shape(
    [rect(0, 0, 156, 109, 2), rect(0, 123, 110, 13, titleCorner), rect(lineX, 143, 136, 7, titleCorner)],
    [fill(grey)],
  );
const cardScene = scene({
  name: 'loading Card',
  size: [156, 150],
  length: 80,
  layers: [
    { name: 'Cover Picture', shapes: [card(1, 0)] },
    {
      name: 'Hightlight',
      inside: 'Cover Picture 2',
      shapes: [shape([rect(0, 0, 156, 150)], [shadeRound([78, 75], 75, ['#F3F3F3', '#ECECEC', grey])])],
      pivot: [78, 75],
      size: [62, 190],
      turn: 33.62,
    },
    { name: 'Cover Picture 2', shapes: [card(2, 1)] },
  ],
});
export const blogItemBig = {
  ...cardScene,
  v: '4.10.2',
  markers: undefined,
  layers: cardScene.layers.map((layer) => ({
    ...layer,
    op: 81,
    ...(layer.nm === 'Hightlight' && {
      ks: {
        ...layer.ks,
        // This version of the format keeps both ends in every key.
        p: {
          a: 1,
          k: [{ t: 0, s: [-62, -70, 0], e: [222, 226, 0], o: { x: 0.4, y: 0 }, i: { x: 0.5, y: 1 } }, { t: 59 }],
        },
      },
    }),
  })),
};

/** A row of the article list while it loads: picture, title, excerpt, author and date. */
const row: Layer['shapes'] = [
  shape(
    [
      rect(0, 10, 100, 100, 4),
      rect(120, 14, 222, 14, 4),
      rect(120, 36, 156, 14, 4),
      rect(120, 62, 204, 9, 3),
      rect(120, 80, 128, 9, 3),
      rect(120, 98, 72, 8, 3),
    ],
    [fill(grey)],
  ),
];
export const blogItem = scene({
  name: 'Article row',
  size: [350, 120],
  length: 80,
  layers: [
    { name: 'row', shapes: row },
    {
      name: 'sheen',
      inside: 'row shape',
      shapes: [
        shape([rect(-60, -60, 120, 240)], [shadeLine([-60, 0], [60, 0], ['#F3F3F300', '#F3F3F3', '#F3F3F300'])]),
      ],
      at: move([0, [-80, 0]], [59, [430, 0]]),
      turn: 18,
    },
    { name: 'row shape', shapes: row },
  ],
});
