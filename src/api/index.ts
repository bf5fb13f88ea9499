export * from './codes';
export {
  type FetchOptions,
  type FetchRequest,
  fetchTool,
  fetchToolWithRedux,
  setDefaultAuthorization,
} from './fetchTool';
export * from './sendOrder';
export { type Loaded, useLoad } from './useLoad';
