/*
 * Builds four scenes about money: a wallet, a receipt, a payment under way and a paid card. Each
 * hands its layers, from back to front, to `scene`; `tick` is shared by the receipt and the paid
 * card, and the coin and its edge take the same frames from `halfTurns`, so they turn together.
 * The movements lead back to the picture they started from, sometimes by a swap: the receipt's
 * second slip ends exactly where the first one began. When a key is changed at one end of a scene,
 * look at the other end too.
 */
import {
  arriving,
  fill,
  group,
  leaving,
  line,
  linear,
  lively,
  move,
  oval,
  path,
  rect,
  scene,
  shape,
  trim,
} from './draw';
import { across, coin, paper, shadow, tones, twinkle } from './pieces';

/** A wallet into which a coin drops: its front gives a little, and the note in it looks out. */
export const wallet = scene({
  name: 'Wallet',
  size: [100, 100],
  length: 150,
  still: 0,
  layers: [
    { name: 'shadow', shapes: [shadow(50, 89, 38)] },
    { name: 'back', shapes: [shape([rect(14, 34, 70, 50, 9)], [across([14, 34, 70, 50], tones.night)])] },
    {
      name: 'note',
      shapes: [
        shape([rect(24, 28, 50, 30, 3.5)], [across([24, 28, 50, 30], tones.mint)]),
        shape([rect(28, 32, 42, 22, 2)], [line('#FFFFFF', 1.2, 60)]),
        shape([oval(49, 42, 5.5)], [fill('#FFFFFF', 90)]),
      ],
      at: move([58, [0, 0]], [68, [0, -5]], [86, [0, 1]], [104, [0, 0]]),
    },
    {
      name: 'coin',
      shapes: [coin(11)],
      at: move([6, [50, 13], leaving], [56, [50, 60]]),
      turn: move([6, -40, linear], [56, 20]),
      size: move([6, 40, arriving], [22, 100]),
      opacity: move([6, 0, linear], [16, 100], [56, 100], [57, 0]),
    },
    {
      name: 'front',
      shapes: [
        shape([rect(14, 45.6, 72, 42, 9)], [fill('#123A9E')]),
        shape([rect(14, 44, 72, 42, 9)], [across([14, 44, 72, 42], tones.blue)]),
        shape([path('M18.5 52A5 5 0 0 1 23.5 47.4H72')], [line('#FFFFFF', 1.6, 55)]),
        shape(
          [path('M88 57H69A8.5 8.5 0 0 0 69 74H88A3 3 0 0 0 91 71V60A3 3 0 0 0 88 57Z')],
          [across([60, 57, 31, 17], tones.royal)],
        ),
        shape([oval(70, 65.5, 3.8)], [across([66, 62, 8, 8], tones.gold)]),
      ],
      pivot: [50, 86],
      size: move([54, [100, 100]], [62, [102.5, 94]], [76, [99, 101.5]], [92, [100, 100]]),
    },
    {
      name: 'glints',
      shapes: [twinkle(tones.gold[0], [22, 22], 90, 60), twinkle(tones.gold[0], [82, 24], 115, 68)],
    },
  ],
});

/** A green disc whose tick is drawn at `start`; until `before` the last one still shows. */
const tick = (radius: number, start: number, before = 0) => {
  // With `before` above 0 the tick is there from frame 0, vanishes within one frame and is drawn
  // anew from `start`; with 0 it stays hidden until then. The receipt passes 128 and 50, which
  // gives the trim 100 at 50, 0 at 51, 0 at 128 and 100 at 146. Its layer has size 0 from 44 to
  // 118, so the jump at 50 isn't seen. `start` must be more than `before` + 2, or the keys get out
  // of order.
  const shown = before ? 100 : 0;
  // Everything is drawn for a radius of 16 around 0, 0 and then scaled, strokes included: radius
  // 14 gives 87.5 percent and a tick 3.5 wide instead of 4. The layer's own `size` multiplies with
  // this, so it can run from 0 to 100 whatever the radius. Opacity changes along with the trim, so
  // that not even a round end of the stroke shows while the trim is at 0.
  return group(
    [
      shape([oval(0, 1.4, 16)], [fill('#0E8A6F')]),
      shape([oval(0, 0, 16)], [across([-16, -16, 32, 32], tones.mint)]),
      shape(
        [
          path('M-7 .6L-2 5.6L7.4-5'),
          trim(0, move([before, shown], [before + 1, 0], [start, 0, arriving], [start + 18, 100])),
        ],
        [line('#FFFFFF', 4)],
        { opacity: move([before, shown], [before + 1, 0], [start - 1, 0], [start, 100]) },
      ),
    ],
    { size: (radius / 16) * 100 },
  );
};

/**
 * The torn edge goes from 71 to 29 in twelve steps of 3.5, up and down between 72 and 68.8. An
 * even number of steps is needed for both corners to end at 72.
 */
const slip =
  'M29 14H71V72L67.5 68.8L64 72L60.5 68.8L57 72L53.5 68.8L50 72L46.5 68.8L43 72L39.5 68.8L36 72L32.5 68.8L29 72Z';
/**
 * Both slips of the receipt use this one list. The new slip comes to rest at an offset of 10 on
 * frame 124 and the old one leaves from there at frame 40, so the loop shows no change as long as
 * their drawings are the same.
 */
const print = [
  shape([path(slip)], [across([29, 14, 42, 58], tones.ice)]),
  shape([path('M38 30H52')], [line(tones.blue[1], 4)]),
  shape([path('M38 39.5H62M38 47H56')], [line('#A9C0E8', 3)]),
  shape([path('M38 58H45')], [line('#A9C0E8', 3)]),
  shape([path('M54 58H62')], [line(tones.mint[1], 3.6)]),
];
/**
 * A window for the slips: only what lies below 19.5 shows, a line inside the dark opening that
 * spans 17.6 to 21.6, so paper seems to come out of it. At an offset of -58 the slip ends at 72 -
 * 58 = 14 and is wholly hidden. The colour is never seen, only the covered area counts. Each slip
 * has a window layer with a name of its own, by which `scene` places it right above that slip.
 */
const belowSlot = [shape([rect(0, 19.5, 100, 81)], [fill('#000000')])];
/** A receipt leaves its slot, the next one is printed and gets its tick. */
export const receipt = scene({
  name: 'Receipt',
  size: [100, 100],
  length: 180,
  still: 0,
  layers: [
    {
      name: 'slot',
      shapes: [
        shape([rect(15, 12.6, 70, 16, 8)], [fill('#6F9BE0')]),
        shape([rect(15, 11, 70, 16, 8)], [across([15, 11, 70, 16], tones.sky)]),
        shape([path('M21 14.5H66')], [line('#FFFFFF', 1.5, 70)]),
        shape([rect(22, 17.6, 56, 4, 2)], [fill('#123A9E')]),
      ],
    },
    { name: 'below the slot', shapes: belowSlot },
    {
      name: 'next slip',
      inside: 'below the slot',
      shapes: print,
      at: move([50, [0, -58]], [74, [0, -38]], [80, [0, -38]], [98, [0, -14]], [104, [0, -14]], [124, [0, 10]]),
      from: 50,
    },
    { name: 'under the slot', shapes: belowSlot },
    {
      name: 'slip',
      inside: 'under the slot',
      shapes: print,
      at: move([40, [0, 10], leaving], [64, [0, 62]]),
      opacity: move([48, 100, linear], [63, 0]),
      to: 64,
    },
    {
      name: 'tick',
      shapes: [tick(14, 128, 50)],
      at: [72, 76],
      size: move([30, 100, leaving], [44, 0, linear], [118, 0, lively], [138, 100]),
    },
  ],
});

/** How wide a coin looks that turns over twice. */
const halfTurns = (thinnest: number) =>
  move(
    [40, [100, 100], leaving],
    [57, [thinnest, 100], arriving],
    [75, [100, 100], leaving],
    [92, [thinnest, 100], arriving],
    [112, [100, 100]],
  );
/** A coin that turns in the middle of a payment's round. */
export const payment_process = scene({
  name: 'Payment under way',
  size: [100, 100],
  length: 150,
  still: 0,
  layers: [
    {
      name: 'round',
      shapes: [tones.blue[0], tones.mint[1]].map((color, index) =>
        group(
          [
            shape([path('M50 12A38 38 0 0 1 86.1 38.1')], [line(color, 5)]),
            shape([path('M78.5 38.6L94.3 33.6L89.2 47.6Z')], [fill(color), line(color, 2)]),
          ],
          { pivot: [50, 50], turn: index * 180 },
        ),
      ),
      pivot: [50, 50],
      turn: move([0, 0], [75, 180], [150, 360]),
    },
    // Its edge never gets as thin as its face.
    {
      name: 'edge',
      shapes: [shape([oval(0, 0, 22.8)], [across([-23, -23, 46, 46], ['#F7A421', '#C96A05'])])],
      at: [50, 50.8],
      size: halfTurns(19),
    },
    { name: 'coin', shapes: [coin(23)], at: [50, 50], size: halfTurns(4) },
    { name: 'glints', shapes: [twinkle('#FFFFFF', [40, 38], 85, 108, 38)] },
  ],
});

/** A paid card: its tick is drawn, and paper flies. */
export const paymentDone = scene({
  name: 'Payment done',
  size: [100, 100],
  length: 180,
  still: 90,
  layers: [
    paper('paper', [50, 48], 52, 36, 96, [tones.gold[1], tones.blue[0], tones.mint[1], tones.violet[0]], {
      hollow: 0.7,
      size: 1.2,
    }),
    { name: 'shadow', shapes: [shadow(50, 90, 32)], pivot: [50, 90], size: move([0, 100], [90, 92], [180, 100]) },
    {
      name: 'card',
      shapes: [
        shape([rect(15, 27.8, 70, 46, 7)], [fill('#123A9E')]),
        shape([rect(15, 26, 70, 46, 7)], [across([15, 26, 70, 46], tones.blue)]),
        shape([path('M85 41C62 44 50 56 47 72H78A7 7 0 0 0 85 65Z')], [fill('#FFFFFF', 12)]),
        shape([rect(22, 35, 12, 9, 2.4)], [across([22, 35, 12, 9], tones.gold)]),
        shape([path('M23 56H44M23 63.5H35')], [line('#FFFFFF', 3, 80)]),
        shape([path('M18.6 33A5 5 0 0 1 23.6 28.4H74')], [line('#FFFFFF', 1.5, 50)]),
      ],
      at: move([0, [0, 0]], [90, [0, -3]], [180, [0, 0]]),
    },
    {
      name: 'tick',
      shapes: [tick(17, 36)],
      parent: 'card',
      at: [72, 68],
      size: move([22, 0, lively], [44, 100, linear], [158, 100, leaving], [172, 0]),
    },
  ],
});
