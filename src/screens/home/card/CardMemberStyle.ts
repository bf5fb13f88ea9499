/*
 * Holds the styles that the parts of the card share, with light text for its blue ground. The
 * least height is also the base of the scroll distance in collapse.ts, so changing it moves the
 * point at which the card is hidden.
 */
import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

/** With the usual text size: a larger one makes the card higher. */
export const cardMemberHeight = 196;

/**
 * White at about 92 %: EB is 235 of 255.
 */
const quiet = '#FFFFFFEB';

/**
 * `card` clips the gradient to its round corners. At the least height, `top` in Unknown grows into
 * what the other two rows leave: 196 − 44 − 58 = 94. `balance` has no font size, as LiveBalance
 * works one out, at most 36; its equally wide digits keep the figure from shifting while it
 * counts, and LiveBalance's widths rely on them. `ticket` is placed from outside the card, so the
 * card's margin is added to its 6.
 */
export const CardMemberStyle = StyleSheet.create({
  card: {
    minHeight: cardMemberHeight,
    marginHorizontal: MainHorizontal,
    borderRadius: 22,
    overflow: 'hidden',
    backgroundColor: '#2350D6',
  },
  pressed: { opacity: 0.7 },
  top: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 18, paddingTop: 16, paddingBottom: 6 },
  labelRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  /** Large letters reach as far as the reward on the corner. */
  besideTicket: { flexWrap: 'wrap', paddingRight: 30 },
  label: { fontFamily: fontFamily.primary.medium, fontSize: 13, lineHeight: 20, color: quiet },
  rate: {
    marginLeft: 4,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 11,
    lineHeight: 20,
    color: Colors.white,
    backgroundColor: '#0B1B4540',
  },
  balance: {
    fontFamily: fontFamily.primary.bold,
    lineHeight: 46,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
  },
  fraction: { fontFamily: fontFamily.primary.semiBold, color: quiet, fontVariant: ['tabular-nums'] },
  loader: { width: 46, height: 46 },
  failed: { marginTop: 2, fontSize: 14, lineHeight: 20, color: Colors.white },
  again: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 14,
    lineHeight: 22,
    textDecorationLine: 'underline',
    color: Colors.white,
  },
  total: {
    minHeight: 44,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
  },
  amount: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.white,
    fontVariant: ['tabular-nums'],
  },
  membership: {
    minHeight: 58,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignContent: 'center',
    columnGap: 8,
    paddingVertical: 8,
    paddingHorizontal: 18,
    backgroundColor: '#0B1B454D',
  },
  level: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 18, color: Colors.white },
  points: { fontSize: 12, lineHeight: 16, color: quiet },
  link: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: {
    flexShrink: 1,
    textAlign: 'right',
    fontFamily: fontFamily.primary.medium,
    fontSize: 12,
    lineHeight: 16,
    color: quiet,
  },
  ticket: { position: 'absolute', top: 4, right: MainHorizontal + 6 },
  gift: { padding: 5 },
});
