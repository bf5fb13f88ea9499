export { ActionSheetIOS as systemSheet } from 'react-native';
