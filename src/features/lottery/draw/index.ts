export { nextNumberOf, useSecondsTo } from './countdown';
export { formatDrawDay } from './drawDay';
export { TitleRight } from './TitleRight';
