import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FilledButton } from '../../../components/buttons/filledButton';
import { keepsWhole, Text } from '../../../components/display/text';
import { ConfirmationHeader } from '../../../components/pages/confirmationHeader';
import { Wrapper } from '../../../components/pages/wrapper';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, fontFamily, GlobalStyle, MainHorizontal } from '../../../theme';

interface OrderDoneProps {
  /** A text key; the kit's own title when there is none. */
  title?: string;
  /** Opens the history that shows the order. */
  onHistory: () => void;
  children: ReactNode;
}

/** Tells that money is on its way. The ways on stay in sight, however much there is to read. */
export const OrderDone = ({ title, onHistory, children }: OrderDoneProps) => (
  <Wrapper theme="dark" scrollEnabled={false}>
    <ScrollView contentContainerStyle={styles.content}>
      <ConfirmationHeader title={title} />
      {children}
    </ScrollView>
    <View style={[GlobalStyle.common.footerButtonGroup, styles.buttons]}>
      <FilledButton title="common.history" btnType="secondary" style={styles.button} onPress={onHistory} />
      <FilledButton title="common.button.go_to_home" style={styles.button} onPress={() => navigate(Route.HOME)} />
    </View>
  </Wrapper>
);

interface DoneTextProps {
  /** A text key. */
  value: string;
  /** The customer still has to do something. */
  isTask?: boolean;
}

export const DoneText = ({ value, isTask = false }: DoneTextProps) => (
  <Text value={value} style={[styles.text, isTask && styles.task]} />
);

interface DoneRowProps {
  /** A text key. */
  label: string;
  value: string;
  picture?: ReactNode;
}

/** One fact of what was ordered. */
export const DoneRow = ({ label, value, picture }: DoneRowProps) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.fact}>
      <Text value={label} style={styles.label} />
      <Text originalValue={value} {...keepsWhole(value)} style={[styles.value, picture ? styles.large : undefined]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: MainHorizontal, paddingBottom: 20 },
  text: { marginBottom: 18, fontSize: 14, lineHeight: 22, textAlign: 'center', color: Colors.white70 },
  task: { color: Colors.buttercup },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.white11,
  },
  fact: { flex: 1 },
  label: { fontSize: 13, lineHeight: 20, color: Colors.cadetBlue },
  value: { fontFamily: fontFamily.primary.semiBold, fontSize: 15, lineHeight: 22, color: Colors.white },
  large: { fontSize: 20, lineHeight: 28 },
  buttons: { columnGap: 10, paddingHorizontal: MainHorizontal },
  button: { flex: 1, width: 'auto' },
});
