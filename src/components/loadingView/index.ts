export { LoadingView, LoadingViewStyle } from './LoadingView';
