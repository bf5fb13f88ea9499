export { useOnDark } from './onDark';
export { Wrapper, type WrapperProps } from './Wrapper';
export { heightStatusbar, WrapperStyle } from './WrapperStyle';
