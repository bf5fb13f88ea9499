export { GoogleCaptcha } from './GoogleCaptcha';
