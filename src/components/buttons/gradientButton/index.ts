export { GradientButton, type GradientButtonProps, GradientButtonStyle } from './GradientButton';
