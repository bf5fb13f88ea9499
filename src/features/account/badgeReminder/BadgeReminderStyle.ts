import { StyleSheet } from 'react-native';
import { Colors, fontFamily, MainHorizontal, readable } from '../../../theme';

/** Shared with the rows that look like a reminder. */
export const BadgeReminderStyle = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 15,
    paddingHorizontal: MainHorizontal,
    borderRadius: 12,
    backgroundColor: Colors.black06,
  },
  reminderStar: { width: 35, height: 35 },
  reminderText: { flex: 1, marginLeft: 10, fontSize: 13, lineHeight: 18 },
  reminderLink: {
    fontFamily: fontFamily.primary.semiBold,
    fontSize: 13,
    lineHeight: 18,
    color: readable(Colors.buttercup, '#F0F0F0'),
    textDecorationLine: 'underline',
  },
  linkOnDark: { color: Colors.buttercup },
});
