export { HorizontalHeader, type HorizontalHeaderProps } from './HorizontalHeader';
export { HorizontalHeaderStyle } from './HorizontalHeaderStyle';
