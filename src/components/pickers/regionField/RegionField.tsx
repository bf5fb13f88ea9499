import { type Region, regionsOf } from '../../../tables';
import { OutlinedTextField, type OutlinedTextFieldProps } from '../../fields/outlinedTextField';
import { Picker } from '../picker';

interface RegionFieldProps
  extends Pick<OutlinedTextFieldProps, 'input' | 'meta' | 'label' | 'isError' | 'errorMessage'> {
  country?: string;
  /** Regions of the list that can't be chosen. */
  withheld?: readonly string[];
}

/** A region: chosen where the country has a list of them, typed otherwise. Its value is a text in both. */
export function RegionField({ country, withheld = [], input, ...rest }: RegionFieldProps) {
  const regions = regionsOf(country);
  if (!regions) return <OutlinedTextField input={input} autoComplete="postal-address-region" {...rest} />;
  const { value: code = '', onChange } = input ?? {};
  // What is on file can be a text that the list doesn't have.
  const value = regions.find((region) => region.value === code) ?? { value: code, label: code };
  return (
    <Picker
      {...rest}
      value={code && value}
      onChange={(region) => onChange?.((region as Region).value)}
      options={regions.filter((region) => !withheld.includes(region.value))}
      placeholder={rest.label}
    />
  );
}
