export { GetYourCard } from './GetYourCard';
