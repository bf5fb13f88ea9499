import { SvgUri } from 'react-native-svg';
import { Image } from '../../../../../components';
import type { PictureProps } from './types';

/** Phones draw only photographs by themselves. */
export const Picture = ({ address, width, height, onError }: PictureProps) =>
  address.includes('.svg') ? (
    <SvgUri uri={address} width={width} height={height} onError={onError} />
  ) : (
    <Image source={address} resizeMode="contain" style={{ width, height }} onError={onError} />
  );
