import { Circle, G } from 'react-native-svg';
import { envelope } from './art/paper';
import { ground, sparkle } from './art/pieces';
import { place } from './art/place';
import { check } from './art/signs';
import { painting } from './ink';

/** A letter that asks for a yes. */
export const VerifyEmailIllustration = painting(
  240,
  170,
  <G>
    <Circle cx={120} cy={84} r={82} fill="@halo" opacity={0.45} />
    {ground(120, 152, 150, 16)}
    {place(envelope('@blue'), 58, 18, 124, -6)}
    {place(check, 146, 92, 52)}
    {sparkle(52, 34, 15, '#FFBE3D')}
    {sparkle(204, 60, 12, '#62ADFF')}
    {sparkle(188, 22, 9, '#A79BFF')}
  </G>,
);
