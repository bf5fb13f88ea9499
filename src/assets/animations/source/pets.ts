/*
 * Builds four animated scenes of puppies and birds as data, once, when the module loads. Small
 * helpers draw the parts around fixed points of their own and take the frames of their movement as
 * arguments, so the puppy scenes share one head and the birds one body, each with its own timing.
 * The helpers are constants that the scenes call at once, so they must stay above them. Movements
 * end on the value they began with, or at a moment when the part is invisible, which lets a scene
 * repeat without a jump.
 */
import { arriving, fill, group, line, move, oval, path, scene, shadeRound, shape } from './draw';
import { across, shadow, tones, twinkle } from './pieces';

/**
 * The first colour is used for more than the nose: it also fills the dark of the eyes, including
 * those of the birds, and draws the mouth, so a change shows in every scene here. The second is
 * the shaded end of the ears, and the third appears only when the head laughs.
 */
const [nose, dark, tongue] = ['#3A2417', '#7A4420', '#FF7C93'];

/** Eyes of a pet that blink together at the given frames. */
const eyes = (points: [number, number][], radius: number, blinks: number[]) =>
  group(
    points.map(([x, y]) =>
      group([
        shape([oval(x, y, radius, radius * 1.12)], [fill(nose)]),
        shape([oval(x - radius * 0.3, y - radius * 0.4, radius * 0.34)], [fill('#FFFFFF')]),
      ]),
    ),
    {
      pivot: [0, points[0]![1]],
      size: move(
        ...blinks.flatMap((at): [number, number[]][] => [
          [at, [100, 100]],
          [at + 5, [100, 8]],
          [at + 10, [100, 100]],
        ]),
      ),
    },
  );

/**
 * One outline serves both ears. It is drawn with its root near 0, 0 and hangs down to the left, so
 * the turn swings it from where it joins the head. Side 1 puts the root at 50 - 17 = 33 and keeps
 * the outline as it is; side -1 puts it at 67 and mirrors it through a width of -100. The shading
 * box is in the ear's own coordinates, not the head's. The head hands the same swing to both ears,
 * so they always move at the same frames.
 */
const ear = (side: 1 | -1, swing: ReturnType<typeof move<number>>) =>
  shape(
    [path('M0 0C-12-3-20 5-21 18C-22 28-15 33-9 28C-3 22 0 12 2 6Z')],
    [across([-21, -2, 23, 33], ['#C07A40', '#9A5A2A', dark])],
    {
      at: [50 - side * 17, 27],
      size: [side * 100, 100],
      turn: swing,
    },
  );

/** A puppy's head some 62 wide around 50, 44. */
const head = (blinks: number[], swing: ReturnType<typeof move<number>>, laughs = false) => [
  shape(
    [path('M50 14C68 14 78 26 78 42C78 60 66 70 50 70C34 70 22 60 22 42C22 26 32 14 50 14Z')],
    [across([22, 14, 56, 56], tones.fur)],
  ),
  shape([path('M50 14C54 22 55 32 54.5 40H45.5C45 32 46 22 50 14Z')], [fill('#FFF3E2')]),
  shape(
    [path('M50 40C60 40 66.5 47 66 55.5C65.5 64 58.5 68.6 50 68.6C41.5 68.6 34.5 64 34 55.5C33.5 47 40 40 50 40Z')],
    [across([34, 40, 32, 28], ['#FFFFFF', '#FFF3E2', '#F3DABB'])],
  ),
  ...(laughs
    ? [
        shape([path('M43 57.5C45 66.5 55 66.5 57 57.5Z')], [fill('#8C2B33')]),
        shape([path('M45.4 62C46 70.5 54 70.5 54.6 62C52 59.6 48 59.6 45.4 62Z')], [fill(tongue)], {
          pivot: [50, 61],
          size: move(
            [0, [100, 100]],
            [15, [100, 114]],
            [30, [100, 100]],
            [45, [100, 114]],
            [60, [100, 100]],
            [75, [100, 114]],
            [90, [100, 100]],
            [105, [100, 114]],
            [120, [100, 100]],
          ),
        }),
      ]
    : []),
  shape([path('M50 52V57M50 57C48 60.5 43.5 60 42 57.5M50 57C52 60.5 56.5 60 58 57.5')], [line(nose, 1.8)]),
  shape(
    [path('M50 53.5C46.5 53.5 43.8 49.5 44.2 47.4C44.6 45.4 55.4 45.4 55.8 47.4C56.2 49.5 53.5 53.5 50 53.5Z')],
    [fill(nose)],
  ),
  shape([oval(48, 47.8, 1.9, 0.9)], [fill('#FFFFFF', 55)]),
  eyes(
    [
      [37.5, 40],
      [62.5, 40],
    ],
    4,
    blinks,
  ),
  shape([oval(32, 50, 4, 2.6), oval(68, 50, 4, 2.6)], [fill('#FF8F7A', 38)]),
  ear(1, swing),
  ear(-1, swing),
];

/** A puppy that looks over the edge of its round window. */
export const menuPet = scene({
  name: 'Puppy',
  size: [100, 100],
  length: 240,
  still: 0,
  layers: [
    {
      name: 'window',
      shapes: [
        shape([oval(50, 51.4, 46)], [fill('#123A9E')]),
        shape([oval(50, 50, 46)], [across([4, 4, 92, 92], tones.blue)]),
        shape([path('M10.5 42A41 41 0 0 1 35 12')], [line('#FFFFFF', 2, 55)]),
      ],
    },
    { name: 'inside', shapes: [shape([path('M-10-20H110V50H96A46 46 0 0 1 4 50H-10Z')], [fill('#000000')])] },
    {
      name: 'head',
      inside: 'inside',
      shapes: [
        shape([path('M30 70C26 84 24 96 24 110H76C76 96 74 84 70 70Z')], [across([24, 70, 52, 40], tones.fur)]),
        shape(
          [path('M29 72C40 80 60 80 71 72L72.5 77.5C61 86 39 86 27.5 77.5Z')],
          [across([27, 72, 46, 12], tones.coral)],
        ),
        shape([oval(50, 84.6, 4.6)], [across([45, 80, 9, 9], tones.gold)]),
        ...head([70, 84, 190], move([30, 0], [42, 12], [54, -4], [66, 0], [150, 0], [162, 10], [176, -3], [188, 0])),
      ],
      pivot: [50, 90],
      at: move([0, [50, 93]], [60, [50, 91]], [120, [50, 93]], [180, [50, 91]], [240, [50, 93]]),
      turn: move([20, 0], [44, -7], [104, -7], [134, 6], [196, 6], [226, 0]),
      size: 92,
    },
  ],
});

/**
 * Swings between -reach and reach with one key per beat, including one at frame 0 and one at the
 * end. A length of 120 with a beat of 10 gives 120 / 10 + 1 = 13 keys: -15 at frame 0, 15 at frame
 * 10, and so on to -15 at frame 120. The length must be an even number of beats; with 11 beats the
 * last key would be 15 and the tail would jump when the scene repeats. If the beat doesn't divide
 * the length, the last key falls before the end.
 */
const wag = (length: number, beat: number, reach: number) =>
  move(
    ...Array.from({ length: length / beat + 1 }, (_, index): [number, number] => [
      index * beat,
      index % 2 ? reach : -reach,
    ]),
  );

/** A puppy that sits, wags its tail and laughs. */
export const petDogHappy = scene({
  name: 'Happy puppy',
  size: [120, 120],
  length: 120,
  still: 0,
  layers: [
    { name: 'shadow', shapes: [shadow(60, 113, 44)] },
    {
      name: 'tail',
      shapes: [
        shape([path('M0 0C10 0 20-8 19-20')], [line('#9A5A2A', 9)]),
        shape([path('M17-12C18.6-14.6 19-17 19-20')], [line('#FFF3E2', 9)]),
      ],
      at: [80, 102],
      turn: wag(120, 10, 15),
    },
    {
      name: 'body',
      shapes: [
        shape([path('M40 66C33 80 31 96 32 112H88C89 96 87 80 80 66Z')], [across([31, 66, 58, 46], tones.fur)]),
        shape(
          [path('M48 70C44 84 46 100 50 112H70C74 100 76 84 72 70Z')],
          [across([46, 70, 28, 42], ['#FFFFFF', '#FFF3E2', '#F3DABB'])],
        ),
        shape([oval(41, 107, 11, 6.6), oval(79, 107, 11, 6.6)], [across([30, 100, 60, 14], tones.fur)]),
        shape(
          [oval(50.5, 109.4, 7.6, 4.8), oval(69.5, 109.4, 7.6, 4.8)],
          [across([43, 104, 34, 10], ['#FFFFFF', '#FFF3E2', '#E7C79E'])],
        ),
        shape([path('M41 68C50 77 70 77 79 68L81 74C70 84 50 84 39 74Z')], [across([39, 68, 42, 14], tones.royal)]),
        shape([oval(60, 82, 4.8)], [across([55, 77, 10, 10], tones.gold)]),
      ],
      pivot: [60, 112],
      size: move([0, [100, 100]], [30, [99, 102]], [60, [100, 100]], [90, [99, 102]], [120, [100, 100]]),
    },
    {
      name: 'head',
      shapes: head([46, 104], move([0, 0], [30, 7], [60, 0], [90, 7], [120, 0]), true),
      pivot: [50, 66],
      at: move([0, [60, 69]], [30, [60, 66.5]], [60, [60, 69]], [90, [60, 66.5]], [120, [60, 69]]),
      turn: move([0, -4], [60, 4], [120, -4]),
    },
  ],
});

/**
 * A bird around 0, 0 that looks to the right, listed from back to front: tail, body, belly, beak,
 * wing. Legs and eyes are left to the caller, which puts the legs before these shapes and the eyes
 * after them, so that the body covers the tops of the legs but not the eyes. The tone needs three
 * colours, because tail and wing take the third to stand out from the body. The wing turns around
 * 3, -1, close to its front tip. To look left, a bird is mirrored as a whole by a negative width,
 * as the red one is.
 */
const feathers = (tone: readonly string[], wing: ReturnType<typeof move<number>>) => [
  shape([path('M-15 4L-31 10L-28 1Z')], [fill(tone[2]!)]),
  shape(
    [path('M-18 3C-16-9-6-17 5-16C15-15 19-7 17 1C15 11 6 16-4 15C-12 14-17 10-18 3Z')],
    [across([-18, -16, 36, 32], tone)],
  ),
  shape([path('M-6 14C3 15 12 9 16 1C9 3-2 5-6 14Z')], [fill('#FFFFFF', 60)]),
  shape([path('M16-7L25-3.4L16-1Z')], [across([16, -7, 9, 6], tones.gold)]),
  shape([path('M4-2C-4-4-14-1-20 7C-10 11 1 9 4-2Z')], [fill(tone[2]!)], { pivot: [3, -1], turn: wing }),
];
/**
 * Two strokes of the wing in 30 frames, the second a little weaker, with rest at both ends. The
 * blue bird starts it at 30, which gives keys at 30, 37, 44, 51 and 60. Its hop leaves the branch
 * at 36, peaks at 48 and lands at 64, so the wing is already moving at take-off and folded just
 * before landing. The two are timed separately: whoever moves the hop must move this start too.
 */
const flap = (start: number) => move([start, 0], [start + 7, 52], [start + 14, -6], [start + 21, 46], [start + 30, 0]);
/**
 * A pair of joined notes that lives for 70 frames: it fades in over 12, stays full until 44 and is
 * gone at 70, while it drifts 6 to the right and 18 up. The one that starts at 112 from 62, 42
 * ends at frame 182 at 68, 24. Place and angle don't return to their first values, and that goes
 * unseen only because the opacity is 0 at both ends. The start plus 70 must therefore stay within
 * the length of the scene, or the note would be cut off while still visible.
 */
const note = (x: number, y: number, start: number, color: string) =>
  group(
    [
      shape([path('M1.6 0V-11L9.6-13V-2.4')], [line(color, 1.8)]),
      shape([oval(-0.6, 0.4, 2.7, 2.1), oval(7.4, -2, 2.7, 2.1)], [fill(color)]),
    ],
    {
      at: move([start, [x, y], arriving], [start + 70, [x + 6, y - 18]]),
      opacity: move([start, 0], [start + 12, 100], [start + 44, 100], [start + 70, 0]),
      turn: move([start, -10], [start + 34, 10], [start + 70, -6]),
    },
  );

/** Two birds on a branch: one sings, the other hops. */
export const petBirds = scene({
  name: 'Birds',
  size: [120, 100],
  length: 240,
  still: 40,
  layers: [
    {
      name: 'branch',
      shapes: [
        shape([path('M4 84C30 76 52 82 74 79C92 77 104 72 116 73')], [line('#8A5A34', 6.5)]),
        shape([path('M5 82.4C30 74.6 52 80.4 74 77.4')], [line('#C08A5A', 1.6)]),
        shape([path('M0 0C-6-7-5-16 0-23C5-16 6-7 0 0Z')], [across([-5, -23, 10, 23], tones.green)], {
          at: [104, 74],
          turn: 42,
        }),
        shape([path('M0 0C-6-7-5-16 0-23C5-16 6-7 0 0Z')], [across([-5, -23, 10, 23], tones.green)], {
          at: [22, 80],
          turn: 196,
          size: 80,
        }),
        shape([path('M0 0C-6-7-5-16 0-23C5-16 6-7 0 0Z')], [across([-5, -23, 10, 23], tones.mint)], {
          at: [14, 80],
          turn: -34,
          size: 86,
        }),
      ],
      pivot: [4, 84],
      turn: move([0, 0], [62, 0], [72, 1], [86, -0.4], [100, 0]),
    },
    {
      name: 'blue bird',
      shapes: [
        shape([path('M-3 13V20M4 13V20')], [line('#C96A05', 2)]),
        ...feathers(tones.blue, flap(30)),
        eyes([[8, -7]], 2.6, [10, 120]),
      ],
      at: move(
        [28, [37, 61]],
        [36, [37, 61], arriving],
        [48, [40, 46]],
        [64, [39, 61]],
        [150, [39, 61], arriving],
        [160, [38, 55]],
        [170, [37, 61]],
      ),
      turn: move([28, 0], [46, -9], [64, 0]),
    },
    {
      name: 'red bird',
      shapes: [
        group(
          [
            shape([path('M-3 13V20M4 13V20')], [line('#C96A05', 2)]),
            ...feathers(tones.coral, move([120, 0], [128, 18], [138, 0], [148, 18], [158, 0])),
            eyes([[8, -7]], 2.6, [84, 210]),
          ],
          { size: [-92, 92] },
        ),
      ],
      pivot: [0, 18],
      at: [87, 75],
      size: move(
        [100, [100, 100]],
        [112, [103, 94]],
        [126, [97, 105]],
        [140, [102, 97]],
        [154, [98, 104]],
        [170, [100, 100]],
      ),
      turn: move([100, 0], [126, 6], [154, 3], [170, 0]),
    },
    { name: 'song', shapes: [note(62, 42, 112, tones.violet[1]), note(54, 36, 138, tones.blue[1])] },
  ],
});

/** A puppy in a space suit that floats past a planet. */
export const petDogAstronaut = scene({
  name: 'Puppy in space',
  size: [120, 120],
  length: 300,
  still: 0,
  layers: [
    {
      name: 'space',
      shapes: [
        shape([oval(60, 60, 57)], [across([3, 3, 114, 114], tones.night)]),
        shape([oval(60, 60, 57)], [shadeRound([86, 32], 52, ['#6F5BF0FF', '#6F5BF000'], 45)]),
        shape(
          [
            oval(26, 40, 1.3),
            oval(40, 20, 1),
            oval(96, 72, 1.4),
            oval(88, 94, 1),
            oval(20, 74, 1.1),
            oval(66, 14, 1.2),
          ],
          [fill('#FFFFFF', 80)],
        ),
      ],
    },
    {
      name: 'planet',
      shapes: [
        shape([oval(0, 0, 11)], [across([-11, -11, 22, 22], tones.gold)]),
        shape([path('M-10.4-3C-4-.4 4 0 10.8-2M-9.6 5C-4 7.4 3 7.6 8.6 6')], [line('#C96A05', 2, 45)]),
        shape(
          [path('M-10-3.6C-17 0-20 4-18.6 6C-16 9.4-3 6 7 .6C16-4.4 21-8.8 19.4-11C18-12.8 14-12 9.4-10')],
          [line('#FFE9B5', 2.2)],
        ),
      ],
      at: move([0, [92, 32]], [150, [93, 35]], [300, [92, 32]]),
      turn: move([0, -6], [150, 6], [300, -6]),
    },
    {
      name: 'puppy',
      shapes: [
        shape([path('M36 74C28 76 22 82 19 90')], [line('#C4D5EE', 11)]),
        shape([path('M84 74C93 72 98 66 101 57')], [line('#DCE8F8', 11)]),
        shape([oval(18.4, 91, 6.4)], [across([12, 85, 13, 13], tones.coral)]),
        shape([oval(101.4, 55.4, 6.4)], [across([95, 49, 13, 13], tones.coral)]),
        shape([path('M47 96L43 110M73 96L78 109')], [line('#C4D5EE', 13)]),
        shape([path('M38.4 112H48M73 111.4L83 109')], [line(tones.coral[1], 8)]),
        shape(
          [path('M40 68H80C87 76 87 92 80 99C70 104 50 104 40 99C33 92 33 76 40 68Z')],
          [across([34, 68, 52, 34], ['#FFFFFF', '#E9F0FB', '#B5C7E4'])],
        ),
        shape([path('M49 80H71V92H49Z')], [across([49, 80, 22, 12], tones.royal), line('#FFFFFF', 1.6, 60)]),
        shape([oval(55, 86, 2.2)], [fill(tones.gold[1])]),
        shape([oval(61.5, 86, 2.2)], [fill(tones.mint[0])]),
        group(head([60, 74, 210], move([0, 0], [75, 6], [150, 0], [225, 6], [300, 0])), {
          pivot: [50, 44],
          at: [60, 45],
          size: 78,
        }),
        shape([oval(60, 45, 31)], [fill('#BFE0FF', 16)]),
        shape([oval(60, 45, 31)], [line('#8399BC', 5)]),
        shape([oval(60, 44.4, 31)], [line('#F3F7FD', 4)]),
        shape([path('M36.5 37A25 25 0 0 1 52 21')], [line('#FFFFFF', 4, 85)]),
        shape([path('M35.4 46.4L35.5 44.6')], [line('#FFFFFF', 4, 85)]),
      ],
      pivot: [60, 64],
      size: 84,
      at: move([0, [58, 68]], [75, [60, 63]], [150, [61, 66]], [225, [59, 71]], [300, [58, 68]]),
      turn: move([0, -5], [150, 7], [300, -5]),
    },
    {
      name: 'glints',
      shapes: [
        twinkle('#FFFFFF', [28, 24], 70, 20, 70),
        twinkle(tones.gold[0], [100, 86], 80, 120, 70),
        twinkle('#FFFFFF', [16, 58], 60, 200, 70),
      ],
    },
  ],
});
