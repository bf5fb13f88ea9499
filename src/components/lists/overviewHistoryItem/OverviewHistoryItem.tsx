import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, fontFamily, fontSize, MainHorizontal, MainVertical } from '../../../theme';
import { Text } from '../../display/text';

interface OverviewHistoryItemProps {
  /** A text key, or the text itself. */
  label?: string;
  /** A ready text, or an element. */
  value?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** One figure of an overview. */
export function OverviewHistoryItem(props: OverviewHistoryItemProps) {
  const { label, value, containerStyle, labelStyle, valueStyle } = props;
  const isText = typeof value === 'string' || typeof value === 'number';
  return (
    <View style={[OverviewHistoryItemStyle.container, containerStyle]}>
      <Text value={label} style={[OverviewHistoryItemStyle.label, labelStyle]} />
      {isText ? (
        <Text
          originalValue={value}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[OverviewHistoryItemStyle.value, valueStyle]}
        />
      ) : (
        value
      )}
    </View>
  );
}

export const OverviewHistoryItemStyle = StyleSheet.create({
  container: {
    flex: 1,
    minHeight: 80,
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: Colors.mercury,
    backgroundColor: Colors.white,
    shadowColor: 'rgba(0, 0, 0, 0.1)',
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 10,
    shadowOpacity: 0.8,
    elevation: 5,
  },
  label: { fontSize: fontSize.smaller, color: Colors.fuscousGray, marginBottom: 5 },
  value: { fontFamily: fontFamily.primary.semiBold, fontSize: 15 },
});

/** How overview screens lay the figures out. */
export const OverviewHistoryStyle = StyleSheet.create({
  content: { flex: 1, paddingVertical: MainVertical, paddingLeft: MainHorizontal, paddingRight: MainHorizontal - 10 },
  rowItem: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  itemTopup: { marginVertical: 10 },
  btnGroup: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: 20, marginHorizontal: -5 },
  btn: { flex: 1, marginHorizontal: 5 },
  wrapper: { flex: 1, padding: 20 },
  body: { flex: 1 },
});
