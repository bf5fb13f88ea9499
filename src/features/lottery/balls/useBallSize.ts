import { useDimensions } from '../../../theme';
import { maxNumberTicket } from './numbers';

/** Smaller ones can't be read: the row takes a second line. */
const least = 28;

/** How large the balls of a row can be, where so much of the window's width is taken by what stands around them. */
export const useBallSize = (around: number, gap: number, most = 42): number =>
  Math.max(Math.min((useDimensions().width - around - (maxNumberTicket - 1) * gap) / maxNumberTicket, most), least);
