export { ChatItemMenu } from './ChatItemMenu';
export { chatSheet } from './chatSheet';
