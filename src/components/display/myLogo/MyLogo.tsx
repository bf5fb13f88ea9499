import { Images } from '../../../assets/images';
import { Colors } from '../../../theme';

/** The product's logo, `size` points high. */
export const MyLogo = ({ color = Colors.white, size = 50 }: { color?: string; size?: number }) => (
  <Images.imgLogo fill={color} height={size} width={size * 2.72} />
);
