/*
 * Sets a caption above whatever chart it is given, on a white panel. It adds no state or
 * behaviour, only the frame.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import { MainHorizontal } from '../../../theme';

interface ChartPanelProps {
  /** What the chart is about. */
  caption: ReactNode;
  children: ReactNode;
}

/** The white ground of a report's chart. */
export const ChartPanel = ({ caption, children }: ChartPanelProps) => (
  <View style={styles.container}>
    <Text style={styles.title}>{caption}</Text>
    {children}
  </View>
);

/**
 * With a margin and rounded corners on the left only, the panel runs on to the right edge of its
 * parent. The caption is put in capitals by style, so callers pass it in ordinary case.
 */
const styles = StyleSheet.create({
  container: {
    marginLeft: MainHorizontal,
    padding: 16,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px #13182B1A',
  },
  title: { fontSize: 12, lineHeight: 17, color: '#606470', textTransform: 'uppercase', textAlign: 'center' },
});
