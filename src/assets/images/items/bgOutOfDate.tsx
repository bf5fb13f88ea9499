import { Circle, G, Path } from 'react-native-svg';
import { phone } from '../art/life';
import { cloud } from '../art/party';
import { ground, sparkle } from '../art/pieces';
import { place } from '../art/place';
import { rocket } from '../art/prizes';
import { arrowIn, gear } from '../art/signs';
import { painting } from '../ink';

export default painting(
  320,
  260,
  <G>
    <Path d="M48 206c-40-58-10-138 56-146c34-58 130-60 160 2c70 10 74 108 34 152z" fill="#E6F0FF" />
    <Path d="M84 206c-30-44-6-96 44-102c26-44 96-40 118 6c44 8 52 66 24 98z" fill="#D6E6FF" />
    {ground(176, 234, 210, 22)}
    {place(cloud(), 36, 66, 70)}
    {place(cloud(0.9), 236, 104, 78)}
    {place(gear, 66, 138, 76)}
    {place(phone, 92, 30, 196)}
    {place(rocket, 184, 24, 96)}
    {place(arrowIn, 182, 150, 70)}
    {sparkle(70, 50, 16, '#FFBE3D')}
    {sparkle(292, 74, 12, '#62ADFF')}
    <Circle cx={120} cy={28} r={4} fill="#9CC7FF" />
  </G>,
);
