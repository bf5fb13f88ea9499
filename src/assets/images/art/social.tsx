import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { type Drawing, sign } from '../drawing';

/** A bird in flight, in the box of these signs. */
export const bird =
  'M9 26c10 4 19-1 19-11l2-3h-3c-3-4-9-2-8 3c-4 0-7-2-9-5c-1 4 0 7 3 9l-3 0c1 3 3 4 5 4c-2 2-4 3-6 3z';

/** A white sign on a round ground: where the company is found elsewhere. */
export const social = (ground: string, shape: ReactNode): Drawing =>
  sign(40, 40, () => (
    <>
      <Circle cx={20} cy={20} r={20} fill={ground} />
      {shape}
    </>
  ));
