export { USLinkedBank } from './USLinkedBank';
