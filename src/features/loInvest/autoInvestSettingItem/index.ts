export { AutoInvestSettingItem } from './AutoInvestSettingItem';
