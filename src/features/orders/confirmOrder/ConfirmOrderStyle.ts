import { Platform, StyleSheet } from 'react-native';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal, MainVertical } from '../../../theme';

const corner = 30;
const notch = 20;

export const ConfirmOrderStyle = StyleSheet.create({
  /** In a low window amount and recipient can be read at once all the same. */
  page: { ...Platform.select({ web: { minHeight: 550 } }) },
  container: {
    paddingHorizontal: MainHorizontal,
    paddingTop: MainVertical + 10,
    paddingBottom: getHeightBottomSpace(),
  },
  /** Takes what the button leaves: longer orders scroll inside. */
  ticketBox: { flexShrink: 1, marginBottom: MainVertical },
  ticket: {
    flexShrink: 1,
    paddingBottom: 30,
    borderRadius: corner,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  behind: { position: 'absolute', height: 50, borderRadius: corner },
  farther: { top: -10, left: '5%', width: '90%', backgroundColor: Colors.silver1 },
  farthest: { top: -20, left: '10%', width: '80%', backgroundColor: Colors.boulder },
  header: { paddingHorizontal: MainHorizontal, paddingVertical: 20 },
  headerWithDesc: { paddingBottom: 0 },
  title: { fontFamily: fontFamily.primary.bold, fontSize: 20, lineHeight: 25, color: Colors.mineShaft4 },
  desc: { fontSize: 13, lineHeight: 18, color: Colors.mineShaft4, marginTop: 10, marginBottom: 20 },
  tear: { height: notch, justifyContent: 'center' },
  dashes: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: Colors.silver3 },
  /** The background shines through: the colour is that of the picture behind. */
  notch: { position: 'absolute', width: notch, height: notch, borderRadius: notch / 2, backgroundColor: '#142458' },
  notchLeft: { left: -notch / 2 },
  notchRight: { right: -notch / 2 },
  rows: { flexGrow: 0, flexShrink: 1, paddingHorizontal: MainHorizontal },
  footer: { marginTop: 20 },
});
