export type { PositionKind } from './kinds';
export { type ShortPositionHandle, ShortPositionSheet } from './ShortPositionSheet';
