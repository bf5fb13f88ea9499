export { addEventToGA, addToGA } from './analytics';
export * from './auth';
export * from './codes';
export * from './collateral';
export * from './common';
export * from './deposit';
export {
  type FetchOptions,
  type FetchRequest,
  fetchTool,
  fetchToolWithRedux,
  setDefaultAuthorization,
} from './fetchTool';
export * from './promotion';
export * from './sendOrder';
export { type Loaded, useLoad } from './useLoad';
export { userTracking } from './userTracking';
