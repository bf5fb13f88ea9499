import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../../../components';
import { type TextKey, t } from '../../../i18n';
import { ActivityFilterStyle as styles } from './ActivityFilterStyle';

interface FilterSectionProps {
  label: TextKey;
  role?: 'group' | 'radiogroup';
  children: ReactNode;
}

/** One thing to filter by. */
export const FilterSection = ({ label, role = 'group', children }: FilterSectionProps) => (
  <View role={role} aria-label={t(label)} style={styles.section}>
    <Text value={label} style={styles.label} />
    {children}
  </View>
);
