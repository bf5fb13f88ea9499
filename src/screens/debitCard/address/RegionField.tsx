/*
 * Shows the region as a picker or as a text field, depending on whether regionsOf knows a list for
 * the country. Either way the form holds a plain string.
 */
import { OutlinedTextField, Picker } from '../../../components';
import type { OutlinedTextFieldProps } from '../../../components/fields/outlinedTextField';
import type { Region } from '../../../tables';
import { regionsOf } from './address';

interface RegionFieldProps extends Pick<OutlinedTextFieldProps, 'input' | 'meta' | 'label'> {
  country?: string;
}

/** A region: chosen where the country has a list of them, typed otherwise. */
export function RegionField({ country, input, ...rest }: RegionFieldProps) {
  const regions = regionsOf(country);
  if (!regions) return <OutlinedTextField input={input} autoComplete="postal-address-region" {...rest} />;
  // The picker works with whole options and the form with their values, so both directions are
  // translated: 'TX' is looked up to show Texas, and choosing Texas stores 'TX'.
  return (
    <Picker
      {...rest}
      value={regions.find(({ value }) => value === input?.value)}
      onChange={(region) => input?.onChange?.((region as Region).value)}
      options={regions}
      placeholder={rest.label}
    />
  );
}
