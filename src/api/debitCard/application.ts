import { own, withoutNulls } from '../auth/session';
import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { cards } from './papers';
import type { CardApplication } from './types';

/** What somebody registers with at the card programme. */
export interface Applicant {
  /** The code that was sent to the phone. */
  secret: string;
  phone?: string;
  /** YYYY-MM-DD */
  dob: string;
  first_name?: string;
  last_name?: string;
  address_street1?: string;
  address_street2: string;
  address_city?: string;
  address_region?: string;
  address_postal_code?: string;
  address_country?: string;
}

/** How far the card programme has got with the customer. */
async function getStep(): Promise<CardApplication> {
  const url = `${cards}step/`;
  const answer = await own(url, () => fetchTool.get(url));
  return withoutNulls(answer ?? {}) as CardApplication;
}

/** A customer's way to a card. The changes are orders, to be sent by `useOrder`. */
export const CardApplicationServices = {
  getStep,
  sendCode: (phone?: string): Order => ({ url: `${cards}verify/`, data: { phone }, changes: [] }),
  register: (data: Applicant): Order => ({ url: `${cards}register/`, data, changes: [] }),
  issue: (): Order => ({ url: `${cards}issue/`, changes: [] }),
};
