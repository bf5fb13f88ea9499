/*
 * Draws a camera with a diagonal strike on two faint discs. One colour tints the discs, body, lens
 * and strike at different opacities, while the lens ring and flash stay white.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { sign } from '../drawing';

/**
 * The strike is last and fully opaque, so it stays clear over the camera.
 */
export default sign(
  260,
  260,
  (color) => (
    <G>
      <Circle cx={130} cy={130} r={118} fill={color} fillOpacity={0.07} />
      <Circle cx={130} cy={130} r={92} fill={color} fillOpacity={0.08} />
      <Path
        d="M104 84h52l10 16h20a14 14 0 0 1 14 14v56a14 14 0 0 1-14 14h-112a14 14 0 0 1-14-14v-56a14 14 0 0 1 14-14h20z"
        fill={color}
        fillOpacity={0.35}
      />
      <Circle cx={130} cy={140} r={28} fill="#FFFFFF" fillOpacity={0.85} />
      <Circle cx={130} cy={140} r={17} fill={color} fillOpacity={0.6} />
      <Rect x={72} y={112} width={18} height={8} rx={4} fill="#FFFFFF" fillOpacity={0.7} />
      <Path d="M68 70l124 124" stroke={color} strokeWidth={10} strokeLinecap="round" />
    </G>
  ),
  { color: '#6F6F6F' },
);
