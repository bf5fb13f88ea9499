import { StyleSheet, View } from 'react-native';
import type { TextKey } from '../../../i18n';
import { FilterPill } from './FilterPill';
import { FilterSection } from './FilterSection';

export interface StatusOption {
  key: string;
  title: TextKey;
  /** What the list is asked for. */
  value: string;
}

interface FilterStatusProps {
  options: readonly StatusOption[];
  activeItem: StatusOption;
  onChange: (option: StatusOption) => void;
}

/** How far something has come. */
export const FilterStatus = ({ options, activeItem, onChange }: FilterStatusProps) => (
  <FilterSection label="account_activity.status" role="radiogroup">
    <View style={styles.row}>
      {options.map((option) => (
        <FilterPill
          key={option.key}
          role="radio"
          label={option.title}
          isChosen={option.key === activeItem.key}
          onPress={() => onChange(option)}
          style={styles.pill}
        />
      ))}
    </View>
  </FilterSection>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: { flexGrow: 1, flexBasis: 80 },
});
