/**
 * The name of a form, which knows what the form holds:
 *
 *     const form: FormName<{ email: string; nickname?: string }> = 'FORGOT_PASSWORD_FORM';
 *
 * What a customer may leave empty is optional.
 */
export type FormName<Values extends object> = string & { readonly holds?: Values };

/** Without a field there is none to name: the words stand in the compiler's message. */
export type FieldName<Values> = [keyof Values] extends [never]
  ? 'name a form that says what it holds: FormName<{ amount: string }>'
  : keyof Values & string;
export type FieldValue<Values, Name> = Name extends keyof Values ? NonNullable<Values[Name]> : never;
