export { InternationalBank } from './InternationalBank';
