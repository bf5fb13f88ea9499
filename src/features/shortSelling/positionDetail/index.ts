export type { OpenedPosition, PositionKind } from './kinds';
export { ShortPosition, type ShortPositionHandle, ShortPositionSheet } from './ShortPositionSheet';
