export { LineDash } from './LineDash';
