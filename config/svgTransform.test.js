import { parse as parseAny } from 'react-native-svg/src/lib/extract/transform';
import { parse } from './svgTransform';

test.each([
  'translate(3 4)',
  'translate(-3.5, 0.5) scale(2)',
  'translate(3)',
  'translate(1 2) scale(2 3)',
  'rotate(45)',
])('%s is read as the package reads it', (text) => expect(parse(text)).toEqual(parseAny(text)));
