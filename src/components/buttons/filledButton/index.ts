export { btnGradientColors, btnInks, FilledButton, type FilledButtonProps, FilledButtonStyle } from './FilledButton';
