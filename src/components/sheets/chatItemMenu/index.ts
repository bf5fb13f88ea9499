export { ChatItemMenu } from './ChatItemMenu';
