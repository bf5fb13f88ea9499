export { type ChangeKind, change, tellNoAnswer, useChangeUnderway } from './change';
export { useQuestion } from './useQuestion';
