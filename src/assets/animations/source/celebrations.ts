import { arriving, fill, line, linear, move, oval, path, scene, shadeLine, shadeRound, shape } from './draw';
import { glow, paper, tones, twinkle } from './pieces';

const party = [tones.gold[1], tones.blue[0], tones.coral[0], tones.blue[1], tones.violet[0], tones.mint[1]];

/** Beams around 0, 0 that fade outwards. */
const beams = (count: number, inner: number, outer: number, strength: number) =>
  Array.from({ length: count }, (_, index) => {
    const half = Math.round((Math.PI / count) * 0.42 * outer);
    return shape(
      [path(`M0-${inner}L${-half}-${outer}H${half}Z`)],
      [shadeLine([0, -inner], [0, -outer], ['#FFC94DFF', '#FFC94D00'], strength)],
      { turn: (360 / count) * index },
    );
  });

/** Light and paper around the badge that stands in their middle. */
export const tada = scene({
  name: 'Tada',
  size: [300, 300],
  length: 240,
  still: 44,
  layers: [
    { name: 'light', shapes: [glow(150, 150, 146, '#FFD873', 55)] },
    { name: 'beams', shapes: beams(12, 40, 148, 46), at: [150, 150], turn: move([0, 0, linear], [240, 30]) },
    paper('paper', [150, 150], 142, 6, 104, party, { count: 20, hollow: 0.5, size: 2.3 }),
    paper('late paper', [150, 150], 120, 14, 116, party, { count: 14, hollow: 0.6, size: 1.9, turn: 70 }),
    paper('more paper', [150, 150], 138, 126, 108, party, { count: 18, hollow: 0.5, size: 2.1, turn: 30 }),
    {
      name: 'glints',
      shapes: [
        twinkle('#FFFFFF', [52, 74], 230, 70, 60),
        twinkle(tones.gold[0], [250, 96], 270, 96, 60),
        twinkle(tones.gold[0], [62, 222], 210, 150, 60),
        twinkle('#FFFFFF', [236, 232], 190, 176, 56),
      ],
    },
  ],
});

/** Light, a ring and paper from behind a prize that stands in the upper middle; below it there is text. */
export const giftBoxCongrats = scene({
  name: 'Congratulations',
  size: [250, 250],
  length: 210,
  still: 40,
  layers: [
    {
      name: 'light',
      shapes: [glow(0, 0, 74, '#FFD873', 70)],
      at: [125, 78],
      size: move([0, 100], [52, 112], [105, 100], [157, 112], [210, 100]),
    },
    { name: 'beams', shapes: beams(10, 24, 76, 60), at: [125, 78], turn: move([0, 0, linear], [210, 36]) },
    {
      name: 'ring',
      shapes: [shape([oval(0, 0, 40)], [line(tones.gold[1], move([8, 9], [58, 0.2]))])],
      at: [125, 78],
      size: move([8, 40, arriving], [58, 170]),
      opacity: move([7, 0], [8, 70], [58, 0]),
    },
    paper('paper', [125, 82], 116, 8, 104, party, { count: 24, size: 2 }),
    paper('late paper', [125, 82], 90, 16, 116, party, { count: 14, size: 1.7, turn: 70 }),
    paper('more paper', [125, 82], 112, 108, 100, party, { count: 18, size: 1.8, turn: 30 }),
  ],
});

const corners = Array.from({ length: 10 }, (_, index) => {
  const [angle, far] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? 17.5 : 38];
  return `${(Math.cos(angle) * far).toFixed(2)} ${(Math.sin(angle) * far).toFixed(2)}`;
});
const outline = `M${corners.join('L')}Z`;
/** One side of every point lies in the shade. */
const shaded = [0, 2, 4, 6, 8].map((at) => `M0 0L${corners[at]}L${corners[at + 1]}Z`).join('');

export const reminderStar = scene({
  name: 'Star',
  size: [100, 100],
  length: 180,
  still: 0,
  layers: [
    { name: 'light', shapes: [glow(50, 52, 48, '#FFD873')], opacity: move([0, 20], [52, 75], [110, 20]) },
    {
      name: 'star',
      shapes: [
        shape([path(outline)], [line('#C96A05', 9), fill('#C96A05')], { at: [0, 2.5] }),
        shape([path(outline)], [line(tones.gold[1], 8), fill(tones.gold[1])]),
        shape([path(outline)], [shadeRound([-10, -16], 52, [...tones.gold])]),
        shape([path(shaded)], [fill('#C96A05', 22)]),
        shape([path('M-15-14L-3.5-17.5L0-30')], [line('#FFFFFF', 2.6, 75)]),
      ],
      at: [50, 53],
      turn: move([10, 0], [28, -13], [50, 11], [70, -7], [88, 3.5], [104, 0]),
      size: move([6, 100], [24, 94], [46, 107], [84, 100]),
    },
    {
      name: 'glints',
      shapes: [twinkle(tones.gold[0], [84, 18], 150, 44, 50), twinkle(tones.gold[0], [14, 30], 110, 62, 46)],
    },
  ],
});
