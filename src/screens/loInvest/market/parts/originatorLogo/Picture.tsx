import { Image } from '../../../../../components';
import type { PictureProps } from './types';

/** Browsers draw every kind of picture as one: nothing in it can run. */
export const Picture = ({ address, width, height, onError }: PictureProps) => (
  <Image source={address} resizeMode="contain" style={{ width, height }} onError={onError} />
);
