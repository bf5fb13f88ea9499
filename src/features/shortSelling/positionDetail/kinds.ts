import type { ShortSellingHistoryTab } from '../../../tables';

/** Movements of a pair that have a detail, and how they are asked for. */
export const movementKinds = {
  PENDING: { types: '3', status: 0 },
  BORROWING: { types: '3', status: 1 },
  REPAYMENT: { types: '5,6' },
} as const satisfies Partial<Record<ShortSellingHistoryTab, object>>;

export type MovementKind = keyof typeof movementKinds;
/** A simple order runs, or has ended. */
export type OrderKind = 'BORROWED' | 'DONE';
export type PositionKind = MovementKind | OrderKind;
export const isMovement = (kind: PositionKind): kind is MovementKind => Object.hasOwn(movementKinds, kind);

/** What a sheet shows. */
export interface OpenedPosition {
  id: number;
  kind: PositionKind;
  isTrial: boolean;
}
