export * from './account';
export type * from './types';
