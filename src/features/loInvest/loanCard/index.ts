export { LOManualInvestItem } from './LOManualInvestItem';
