export { FAQs, type Faq } from './FAQs';
export { TurningPlus } from './TurningPlus';
