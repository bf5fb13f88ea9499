/*
 * Bundles the milestones card; its file name begins with a capital.
 */
import type { ImageSourcePropType } from 'react-native';

export default require('../bg_milestones/Card.webp') as ImageSourcePropType;
