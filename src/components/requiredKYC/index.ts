export { RequiredKYC } from './RequiredKYC';
