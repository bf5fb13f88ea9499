export { styles, VerticalHeader, type VerticalHeaderProps } from './VerticalHeader';
