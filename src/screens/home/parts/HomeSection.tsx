import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollRow, Text } from '../../../components';
import type { TextKey } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface HomeSectionProps {
  title: TextKey;
  children: ReactNode;
}

/** A title over a row that scrolls sideways. */
export const HomeSection = ({ title, children }: HomeSectionProps) => (
  <View style={HomeSectionStyle.section}>
    <Text role="heading" value={title} style={HomeSectionStyle.title} />
    <ScrollRow contentContainerStyle={HomeSectionStyle.row}>{children}</ScrollRow>
  </View>
);

export const HomeSectionStyle = StyleSheet.create({
  section: { marginTop: 26 },
  title: {
    marginHorizontal: MainHorizontal,
    marginBottom: 12,
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 2.4,
    textTransform: 'uppercase',
    color: Colors.cadetBlue,
  },
  row: { flexGrow: 1, paddingHorizontal: MainHorizontal, gap: 10 },
});
