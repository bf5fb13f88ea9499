import type { StoreAction } from '../actionTypes';

/** A text key, or a ready text with the fragments that can be pressed. */
export type FieldError = string | { text: string; parse?: unknown[] };
export type FormErrors = Record<string, FieldError>;
export type StoredValues = Record<string, unknown>;

export interface FormState {
  values: StoredValues;
  initialValues: StoredValues;
  touched: Record<string, boolean>;
  errors: FormErrors;
}

const SET_FORM = 'SET_FORM';
const REMOVE_FORM = 'REMOVE_FORM';

export const setForm = (form: string, state: FormState) => ({ type: SET_FORM, payload: { form, state } });
export const removeForm = (form: string) => ({ type: REMOVE_FORM, payload: form });

/** The open forms by name. */
export function formReducer(state: Record<string, FormState> = {}, action: StoreAction): Record<string, FormState> {
  if (action.type === SET_FORM) {
    const { form, state: next } = (action as ReturnType<typeof setForm>).payload;
    return { ...state, [form]: next };
  }
  if (action.type !== REMOVE_FORM) return state;
  const { [action.payload as string]: _closed, ...open } = state;
  return open;
}
