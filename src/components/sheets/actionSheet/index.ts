export { ActionSheet, type ActionSheetButton, type ActionSheetHandle } from './ActionSheet';
