import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { fontFamily } from '../../../theme';

const looks = {
  ftm: { from: '#13247A', to: '#1E6BFF', coin: '#5FA2FF', edge: '#BFD9FF' },
  zil: { from: '#0B3B46', to: '#13A09A', coin: '#4FD6C4', edge: '#C6F6EE' },
};

/** The picture over an event: a coin among its orbits, and what it costs to borrow against it. */
export function EventBanner({ symbol }: { symbol: string }) {
  const { from, to, coin, edge } = looks[symbol === 'FTM' ? 'ftm' : 'zil'];
  const letters = { textAnchor: 'middle', fill: '#FFFFFF', fontFamily: fontFamily.primary.bold } as const;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 390" aria-hidden>
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
        <LinearGradient id="coin" x1="0" y1="0" x2="0.6" y2="1">
          <Stop offset="0" stopColor={edge} />
          <Stop offset="0.35" stopColor={coin} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width="390" height="390" fill="url(#sky)" />
      <G fill="none" stroke="#FFFFFF" strokeOpacity={0.14} strokeWidth={1.5}>
        <Circle cx="195" cy="170" r="125" />
        <Circle cx="195" cy="170" r="175" />
        <Circle cx="195" cy="170" r="230" />
      </G>
      <G fill="#FFFFFF">
        <Circle cx="87" cy="108" r="6" fillOpacity={0.7} />
        <Circle cx="335" cy="68" r="4" fillOpacity={0.5} />
        <Circle cx="306" cy="226" r="8" fillOpacity={0.35} />
        <Circle cx="42" cy="258" r="4" fillOpacity={0.5} />
      </G>
      <Circle cx="195" cy="180" r="84" fill="#000000" fillOpacity={0.18} />
      <Circle cx="195" cy="170" r="84" fill="url(#coin)" />
      <Circle cx="195" cy="170" r="68" fill="none" stroke="#FFFFFF" strokeOpacity={0.45} strokeWidth={2} />
      <Text x="195" y="183" fontSize={symbol.length > 4 ? 28 : 38} {...letters}>
        {symbol.slice(0, 7)}
      </Text>
      <Path d="M0 318 Q195 268 390 318 V390 H0 Z" fill="#000000" fillOpacity={0.2} />
      <Text x="195" y="352" fontSize={34} {...letters}>
        0% APR
      </Text>
    </Svg>
  );
}
