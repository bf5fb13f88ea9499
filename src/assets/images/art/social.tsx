import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { type Drawing, sign } from '../drawing';

/** A white sign on a round ground: where the company is found elsewhere. */
export const social = (ground: string, shape: ReactNode): Drawing =>
  sign(40, 40, () => (
    <>
      <Circle cx={20} cy={20} r={20} fill={ground} />
      {shape}
    </>
  ));
