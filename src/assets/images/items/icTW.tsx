/*
 * Hands the shared bird, in white, to social with a light blue.
 */
import { Path } from 'react-native-svg';
import { bird, social } from '../art/social';

export default social('#23A6E8', <Path d={bird} fill="#FFFFFF" />);
