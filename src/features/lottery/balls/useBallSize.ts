import { useDimensions } from '../../../theme';
import { maxNumberTicket } from './numbers';

/** How large the balls of a row can be, where so much of the window's width is taken by what stands around them. */
export const useBallSize = (around: number, gap: number, most = 42): number =>
  Math.min((useDimensions().width - around - (maxNumberTicket - 1) * gap) / maxNumberTicket, most);
