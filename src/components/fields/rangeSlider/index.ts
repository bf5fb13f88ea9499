export { RangeSlider } from './RangeSlider';
export type { Range } from './range';
