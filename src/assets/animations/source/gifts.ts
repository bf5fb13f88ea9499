/*
 * Draws gift boxes as Lottie scenes in a square of 100. `box` returns the body and the lid as two
 * lists of shapes, so that a scene can put them on separate layers and move the lid on its own.
 * `gift` adds the hop, the shadow and the floating bits or glints, and turns a `Wrapping` into a
 * finished scene; `giftMenu` takes the same body and lid but opens the box instead. The scenes are
 * built while the module loads, so the colours and small drawings they use have to be declared
 * above them.
 */
import {
  arriving,
  fill,
  group,
  type Layer,
  leaving,
  line,
  move,
  oval,
  path,
  rect,
  scene,
  shadeLine,
  shape,
} from './draw';
import { across, coin, shadow, type Tone, tones, twinkle } from './pieces';

type Wrapping = {
  name: string;
  /**
   * Read by position, from light to dark: the three make the gradients of body and lid, and the
   * darkest also shades the right side of the body.
   */
  box: Tone;
  /**
   * Same order as `box`. The first colour also paints the glints when there is no `bit`.
   */
  ribbon: Tone;
  /** What flies up beside the box, around 0, 0, some 12 across. */
  bit?: Layer['shapes'];
};

/** Box and lid for a square of 100: they hop, the lid lifts a little, and glints come out. */
const box = ([light, mid, deep]: Tone, [bright, band, dark]: Tone): [Layer['shapes'], Layer['shapes']] => [
  [
    shape([oval(50, 47, 27, 3.4)], [fill('#0B1B52', 70)]),
    shape([rect(21, 46, 58, 42, 5)], [across([21, 46, 58, 44], [light, mid, deep])]),
    shape([path('M58 46H74A5 5 0 0 1 79 51V83A5 5 0 0 1 74 88H58Z')], [fill(deep, 26)]),
    shape([rect(42, 46, 16, 42)], [across([42, 50, 16, 38], [bright, band, dark])]),
    shape([rect(21, 46, 58, 7, 3)], [fill('#0B1B52', 28)]),
  ],
  [
    group([
      // The bow: two loops with their insides, and the knot.
      shape([path('M50 33C46 17 29 10 25 19C22 27 36 34 50 34Z')], [shadeLine([25, 14], [50, 34], [bright, band])]),
      shape([path('M50 33C54 17 71 10 75 19C78 27 64 34 50 34Z')], [shadeLine([75, 14], [50, 34], [band, dark])]),
      shape([path('M45 31C41 22 32 18 30.5 21.5C29.5 25.5 37 30.5 45 31Z')], [fill(dark)]),
      shape([path('M55 31C59 22 68 18 69.5 21.5C70.5 25.5 63 30.5 55 31Z')], [fill(dark, 75)]),
    ]),
    shape([rect(16, 33, 68, 16, 4.5)], [across([16, 33, 68, 19], [light, mid, deep])]),
    shape([rect(18, 34.4, 64, 2.2, 1.1)], [fill('#FFFFFF', 38)]),
    shape([rect(41, 33, 18, 16)], [across([41, 33, 18, 16], [bright, band, dark])]),
    shape([rect(44, 27.5, 12, 9, 4)], [shadeLine([44, 27], [56, 37], [bright, dark])]),
  ],
];

/** A small hop, with the weight of a full box. */
const hop = {
  pivot: [50, 88],
  at: move([16, [50, 88]], [26, [50, 88], arriving], [42, [50, 82], leaving], [56, [50, 88]]),
  size: move(
    [10, [100, 100]],
    [24, [105, 93]],
    [36, [97.5, 103]],
    [54, [99, 101]],
    [62, [104, 95]],
    [76, [98.8, 101.2]],
    [90, [100, 100]],
  ),
  turn: move([26, 0], [40, -3], [58, 1.2], [78, 0]),
};
/**
 * Counted in the coordinates of the box, because the lid has the box as its parent: the hop
 * carries it, and these 5.5 units (49 to 43.5, highest at frame 46) come on top. The pivot is the
 * middle of the lid's lower edge (33 + 16 = 49), so it tilts around the place where it sits.
 */
const lidJump = {
  pivot: [50, 49],
  at: move([28, [50, 49], arriving], [46, [50, 43.5], leaving], [64, [50, 49]]),
  turn: move([28, 0], [46, 5], [64, 0]),
};

/** Bits that float up past the box, turn and fade. */
const floating = (bit: Layer['shapes'], x: number, y: number, size: number, start: number) =>
  group(bit, {
    at: move([start, [x, y + 16], arriving], [start + 80, [x + (x > 50 ? 4 : -4), y - 4]]),
    size: move([start, 0, arriving], [start + 24, size], [start + 52, size], [start + 80, 0]),
    turn: move([start, -30], [start + 80, 40]),
  });

/**
 * At frame 0 the box rests and the bits have size 0, which is why that frame can serve as `still`.
 * The last bit starts at 62 and is gone at 62 + 80 = 142, before the 168 frames are over, so the
 * loop closes without a jump. A bit that starts after 88 would be cut off.
 */
const gift = ({ name, box: tone, ribbon, bit }: Wrapping) => {
  const [body, lid] = box(tone, ribbon);
  // `scene` finds parents by layer name: if 'box' is renamed here, the lid's `parent` must follow,
  // or the lid stays behind while the box hops.
  return scene({
    name,
    size: [100, 100],
    length: 168,
    still: 0,
    layers: [
      { name: 'shadow', shapes: [shadow(50, 90, 31)], pivot: [50, 90], size: move([26, 100], [42, 86], [56, 100]) },
      { name: 'box', shapes: body, ...hop },
      { name: 'lid', shapes: lid, parent: 'box', ...lidJump },
      {
        name: 'bits',
        shapes: bit
          ? [floating(bit, 12, 30, 105, 36), floating(bit, 86, 25, 125, 46), floating(bit, 88, 62, 85, 62)]
          : [
              twinkle(ribbon[0], [13, 26], 105, 44),
              twinkle(ribbon[0], [88, 20], 125, 52),
              twinkle(ribbon[0], [91, 60], 75, 66),
            ],
      },
      { name: 'shine', shapes: [twinkle('#FFFFFF', [31, 60], 70, 92, 40)] },
    ],
  });
};

const petal = 'M0 0C-3.4-1.6-3-6 0-6C3-6 3.4-1.6 0 0Z';
/**
 * Five petals, 72 degrees apart, turn around 0, 0, where each petal has its foot. The middle comes
 * last and so covers the feet.
 */
const blossom = [
  ...[0, 72, 144, 216, 288].map((turn) => shape([path(petal)], [fill(tones.rose[0])], { turn })),
  shape([oval(0, 0, 1.5)], [fill(tones.gold[1])]),
];
/**
 * Each stroke runs through the centre and has a fork at both ends, so three turns of 60 degrees
 * give six arms.
 */
const flake = [0, 60, 120].map((turn) =>
  shape([path('M0-6V6M-2-4.6L0-2.8L2-4.6M-2 4.6L0 2.8L2 4.6')], [line('#8FC4FF', 1.3)], { turn }),
);
const heart = [
  shape(
    [path('M0 5.4C-7.6 0-5.8-5.2-2.8-5.2C-1.2-5.2-.3-4.2 0-3.2C.3-4.2 1.2-5.2 2.8-5.2C5.8-5.2 7.6 0 0 5.4Z')],
    [shadeLine([-4, -5], [4, 5], [tones.rose[0], tones.rose[1]])],
  ),
];
const star = [
  shape([path('M0-6L1.8-2.1L6-1.7L2.8 1.1L3.8 5.3L0 3L-3.8 5.3L-2.8 1.1L-6-1.7L-1.8-2.1Z')], [fill(tones.gold[1])]),
];
const leaf = [
  shape(
    [path('M0 6C-5 2-4.4-3.6 0-6.4C4.4-3.6 5 2 0 6Z')],
    [shadeLine([-4, 0], [4, 0], [tones.mint[0], tones.mint[1]])],
  ),
  shape([path('M0 5V-3')], [line(tones.mint[2], 0.8, 60)]),
];

/**
 * Ordered from light to dark, as `box` reads them.
 */
const cherry: Tone = ['#FF9A8F', '#E5383F', '#A3142A'];
const frost: Tone = ['#DDF3FF', '#8CC9F2', '#4C8BC9'];
const meadow: Tone = ['#C9F0A0', '#7CC84F', '#3F8F35'];

export const giftBox = gift({ name: 'Gift', box: tones.blue, ribbon: tones.gold });
export const giftBoxBlue = gift({ name: 'Blue gift', box: ['#8CC6FF', '#398FDA', '#1858A2'], ribbon: tones.ice });
export const giftBoxCold = gift({ name: 'Cold gift', box: frost, ribbon: tones.blue, bit: flake });
export const giftBoxGreen = gift({ name: 'Green gift', box: tones.mint, ribbon: tones.gold, bit: leaf });
export const giftBoxPink = gift({ name: 'Pink gift', box: tones.rose, ribbon: tones.ice, bit: heart });
export const giftBoxPurple = gift({ name: 'Purple gift', box: tones.violet, ribbon: tones.gold, bit: star });
export const giftBoxRed = gift({ name: 'Red gift', box: cherry, ribbon: tones.gold });
export const giftBoxSpring = gift({ name: 'Spring gift', box: meadow, ribbon: tones.rose, bit: blossom });

/**
 * The two arcs bend inwards and cut a round notch of radius 1.8 into either side.
 */
const ticket = [
  shape(
    [path('M-9-5.5H9V-1.8A1.8 1.8 0 0 0 9 1.8V5.5H-9V1.8A1.8 1.8 0 0 0-9-1.8Z')],
    [shadeLine([-9, -5], [9, 5], [tones.mint[0], tones.mint[1]])],
  ),
  shape([path('M3.5-3.4V3.4')], [line('#FFFFFF', 1, 80)]),
  shape([path('M-5.5-1.4H0M-5.5 1.6H-1.5')], [line('#FFFFFF', 1.3, 90)]),
];
/**
 * Starts small at 44, 62, is in place after 34 frames, drifts 2.5 up until frame 66 and is back
 * after 96. The tilt follows the distance from the middle: for x = 14 it is (14 - 44) / 3 = -10
 * degrees, so things lean to the side they fly to. 44, 62 lies just below the upper edge of the
 * menu's box, which is drawn over them.
 */
const out = (shapes: Layer['shapes'], x: number, y: number, start: number): Layer['shapes'][number] =>
  group(shapes, {
    at: move([start, [44, 62], arriving], [start + 34, [x, y]], [start + 66, [x, y - 2.5]], [start + 96, [44, 62]]),
    size: move([start, 30, arriving], [start + 30, 100], [start + 70, 100], [start + 96, 30]),
    turn: move([start, -40, arriving], [start + 34, (x - 44) / 3], [start + 66, (x - 44) / 4], [start + 96, 30]),
  });
/**
 * At 74 percent and with its foot at 44, 92 the box leaves room above for the things. The lid's
 * keys are in the box's own coordinates: 87, 84 lands at 44 + 37 × 0.74 = 71.4 and 92 - 4 × 0.74 =
 * 89. If the box is moved or resized, the start point in `out` must be moved by hand.
 */
const [menuBody, menuLid] = box(tones.violet, tones.gold);
/** The lid opens, what is inside comes up for a look, and goes back. */
export const giftMenu = scene({
  name: 'Gifts',
  size: [100, 100],
  length: 200,
  still: 74,
  layers: [
    { name: 'shadow', shapes: [shadow(44, 92, 34)] },
    {
      name: 'things',
      shapes: [out(ticket, 14, 44, 34), out([group(star, { size: 175 })], 58, 30, 42), out([coin(9.5)], 33, 22, 26)],
      // Nothing of them shows once the lid has closed.
      opacity: move([24, 0], [28, 100], [136, 100], [142, 0]),
    },
    {
      name: 'box',
      shapes: menuBody,
      pivot: [50, 88],
      at: [44, 92],
      size: move(
        [8, [74, 74]],
        [20, [77, 69]],
        [34, [73, 75.5]],
        [50, [74, 74]],
        [142, [74, 74]],
        [152, [76.5, 71]],
        [170, [74, 74]],
      ),
    },
    {
      name: 'lid',
      shapes: menuLid,
      parent: 'box',
      pivot: [82, 48],
      turn: move([18, 0, arriving], [42, 66], [118, 66], [146, 0]),
      at: move([18, [82, 48], arriving], [42, [87, 84]], [118, [87, 84]], [146, [82, 48]]),
    },
  ],
});
