import type { ImageSourcePropType } from 'react-native';

export default require('../bg_invest_history/Invest.png') as ImageSourcePropType;
