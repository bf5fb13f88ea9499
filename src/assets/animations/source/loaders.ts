import { Colors } from '../../../theme/Colors';
import { column, fill, line, linear, move, oval, scene, shape, trim } from './draw';
import { tones } from './pieces';

/** Five columns over which a wave runs. Whoever shows it names the columns to give them a colour. */
export const loadingColumn = scene({
  name: 'Columns',
  size: [48, 48],
  length: 72,
  layers: [0, 1, 2, 3, 4].map((bar) => {
    const start = bar * 7;
    return {
      name: `シェイプレイヤー ${bar + 1}`,
      shapes: [shape([column(5, move([start, 12], [start + 16, 34], [start + 42, 12]))], [fill(Colors.white)])],
      at: [5.5 + bar * 9.25, 24],
      opacity: move([start, 55], [start + 16, 100], [start + 42, 55]),
    };
  }),
});

/** An arc that stretches and catches up with itself while it goes round. */
export const spring = scene({
  name: 'Spring',
  size: [40, 40],
  length: 42,
  layers: [
    {
      name: 'track',
      shapes: [shape([oval(20, 20, 15.5)], [line(tones.steel[2], 4, 30)])],
    },
    {
      name: 'arc',
      shapes: [
        shape(
          [oval(20, 20, 15.5), trim(move([0, 0], [21, 0], [42, 40]), move([0, 18], [21, 58], [42, 58]))],
          [line(tones.blue[0], 4)],
        ),
      ],
      pivot: [20, 20],
      // The arc itself has gone 40 % of the way by then.
      turn: move([0, 0, linear], [42, 216]),
    },
  ],
});
