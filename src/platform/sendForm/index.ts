import type { SendForm } from './types';

export const sendForm: SendForm = (address, request) => fetch(address, request);
