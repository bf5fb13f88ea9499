export { Accordion } from './Accordion';
export { type AccordionEntry, AccordionItem } from './AccordionItem';
