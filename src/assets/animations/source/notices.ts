/*
 * Builds five scenes for notices: scanning a code, an empty search, a letter that waits, a start
 * and an identity check. The small functions between them return parts that repeat within one
 * scene, placed by their arguments, and the scenes list their layers from back to front for
 * `scene`. Four of them use frame 0 as `still`, since their picture is complete from the
 * beginning; the identity check has its result only at the end and so uses 239, the last of its
 * 240 frames. Frames are plain numbers, so layers that belong together in time must be changed
 * together.
 */
import { fill, line, linear, lively, move, oval, path, rect, scene, shadeLine, shadeRound, shape, trim } from './draw';
import { across, coin, glow, shadow, tones, twinkle } from './pieces';

/** The corners of a frame, and a line of light that runs over what the camera sees. */
export const scanQR = scene({
  name: 'Scan',
  size: [260, 260],
  length: 180,
  still: 0,
  layers: [
    {
      name: 'corners',
      shapes: [0, 90, 180, 270].map((turn) =>
        shape([path('M-112-74V-96A16 16 0 0 1-96-112H-74')], [line('#FFFFFF', 6)], { turn }),
      ),
      at: [130, 130],
      size: move([0, 100], [45, 96.5], [90, 100], [135, 96.5], [180, 100]),
    },
    ...[0, 1].map((back) => ({
      name: back ? 'way up' : 'way down',
      shapes: [
        shape(
          [rect(30, back ? 0 : -46, 200, 46)],
          [shadeLine([0, 0], [0, back ? 46 : -46], ['#35D6FFFF', '#35D6FF00'], 46)],
        ),
        shape([rect(26, -1.5, 208, 3, 1.5)], [fill('#8DEBFF')]),
      ],
      at: move([back * 90, [0, back ? 226 : 34]], [back * 90 + 90, [0, back ? 34 : 226]]),
      opacity: move([back * 90, 0, linear], [back * 90 + 12, 100], [back * 90 + 78, 100], [back * 90 + 90, 0]),
      from: back * 90,
      to: back * 90 + 90,
    })),
  ],
});

/**
 * The leaf is drawn with its foot at 0, 0 and its tip at 0, -34, so `x` and `y` say where it
 * stands, and `turn` and `size` leave the foot in place. A negative turn leans it to the left: at
 * 88, 188 with -16 degrees and 110 percent it is 37.4 long and its tip comes to about 78, 152. Two
 * leaves with the same foot and opposite turns look like one plant. The gradient is given in the
 * leaf's own coordinates and turns and grows with it.
 */
const leaf = (x: number, y: number, turn: number, size: number) =>
  shape([path('M0 0C-9-10-8-24 0-34C8-24 9-10 0 0Z')], [shadeLine([-8, -30], [8, 0], [tones.mint[0], tones.mint[1]])], {
    at: [x, y],
    turn,
    size,
  });
/**
 * One entry of the list: a dot and two bars, whose widths are `first` and `second`. `y` is the top
 * of the entry, which reaches down to `y` + 17. The four entries stand 29 apart, from 66 to 153,
 * so the last one ends at 170, above the sheet's lower edge at 26 + 158 = 184; a fifth at 182
 * would run over it. The bars begin at 133 and the sheet ends at 253, so a width has to stay well
 * under 120. The result is a list and must be spread into the shapes.
 */
const row = (y: number, first: number, second: number) => [
  shape([oval(118, y + 9, 8)], [fill('#DCE8FB')]),
  shape([rect(133, y + 3, first, 5, 2.5)], [fill('#C9DAF6')]),
  shape([rect(133, y + 12, second, 4, 2)], [fill('#E2ECFB')]),
];
/** A magnifier looks over a list that has nothing in it. */
export const emptySearch = scene({
  name: 'Nothing found',
  size: [350, 220],
  length: 300,
  still: 0,
  layers: [
    {
      name: 'ground',
      shapes: [
        shape(
          [path('M60 120C48 66 96 24 158 32C206 14 282 30 296 88C316 140 276 184 206 182C150 196 72 184 60 120Z')],
          [shadeLine([90, 30], [270, 190], ['#EAF3FF', '#F6FAFF'])],
        ),
        shadow(175, 190, 92, 22),
        leaf(88, 188, -16, 110),
        leaf(88, 188, 18, 82),
        leaf(266, 188, 14, 92),
      ],
    },
    {
      name: 'coin',
      shapes: [coin(12)],
      at: move([0, [74, 66]], [150, [74, 57]], [300, [74, 66]]),
      turn: move([0, -12], [150, 8], [300, -12]),
    },
    {
      name: 'sheet',
      shapes: [
        shape([rect(97, 30, 156, 158, 14)], [fill('#1A55DC', 12)]),
        shape([rect(97, 26, 156, 158, 14)], [shadeLine([97, 26], [253, 184], ['#FFFFFF', '#F4F8FF'])]),
        shape(
          [path('M111 26H239A14 14 0 0 1 253 40V52H97V40A14 14 0 0 1 111 26Z')],
          [across([97, 26, 156, 26], tones.blue)],
        ),
        shape([oval(112, 39, 3.4), oval(123, 39, 3.4), oval(134, 39, 3.4)], [fill('#FFFFFF', 75)]),
        ...row(66, 78, 46),
        ...row(95, 62, 84),
        ...row(124, 86, 38),
        ...row(153, 54, 70),
      ],
    },
    {
      name: 'magnifier',
      shapes: [
        shape([path('M20 20L45 45')], [line('#122A73', 13)]),
        shape([path('M20 20L45 45')], [line(tones.royal[0], 9)]),
        shape([path('M31 31L45 45')], [line(tones.gold[1], 9)]),
        shape([oval(0, 0, 29)], [fill('#E3F0FF', 82)]),
        shape([oval(0, 0, 29)], [shadeRound([-8, -10], 40, ['#FFFFFFCC', '#9CC7FF55'])]),
        shape([oval(0, 1.6, 29)], [line('#122A73', 7, 35)]),
        shape([oval(0, 0, 29)], [line(tones.royal[1], 7)]),
        shape([path('M-20-6A21 21 0 0 1-5-20.5')], [line('#FFFFFF', 4, 95)]),
      ],
      at: move([0, [214, 132]], [75, [150, 100]], [150, [206, 84]], [225, [146, 142]], [300, [214, 132]]),
      turn: move([0, 4], [75, -8], [150, 6], [225, -4], [300, 4]),
    },
    {
      name: 'glints',
      shapes: [twinkle(tones.gold[1], [280, 62], 120, 30, 70), twinkle(tones.blue[0], [64, 122], 90, 170, 70)],
    },
  ],
});

/** An envelope whose letter looks out, and a clock that tells that it waits for its reader. */
export const unVerifyEmail = scene({
  name: 'Waiting letter',
  size: [100, 100],
  length: 180,
  still: 0,
  layers: [
    { name: 'shadow', shapes: [shadow(48, 91, 38)] },
    {
      name: 'back',
      shapes: [shape([path('M11 44L43 25A9 9 0 0 1 53 25L85 44V60H11Z')], [across([11, 16, 74, 44], tones.royal)])],
    },
    {
      name: 'letter',
      shapes: [
        shape([rect(20, 20, 56, 56, 5)], [shadeLine([20, 20], [76, 76], ['#FFFFFF', '#E4EEFD'])]),
        shape([path('M28 31H50')], [line(tones.blue[1], 4)]),
        shape([path('M28 41H68M28 49H62')], [line('#BDD0F0', 3.2)]),
      ],
      at: move([0, [0, 0]], [60, [0, -7]], [120, [0, -5]], [180, [0, 0]]),
    },
    {
      name: 'front',
      shapes: [
        shape(
          [path('M11 44L48 68L85 44V80A8 8 0 0 1 77 88H19A8 8 0 0 1 11 80Z')],
          [across([11, 44, 74, 44], tones.blue)],
        ),
        shape(
          [path('M13.4 85.6L42 62.6A9.6 9.6 0 0 1 54 62.6L82.6 85.6A8 8 0 0 1 77 88H19A8 8 0 0 1 13.4 85.6Z')],
          [across([13, 60, 70, 28], tones.blue), line('#0E3FB0', 0.8, 30)],
        ),
        shape([path('M12.4 46.4L46 68')], [line('#FFFFFF', 1.4, 45)]),
      ],
    },
    {
      name: 'clock',
      shapes: [
        shape([oval(0, 1.6, 16)], [fill('#C96A05')]),
        shape([oval(0, 0, 16)], [across([-16, -16, 32, 32], tones.gold)]),
        shape([oval(0, 0, 11.6)], [fill('#FFFFFF')]),
        shape([path('M0 0H4.8')], [line('#16275A', 2.4)], { turn: move([0, 0, linear], [180, 30]) }),
        shape([path('M0 0V-8')], [line('#1F78FF', 1.9)], { turn: move([0, 0], [90, 180], [180, 360]) }),
        shape([oval(0, 0, 1.7)], [fill('#16275A')]),
      ],
      at: [80, 78],
      turn: move([100, 0], [108, -9], [118, 8], [128, -5], [138, 0]),
    },
  ],
});

/**
 * A line that falls through the picture in 36 frames. It waits above the upper edge and stops
 * below the lower one: with a length of 12 it goes from -16 to 104, so at first it covers -16 to
 * -4. The 4 units to spare hide the round ends too, which add half of `width`. It is therefore
 * unseen before `start` and after its fall, without any opacity. `start` may be 84 at most in a
 * scene of 120 frames, as 84 + 36 = 120; a later one would vanish halfway when the loop begins
 * again. Linear, so that it doesn't slow down at the ends.
 */
const streak = (x: number, length: number, start: number, width = 2.4) =>
  shape([path(`M${x} 0V${length}`)], [line('#9CC7FF', width, 85)], {
    at: move([start, [0, -length - 4], linear], [start + 36, [0, 104]]),
  });
/**
 * The pivot at 50, 70 is where the flame leaves the rocket, so it flickers downwards while its
 * root stays put; `d` has to start at that height. Eleven beats, 12 frames apart, fill 0 to 120,
 * and the first and last are both even, so the loop closes; another length of the scene needs
 * another even number of steps. Only whether `shift` is odd matters: with 0 and 1 the inner flame
 * is long (118 percent) while the outer one is short (92), and the other way round. The colours
 * are copied because the gradient takes a list that isn't readonly.
 */
const flame = (d: string, color: readonly [string, string], shift: number) =>
  shape([path(d)], [shadeLine([0, 70], [0, 96], [...color])], {
    pivot: [50, 70],
    size: move(
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((beat): [number, number[]] => [
        beat * 12,
        (beat + shift) % 2 ? [88, 118] : [104, 92],
      ]),
    ),
  });
/** A rocket on its way up. */
export const starting = scene({
  name: 'Start',
  size: [100, 100],
  length: 120,
  still: 0,
  layers: [
    {
      name: 'sky',
      shapes: [
        streak(14, 12, 0),
        streak(84, 14, 18),
        streak(26, 8, 46, 2),
        streak(74, 9, 66, 2),
        streak(90, 8, 80, 2),
        streak(10, 10, 84),
      ],
    },
    {
      name: 'rocket',
      shapes: [
        flame('M41 70C38 82 45 88 50 97C55 88 62 82 59 70Z', [tones.gold[1], tones.coral[1]], 0),
        flame('M45 70C43.5 77 47 81 50 86C53 81 56.5 77 55 70Z', ['#FFFFFF', tones.gold[0]], 1),
        shape([path('M36 48C27 53 23 61 24.5 73L38 66Z')], [across([24, 48, 14, 25], tones.coral)]),
        shape([path('M64 48C73 53 77 61 75.5 73L62 66Z')], [across([62, 48, 14, 25], tones.coral)]),
        shape(
          [path('M50 6C63 16 68 32 66 48C65 58 62 65 59 70H41C38 65 35 58 34 48C32 32 37 16 50 6Z')],
          [across([33, 6, 34, 64], ['#FFFFFF', '#E6EFFC', '#A9BEE0'])],
        ),
        shape(
          [path('M50 6C56.6 11 61 17.6 63.6 25H36.4C39 17.6 43.4 11 50 6Z')],
          [across([36, 6, 28, 19], tones.coral)],
        ),
        shape([oval(50, 39, 9)], [across([41, 30, 18, 18], tones.royal)]),
        shape([oval(50, 39, 6.2)], [across([44, 33, 12, 12], ['#CFF1FF', tones.blue[0], tones.blue[1]])]),
        shape([path('M46.6 38A4 4 0 0 1 49.4 35.4')], [line('#FFFFFF', 1.6)]),
        shape([rect(40.6, 66, 18.8, 5, 2)], [across([40, 66, 19, 5], tones.royal)]),
      ],
      pivot: [50, 52],
      size: 90,
      at: move([0, [50, 51]], [30, [50.7, 48]], [60, [50, 51]], [90, [49.3, 48]], [120, [50, 51]]),
      turn: move([0, 0], [30, 1.6], [60, 0], [90, -1.6], [120, 0]),
    },
  ],
});

/**
 * Two bars in the same place: the grey one is there from the start, and the blue one covers it
 * within 8 frames from `seen` on. The calls go down the card in steps of 14 and later by 18 frames
 * each, at 70, 88, 106 and 124, so the lines fill from top to bottom. The last is done at 124 + 8
 * = 132, just when the light starts to fade, and the shield follows at 148. Nothing ties `seen` to
 * the light's keys, so a new speed of the light means new numbers here. The bars begin at 92 and
 * the card ends at 178, which leaves 86 for `length`.
 */
const detail = (y: number, length: number, seen: number) => [
  shape([rect(92, y, length, 5, 2.5)], [fill('#BDD0F0')]),
  shape([rect(92, y, length, 5, 2.5)], [fill(tones.blue[1])], { opacity: move([seen, 0], [seen + 8, 100]) }),
];
/** An identity card is read from top to bottom, and found to be good. */
export const identityCheck = scene({
  name: 'Identity check',
  size: [200, 200],
  length: 240,
  still: 239,
  layers: [
    { name: 'ground', shapes: [glow(100, 96, 96, '#CFE2FF', 80), shadow(100, 172, 74)] },
    {
      name: 'card',
      shapes: [
        shape([rect(22, 50, 156, 104, 13)], [fill('#1A55DC', 14)]),
        shape([rect(22, 46, 156, 104, 13)], [shadeLine([22, 46], [178, 150], ['#FFFFFF', '#E9F1FD'])]),
        shape(
          [path('M35 46H165A13 13 0 0 1 178 59V67H22V59A13 13 0 0 1 35 46Z')],
          [across([22, 46, 156, 21], tones.blue)],
        ),
        shape([rect(34, 53.5, 34, 5, 2.5)], [fill('#FFFFFF', 85)]),
        shape([oval(166, 56, 4.5)], [fill(tones.gold[1])]),
        shape([rect(34, 78, 46, 58, 7)], [shadeLine([34, 78], [80, 136], [tones.sky[0], tones.sky[2]])]),
        shape([path('M39 136A18 19 0 0 1 75 136Z')], [across([39, 117, 36, 19], tones.royal)]),
        shape([oval(57, 103, 12.5, 14)], [shadeLine([46, 90], [68, 116], ['#FFDDC2', '#F0B48E'])]),
        shape(
          [path('M43.6 101C42 88 50 84 58 85C67 85 72 92 70.2 101C67 95 62 93 57 93C51 93 46 96 43.6 101Z')],
          [fill('#7A4324')],
        ),
        ...detail(82, 62, 70),
        ...detail(96, 46, 88),
        ...detail(110, 68, 106),
        ...detail(124, 38, 124),
      ],
    },
    {
      name: 'light',
      shapes: [
        shape([rect(14, -26, 172, 26)], [shadeLine([0, 0], [0, -26], ['#35D6FFAA', '#35D6FF00'])]),
        shape([rect(10, -1.5, 180, 3, 1.5)], [fill('#18B5F0')]),
      ],
      at: move([30, [0, 44]], [140, [0, 154]]),
      opacity: move([30, 0, linear], [40, 100], [132, 100], [144, 0]),
    },
    {
      name: 'shield',
      shapes: [
        shape(
          [path('M0-33C9-26 19-24 28-24V-2C28 16 15 28 0 34C-15 28-28 16-28-2V-24C-19-24-9-26 0-33Z')],
          [fill('#0C7A67')],
          { at: [0, 2.5] },
        ),
        shape(
          [path('M0-33C9-26 19-24 28-24V-2C28 16 15 28 0 34C-15 28-28 16-28-2V-24C-19-24-9-26 0-33Z')],
          [across([-28, -33, 56, 67], tones.mint)],
        ),
        shape([path('M-13 0L-3 10L14-9'), trim(0, move([172, 0], [196, 100]))], [line('#FFFFFF', 7)]),
      ],
      at: [152, 138],
      size: move([148, 0, lively], [176, 100]),
      from: 148,
    },
    {
      name: 'glints',
      shapes: [
        twinkle(tones.gold[1], [186, 96], 110, 180, 56),
        twinkle(tones.blue[0], [112, 168], 80, 190, 48),
        twinkle(tones.gold[1], [24, 40], 90, 184, 54),
      ],
    },
  ],
});
