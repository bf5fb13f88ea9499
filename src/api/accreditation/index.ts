import { fetchTool } from '../fetchTool';
import type { Order } from '../sendOrder';
import { useShared } from '../useShared';

/** An answer of a registration. The rows form a tree by `field_id` and `parent_id`; every value is a text. */
export interface AccreditationDataField {
  field_id: string;
  field_name: string;
  field_type: 'text' | 'enum' | 'boolean' | 'image';
  field_value: string;
  parent_id: string | null;
}

export interface AccreditationRegistration {
  created_at?: string;
  /** The platform's word for how it stands. */
  status?: string;
  /** It waits to be judged, and can be changed. */
  can_resubmit?: boolean;
  data_fields: AccreditationDataField[];
}

const url = 'saving-api/saving/accreditation-registrations/';

const isField = (field: Partial<AccreditationDataField> | null) =>
  typeof field?.field_name === 'string' && typeof field.field_value === 'string';

/** The latest one; null when there is none. Rejects when nobody can tell. */
async function getRegistration(): Promise<AccreditationRegistration | null> {
  const answer = await fetchTool.get<Partial<AccreditationRegistration> | null>(url);
  const fields = answer?.data_fields;
  return Array.isArray(fields) ? { ...answer, data_fields: fields.filter(isField) } : null;
}

/** A registration is never changed: each one is new. */
const register = (data_fields: AccreditationDataField[]): Order => ({ url, data: { data_fields }, changes: [url] });

export const AccreditationServices = { getRegistration, register };

export const useAccreditation = () => useShared(url, getRegistration);
