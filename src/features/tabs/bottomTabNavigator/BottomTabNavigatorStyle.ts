import { Platform, StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, isIPhoneXorAbove, MainVertical } from '../../../theme';

/** What the phone keeps for itself below the buttons: its home line, or its own bar. */
const reserved = () => (isIPhoneXorAbove() ? (getHeightBottomSpace() * 2) / 3 : getHeightBottomSpace() - MainVertical);

export const BottomTabNavigatorStyle = StyleSheet.create({
  container: {
    backgroundColor: Colors.primary,
    paddingBottom: reserved(),
    shadowColor: Colors.black06,
    shadowOffset: { width: 0, height: -3 },
    shadowOpacity: 0.6,
    shadowRadius: 4.84,
    elevation: Platform.OS === 'android' ? 8 : undefined,
  },
  tabs: { flexDirection: 'row', alignItems: 'center' },
  gap: { flex: 1 },
  menu: { position: 'absolute', top: 0, bottom: reserved(), flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1, alignItems: 'center', paddingTop: 15, paddingBottom: 5 },
  halo: {
    position: 'absolute',
    top: 6,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: Colors.manatee,
  },
  icon: { height: 22, justifyContent: 'center' },
  // Five labels need every point of a narrow phone.
  label: { marginTop: 3, maxWidth: '115%', fontFamily: fontFamily.primary.medium, fontSize: 10, lineHeight: 13 },
  alone: { maxWidth: '190%' },
});
