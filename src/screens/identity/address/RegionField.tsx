import { OutlinedTextField, Picker } from '../../../components';
import type { OutlinedTextFieldProps } from '../../../components/fields/outlinedTextField';
import type { Region } from '../../../tables';
import { offeredRegions, regionsOf } from '../tables';

interface RegionFieldProps
  extends Pick<OutlinedTextFieldProps, 'input' | 'meta' | 'label' | 'isError' | 'errorMessage'> {
  country?: string;
}

/** A region: from a list where the country has one, typed otherwise. Its value is a text in both. */
export function RegionField({ country, input, ...rest }: RegionFieldProps) {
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
      options={offeredRegions(country)}
      placeholder={rest.label}
    />
  );
}
