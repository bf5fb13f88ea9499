import { useWindowDimensions } from 'react-native';
import { Text, useCountUp } from '../../../components';
import { Utils } from '../../../utils';
import { CardMemberStyle } from './CardMemberStyle';

/** What follows the point is smaller. */
const small = 0.6;
/** In parts of the letters' size: all digits are equally wide. */
const widthOf = (text: string) => [...text].reduce((sum, sign) => sum + (/[.,]/.test(sign) ? 0.3 : 0.67), 0);

/** The largest size in which the figure fits on a line of this width. */
const sizeFor = (whole: string, fraction: string, width: number) =>
  Math.min(36, Math.floor(width / (widthOf(whole) + small * widthOf(fraction))));

/** A number that grows while somebody looks. It is drawn by itself: nothing around it moves. */
export function LiveBalance({ dollars }: { dollars: number }) {
  const { width, fontScale } = useWindowDimensions();
  const figure = Utils.formatDollars(useCountUp(dollars, 5), { decimals: 5, isFull: true });
  const point = figure.indexOf('.');
  const [whole, fraction] = [figure.slice(0, point), figure.slice(point)];
  const fontSize = sizeFor(whole, fraction, (width - 80) / fontScale);
  return (
    <Text numberOfLines={1} style={[CardMemberStyle.balance, { fontSize }]}>
      {whole}
      <Text originalValue={fraction} style={[CardMemberStyle.fraction, { fontSize: fontSize * small }]} />
    </Text>
  );
}
