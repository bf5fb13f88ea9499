/*
 * Draws a white paper plane as one filled path and hands it to social with a teal blue.
 */
import { Path } from 'react-native-svg';
import { social } from '../art/social';

export default social(
  '#179FC4',
  <Path
    d="M9 19l20-8c1-.4 2 .4 1.7 1.5l-4 16c-.3 1-1.4 1.3-2.2.7l-5-3.7l-3 3c-.8.8-1.5.3-1.5-.6v-5l9-8l-11 7l-4-1.4c-.8-.3-.8-1.2 0-1.5z"
    fill="#FFFFFF"
  />,
);
