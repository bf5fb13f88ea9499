import { useWindowDimensions } from 'react-native';
import { MainHorizontal } from '../../../theme';

/** Between the two margins of a page; it follows the window. */
export const usePageWidth = () => useWindowDimensions().width - 2 * MainHorizontal;
