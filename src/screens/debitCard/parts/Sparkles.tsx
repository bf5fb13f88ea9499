import Svg, { Circle, Path } from 'react-native-svg';

/** A four-pointed star around a point. */
const star = (x: number, y: number, r: number) =>
  `M${x} ${y - r}q${r / 6} ${r - r / 6} ${r} ${r}q-${r - r / 6} ${r / 6}-${r} ${r}q-${r / 6}-${r - r / 6}-${r}-${r}q${r - r / 6}-${r / 6} ${r}-${r}z`;

/** What glitters over the cards. */
export const Sparkles = ({ width }: { width: number }) => (
  <Svg width={width} height={width / 6} viewBox="0 0 360 60" aria-hidden>
    <Path d={star(64, 32, 13)} fill="#5C97FF" />
    <Path d={star(296, 24, 17)} fill="#8E7BFF" />
    <Path d={star(190, 14, 8)} fill="#FFD774" />
    <Circle cx={118} cy={12} r={3} fill="#8E7BFF" />
    <Circle cx={246} cy={46} r={3.5} fill="#5C97FF" />
    <Circle cx={332} cy={52} r={2.5} fill="#FFD774" />
    <Circle cx={28} cy={10} r={2.5} fill="#FFD774" />
  </Svg>
);
