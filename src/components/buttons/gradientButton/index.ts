export { type Box, boxOf, buttonsInSight } from './buttonsInSight';
export { GradientButton, type GradientButtonProps, GradientButtonStyle } from './GradientButton';
