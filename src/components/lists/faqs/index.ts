export { FAQs, type Faq } from './FAQs';
