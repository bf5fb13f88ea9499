/*
 * Lays a coral tag with the letters PDF over the lower part of a sheet. The letters are 13 high in
 * a tag of 30, so they start 8.5 below its top at 54, which gives 62.5.
 */
import { G, Path, Rect } from 'react-native-svg';
import { word } from '../art/letters';
import { sheet } from '../art/paper';
import { thing } from '../ink';

export default thing(
  <G>
    {sheet}
    <Rect x={4} y={54} width={58} height={30} rx={8} fill="@coral" />
    <Path
      d={word('PDF', 13, 12, 62.5).d}
      stroke="#FFFFFF"
      strokeWidth={3.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>,
  40,
);
