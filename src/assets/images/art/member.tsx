import { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';
import { painting } from '../ink';
import { word } from './letters';
import { mark, name } from './logo';

const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

interface Look {
  paint: string;
  /** What catches the light on it. */
  light: string;
  /** Print on the card. */
  ink: string;
}

/** A membership card: the tier's name under the logo, waves of light over the tier's colour. */
export const memberCard = (tier: string, { paint, light, ink }: Look) =>
  painting(
    240,
    150,
    <G>
      <Defs>
        <ClipPath id="face">
          <Rect width={240} height={150} rx={16} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#face)">
        <Rect width={240} height={150} fill={paint} />
        <Path d="M-10 118c60-50 100 20 160-24s60-70 110-66v140h-270z" fill={light} fillOpacity={0.12} />
        <Path d="M-10 146c70-40 110 10 170-26s50-56 100-54v100h-270z" fill={light} fillOpacity={0.12} />
        <Path d="M120-10l-70 170h-40l70-170z" fill="#FFFFFF" fillOpacity={0.07} />
        <Circle cx={206} cy={20} r={70} fill="@glow" opacity={0.35} />
        <Path
          transform="translate(164 62) scale(.92)"
          d={mark.bar + mark.left + mark.right}
          fill={light}
          fillOpacity={0.14}
        />
      </G>
      <Path transform="translate(18 17) scale(.2)" d={mark.bar + mark.left + mark.right} fill={ink} />
      <Path transform="translate(46 18.500) scale(.17)" d={name} stroke={ink} strokeWidth={15} {...round} />
      <Rect x={18} y={60} width={28} height={21} rx={5} fill="@gold" />
      <Path d="M18 67h9v7h-9M46 67h-9v7h9M27 60v21M37 60v21" stroke="#A85504" strokeOpacity={0.55} strokeWidth={1.3} />
      <Path d={word(tier, 12, 18, 116, 0.42).d} stroke={ink} strokeWidth={2.3} {...round} />
      <Rect
        x={0.75}
        y={0.75}
        width={238.5}
        height={148.5}
        rx={15.25}
        stroke="#FFFFFF"
        strokeOpacity={0.28}
        strokeWidth={1.5}
      />
    </G>,
    0.5,
  );
