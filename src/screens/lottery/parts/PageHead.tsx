import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components';
import type { TextValues } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface PageHeadProps {
  /** Text keys. */
  title?: string;
  titleValues?: TextValues;
  descs?: string[];
  descValues?: TextValues;
  /** Below them, such as the day of the draw. */
  children?: ReactNode;
}

/** What a page of tickets is about. */
export const PageHead = ({ title, titleValues, descs = [], descValues, children }: PageHeadProps) => (
  <View style={styles.head}>
    {title && <Text role="heading" level={1} value={title} i18nParams={titleValues} style={styles.title} />}
    {descs.map((desc) => (
      <Text key={desc} value={desc} i18nParams={descValues} style={styles.desc} />
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: MainHorizontal, paddingBottom: 18 },
  title: {
    fontFamily: fontFamily.primary.bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
    color: Colors.white,
  },
  desc: { marginTop: 6, fontSize: 13, lineHeight: 19, textAlign: 'center', color: '#DCE6FF' },
});
