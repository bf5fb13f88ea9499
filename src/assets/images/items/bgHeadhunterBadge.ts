import type { ImageSourcePropType } from 'react-native';

export default require('../bg_headhunter_badge/card.png') as ImageSourcePropType;
