import type { ImageSourcePropType } from 'react-native';

export const bgAdvance: ImageSourcePropType = require('./bgAdvance/Advance.png');
export const bgSimple: ImageSourcePropType = require('./bgSimple/Simple.png');
