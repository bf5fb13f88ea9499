/*
 * Bundles the invest history image through a path the bundler can resolve.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_invest_history/Invest.webp') as ImageSourcePropType;
