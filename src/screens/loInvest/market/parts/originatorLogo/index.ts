export { OriginatorLogo } from './OriginatorLogo';
