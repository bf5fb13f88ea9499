export { CodePushUpdateNewBadge } from './CodePushUpdateNewBadge';
