import type { ImageSourcePropType } from 'react-native';

/** Pictures of the card's screens; their sizes tell the proportions. */
export const pictures = {
  bg: require('./bg.webp') as ImageSourcePropType,
  bgOption1: require('./bg_option_1.webp') as ImageSourcePropType,
  bgOption2: require('./bg_option_2.webp') as ImageSourcePropType,
  /** 161 x 104 */
  oneCard: require('./imgOneCard.webp') as ImageSourcePropType,
  /** 373 x 308 */
  twoCards: require('./imgTwoCard.webp') as ImageSourcePropType,
};
