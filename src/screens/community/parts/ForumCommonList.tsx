import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { counted } from './counted';
import { ForumSectionHeader } from './ForumSectionHeader';

interface ForumCommonListProps {
  children: ReactNode;
  count: number;
  /** A text key that takes the count. */
  title: string;
}

/** A few records under their title. */
export const ForumCommonList = ({ children, count, title }: ForumCommonListProps) => (
  <View>
    <ForumSectionHeader title={counted(title, count)} count={count} />
    <View role="list" style={styles.rows}>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 14 } });
