import { StyleSheet, View } from 'react-native';
import { FilterPill } from './FilterPill';
import { FilterSection } from './FilterSection';

export interface FilterOption {
  /** A text key, or the text itself. */
  label: string;
  value: string | number;
}

interface FilterOptionsProps {
  options: readonly FilterOption[];
  activeItems: readonly FilterOption['value'][];
  onChange: (value: FilterOption['value']) => void;
}

/** Kinds of movements, any number of them. */
export const FilterOptions = ({ options, activeItems, onChange }: FilterOptionsProps) => (
  <FilterSection label="account_activity_overview.types">
    <View style={styles.grid}>
      {options.map(({ label, value }) => (
        <FilterPill
          key={value}
          role="checkbox"
          label={label}
          isChosen={activeItems.includes(value)}
          onPress={() => onChange(value)}
          style={styles.pill}
        />
      ))}
    </View>
  </FilterSection>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: { flexGrow: 1, flexBasis: '45%' },
});
