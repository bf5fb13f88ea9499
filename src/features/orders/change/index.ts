export { type ChangeKind, change, tellFailedOrder, tellNoAnswer, useChangeUnderway } from './change';
export { useQuestion } from './useQuestion';
