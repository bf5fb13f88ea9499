export { AuthSocial } from './AuthSocial';
