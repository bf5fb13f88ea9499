export { btnGradientColors, FilledButton, type FilledButtonProps, FilledButtonStyle } from './FilledButton';
