/*
 * Keeps each customer's accreditation registrations and answers with the latest one. A new
 * registration is checked, stored as pending and handed to the reviews, whose verdict comes back
 * through a callback. That callback changes the stored record itself, so the next request shows
 * the outcome.
 */
import { type Area, refuseLower } from '../api.ts';
import { iso } from '../time.ts';
import type { Customer, World } from '../world.ts';
import { review } from './reviews.ts';

interface Field {
  field_id: string;
  field_name: string;
  field_type: string;
  field_value: string;
  parent_id: string | null;
}

interface Registration {
  id: number;
  created_at: string;
  status: 'pending' | 'approved' | 'rejected';
  /** It waits to be judged, and can be changed until then. */
  can_resubmit: boolean;
  data_fields: Field[];
}

/** The newest last. */
export const registrationsOf = (world: World, { ID }: Customer) =>
  world.keep<Registration[]>(`accreditations.${ID}`, () => []);

/**
 * Also turns down null and empty values. The type and the parent are not looked at.
 */
const isField = (field: Partial<Field> | null) =>
  Boolean(field?.field_id && field.field_name && typeof field.field_value === 'string' && field.field_value);

interface Sent {
  at?: number;
  /** Only a developer judges it. */
  isHeld?: boolean;
}

/** Hands a registration in: it waits to be judged. */
export function register(world: World, customer: Customer, data_fields: Field[], { at, isHeld }: Sent = {}) {
  const all = registrationsOf(world, customer);
  // The ID is the place in the customer's own list, from 1, so it is unique only for that customer
  // and only while nothing is removed.
  const registration: Registration = {
    id: all.length + 1,
    created_at: iso(at ?? world.clock.now()),
    status: 'pending',
    can_resubmit: true,
    data_fields,
  };
  all.push(registration);
  review(world, {
    customer,
    subject: 'accreditation',
    // A note is the reason for a rejection. Without one, or with an empty one, the registration is
    // approved and the customer's profile is opened for these loans.
    judge: (note) => {
      Object.assign(registration, { status: note ? 'rejected' : 'approved', can_resubmit: false });
      if (!note) customer.profile.ProSavingUser = true;
    },
    isHeld,
  });
  return registration;
}

/** Who may invest in the loans of originators. */
export const accreditation: Area = (api, world) => {
  const path = 'saving-api/saving/accreditation-registrations/';

  api.get(path, ({ customer }) => registrationsOf(world, customer).at(-1));

  api.post(path, ({ customer, body }) => {
    const fields: Field[] = body.data_fields;
    if (!Array.isArray(fields) || fields.length < 3 || !fields.every(isField)) {
      throw refuseLower('invalid_argument', 'invalid argument');
    }
    // The comparison is by text, so the same fields in another order count as new. A rejected
    // registration may be sent again unchanged.
    const isKnown = registrationsOf(world, customer).some(
      ({ status, data_fields }) => status !== 'rejected' && JSON.stringify(data_fields) === JSON.stringify(fields),
    );
    if (isKnown) throw refuseLower('already_submitted', 'This registration is known already.');
    return register(world, customer, fields);
  });
};
