import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

/** A thing of the kit (drawn in a box of 100 x 100) in its place: upper left corner, size, turn in degrees. */
export const place = (thing: ReactNode, x: number, y: number, size: number, turn = 0) => (
  <G transform={`translate(${x} ${y}) scale(${size / 100})${turn ? ` rotate(${turn} 50 50)` : ''}`}>{thing}</G>
);
