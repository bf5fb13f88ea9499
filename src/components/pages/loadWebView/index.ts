export { LoadWebView, LoadWebViewStyle } from './LoadWebView';
export { pageAddress } from './pageAddress';
