/*
 * Holds the shared look of the account detail page: its sections, the picture header, the
 * verification badge, the sheet's fields and the custodian's balance. The components in this
 * folder import it under the name styles and combine entries in arrays, where a later entry wins,
 * as pressed does over the style before it. The sheet is built once when the module loads, so the
 * bottom space is read at that time and not at each drawing.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, GlobalStyle, getHeightBottomSpace, MainHorizontal } from '../../../theme';

/**
 * Font families by weight. The text styles choose a family for their weight and set no fontWeight.
 */
const { bold, medium, semiBold, light } = fontFamily.primary;

/**
 * Some sizes depend on each other. The uploading layer has a radius of 50 because the avatar is
 * drawn at size 100; change one and the layer no longer covers the circle. The camera's 30 by 30
 * with a radius of 15 makes a circle in the same way. Entries that can be pressed keep a height of
 * at least 44, and negative margins, such as -8 against a padding of 8 in change, keep the text in
 * line with its surroundings.
 */
export const AccountDetailStyle = StyleSheet.create({
  page: { flex: 1, rowGap: 10, paddingBottom: 20 + getHeightBottomSpace(), backgroundColor: Colors.concrete },
  section: { paddingVertical: 15, paddingHorizontal: MainHorizontal, backgroundColor: Colors.white },
  pressed: { opacity: 0.6 },

  header: {
    minHeight: 195,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: MainHorizontal,
    backgroundColor: Colors.white,
  },
  initials: { fontFamily: bold, fontSize: 20 },
  uploading: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: '#00000080',
  },
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 5px #00000040',
  },
  fullName: {
    alignSelf: 'stretch',
    marginTop: 14,
    textAlign: 'center',
    fontFamily: bold,
    fontSize: 22,
    lineHeight: 28,
    color: Colors.codGray,
  },
  badgeArea: { minHeight: 44, justifyContent: 'center' },
  badge: { minWidth: 20, minHeight: 20, borderRadius: 100, paddingVertical: 4, paddingHorizontal: 14 },
  badgeText: { fontFamily: medium, fontSize: 11, lineHeight: 14, color: Colors.white },

  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 15,
  },
  title: { flexShrink: 1, fontFamily: semiBold, fontSize: 15, lineHeight: 21, color: Colors.codGray },
  // What marks it for the keyboard doesn't touch the letters.
  change: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8, marginHorizontal: -8 },
  changeText: { fontFamily: medium, fontSize: 14, color: Colors.mariner },
  row: { borderBottomWidth: 0 },
  userName: { ...GlobalStyle.common.confirmValue, marginTop: 5, marginRight: 10 },
  // The drawing stands at the edge, the place to touch reaches beyond it.
  pencil: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -14,
    marginBottom: -10,
  },

  fields: { paddingTop: 10, paddingHorizontal: MainHorizontal },
  confirm: { marginTop: 20, marginBottom: 15 },

  custodian: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, alignItems: 'center', marginTop: 5 },
  custodianText: { fontSize: 14, lineHeight: 20, color: Colors.doveGray2 },
  custodianSum: { fontFamily: semiBold, color: Colors.codGray },
  note: { marginTop: 10, padding: 15, borderRadius: 10, backgroundColor: Colors.wildSand },
  noteText: { fontFamily: light, fontSize: 13, lineHeight: 19, color: Colors.codGray },

  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 15, minHeight: 54 },
  linkText: { flexShrink: 1, fontFamily: medium, fontSize: 15, lineHeight: 21, color: Colors.codGray },
});
