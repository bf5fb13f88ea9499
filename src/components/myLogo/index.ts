export { MyLogo } from './MyLogo';
