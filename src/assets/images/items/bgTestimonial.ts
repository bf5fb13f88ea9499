import type { ImageSourcePropType } from 'react-native';

export default require('../bg_testimonal/card.png') as ImageSourcePropType;
