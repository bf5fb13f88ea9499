import type { ImageSourcePropType } from 'react-native';

export const bgAdvance: ImageSourcePropType = require('./bgAdvance/Advance.webp');
export const bgSimple: ImageSourcePropType = require('./bgSimple/Simple.webp');
