export { RegionField } from './RegionField';
