export { ButtonBack, type ButtonBackProps, ButtonBackStyle, widthButtonBack } from './ButtonBack';
