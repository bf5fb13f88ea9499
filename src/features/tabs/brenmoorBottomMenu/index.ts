export { BrenmoorBottomMenu } from './BrenmoorBottomMenu';
