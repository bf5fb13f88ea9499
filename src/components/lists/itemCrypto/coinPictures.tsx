import type { JSX } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

const Dollar = () => (
  <Svg width="100%" height="100%" viewBox="0 0 30 30">
    <Circle cx={15} cy={15} r={15} fill="#2E9E6B" />
    <Circle cx={15} cy={15} r={11.5} fill="none" stroke="#FFFFFF" strokeOpacity={0.35} strokeWidth={1} />
    <Path
      d="M18.8 11.4c-.5-1.3-1.9-2.1-3.8-2.1-2.2 0-3.8 1.1-3.8 2.8 0 3.9 7.8 1.9 7.8 5.8 0 1.7-1.7 2.8-4 2.8-2 0-3.5-.9-4-2.3M15 7.2v15.6"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinecap="round"
    />
  </Svg>
);

/** Coins whose picture is our own, by code. */
export const coinPictures: Partial<Record<string, () => JSX.Element>> = { USD: Dollar };
