import { useWindowDimensions } from 'react-native';
import { Text, useCountUp } from '../../../components';
import { Utils } from '../../../utils';
import { CardMemberStyle } from './CardMemberStyle';

/** The largest size in which the figure fits on a line of this width: what follows the point is half as wide. */
const sizeFor = (figure: string, width: number) => Math.min(36, Math.floor(width / (figure.length * 0.6 - 1.8)));

/** A number that grows while somebody looks. It is drawn by itself: nothing around it moves. */
export function LiveBalance({ dollars }: { dollars: number }) {
  const { width, fontScale } = useWindowDimensions();
  const figure = Utils.formatDollars(useCountUp(dollars, 5), { decimals: 5, isFull: true });
  const point = figure.indexOf('.');
  const fontSize = sizeFor(figure, (width - 80) / fontScale);
  return (
    <Text numberOfLines={1} style={[CardMemberStyle.balance, { fontSize }]}>
      {figure.slice(0, point)}
      <Text originalValue={figure.slice(point)} style={[CardMemberStyle.fraction, { fontSize: fontSize * 0.6 }]} />
    </Text>
  );
}
