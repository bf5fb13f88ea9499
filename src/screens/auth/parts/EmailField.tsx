/*
 * Wraps the form library's `Field` with the settings that an e-mail address needs, so that forms
 * give little more than `form` and `name`. The caller's props are spread last and therefore
 * replace any default, `validate` included.
 */
import type { ComponentProps } from 'react';
import { TextField } from '../../../components';
import { Field, type FieldName, type FormName } from '../../../store';
import { Validators } from '../../../utils';
import { DoorStyle } from './DoorStyle';

/**
 * `Name` ties the field to a form that holds a text under that name; `input` and `meta` are left
 * out because callers don't supply them.
 */
type EmailFieldProps<Name extends string> = {
  form: FormName<Record<Name, string>>;
  name: FieldName<Record<Name, string>>;
} & Partial<Omit<ComponentProps<typeof TextField>, 'input' | 'meta'>>;

/** Where people type their e-mail address: as it is, without a capital or a correction. */
export const EmailField = <Name extends string>(props: EmailFieldProps<Name>) => (
  <Field
    component={TextField}
    inputStyle={DoorStyle.field}
    label="sign_in.email"
    validate={[Validators.required, Validators.checkEmail]}
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    keyboardType="email-address"
    {...props}
  />
);
