import { G, Path, Rect } from 'react-native-svg';
import { painting } from '../ink';
import { word } from './letters';
import { mark, name } from './logo';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const sign = mark.bar + mark.left + mark.right;

interface Look {
  paint: string;
  /** Print on the card. */
  ink: string;
  /** What catches the light, and how much of it. */
  light?: [color: string, strength: number];
}

/** A membership card: the logo and the tier's name on its metal, with the mark pressed into it. */
export const memberCard = (tier: string, { paint, ink, light: [light, strength] = ['#FFFFFF', 1] }: Look) =>
  painting(
    240,
    150,
    <G>
      <Rect width={240} height={150} rx={16} fill={paint} />
      <G fill={light}>
        <Path d="M96 0h62l-74 150h-62z" fillOpacity={0.13 * strength} />
        <Path d="M172 0h14l-74 150h-14z" fillOpacity={0.1 * strength} />
        <Path transform="translate(147 52) scale(.74)" d={sign} fillOpacity={0.2 * strength} />
      </G>
      <Path transform="translate(20 20) scale(.22)" d={sign} fill={ink} />
      <Path transform="translate(50 21.500) scale(.185)" d={name} stroke={ink} strokeWidth={15} {...round} />
      <Path d={word(tier, 11, 20, 117, 0.62).d} stroke={ink} strokeWidth={2.1} {...round} />
      <Rect
        x={0.75}
        y={0.75}
        width={238.5}
        height={148.5}
        rx={15.25}
        stroke={light}
        strokeOpacity={0.35}
        strokeWidth={1.5}
      />
    </G>,
    0.5,
  );
