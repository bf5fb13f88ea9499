/*
 * Places two dogs; the larger comes second, so it overlaps the other.
 */
import { G } from 'react-native-svg';
import { dog } from '../art/pets';
import { place } from '../art/place';
import { thing } from '../ink';

export default thing(
  <G>
    {place(dog, 40, 6, 60)}
    {place(dog, 0, 26, 70)}
  </G>,
  50,
);
