/*
 * Draws a house and a pin above it as two layers of one scene, then exports that scene with a
 * `meta` block and its own `v`, which replaces the one from `scene` because it is written after
 * the spread.
 */
import { fill, group, move, oval, path, scene, shape } from './draw';

const [amber, blue, door, green] = ['#FFBA40', '#3D60F6', '#2A44A1', '#36C196'];

/**
 * The motion is over at frame 60 of 180, so the pin rests for two of the three seconds. Without
 * `still` the scene has no marker.
 */
const house = scene({
  name: 'home',
  size: [100, 100],
  length: 180,
  layers: [
    {
      name: 'home',
      shapes: [
        shape(
          [
            path(
              'M46.6 25.2 17.6 48.9A7 7 0 0 0 15 54.3V90A8 8 0 0 0 23 98H77A8 8 0 0 0 85 90V54.3A7 7 0 0 0 82.4 48.9L53.4 25.2A5.4 5.4 0 0 0 46.6 25.2Z',
            ),
          ],
          [fill(blue)],
        ),
        shape([path('M35 98V73A15 15 0 0 1 65 73V98Z')], [fill(door)]),
        shape([oval(50, 47, 5)], [fill(green)]),
      ],
    },
    {
      name: 'location',
      shapes: [
        group([]),
        shape([path('M68.5 37H81.5L76.4 45.2A1.7 1.7 0 0 1 73.6 45.2Z')], [fill(amber)]),
        shape([oval(75, 25, 15)], [fill(amber)]),
        shape([oval(75, 25, 5)], [fill('#FFFFFF')], {
          at: move([0, [0, 0]], [15, [-5, 0]], [30, [5, 0]], [45, [-5, 0]], [60, [0, 0]]),
        }),
      ],
      at: move([0, [0, 0]], [30, [0, -9]], [50, [0, 2]], [60, [0, 0]]),
    },
  ],
});

/** A house with a map pin that hops over it. */
export const home = {
  ...house,
  v: '5.5.7',
  meta: { g: 'LottieFiles AE 0.1.20', a: '', k: '', d: '', tc: '' },
};
