export { keychainSeal as seal } from './keychainSeal';
