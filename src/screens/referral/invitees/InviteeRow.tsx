import { Pressable, StyleSheet, View } from 'react-native';
import type { ReferralUser } from '../../../api';
import { Text } from '../../../components';
import { useSinglePress } from '../../../components/buttons/preventDoubleClick';
import { t } from '../../../i18n';
import { Colors, fontFamily, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { ReferralStyle } from '../ReferralStyle';
import { isAddress, isBeforeKyc, refUsersGetStatus, reminderOf } from './status';

interface InviteeRowProps {
  user: ReferralUser;
  isOpen: boolean;
  onToggle: () => void;
  onRemind: (user: ReferralUser) => void;
}

/** A friend, how far they have come, and a way to remind them. */
export function InviteeRow({ user, isOpen, onToggle, onRemind }: InviteeRowProps) {
  const { contact, status, updatedAt } = user;
  const { text, color, level } = refUsersGetStatus(status);
  const name = isAddress(contact) ? contact : `+${contact}`;
  // It goes to the next line as a whole.
  const date = Utils.formatDate(updatedAt, 'MMM D, YYYY').replaceAll(' ', '\u00A0');
  const reminder = reminderOf(user);
  const isNarrow = useNarrow();
  const hasNote = isBeforeKyc(status);
  const remind = useSinglePress(() => onRemind(user));
  return (
    <View style={styles.row}>
      <View style={isNarrow && styles.stacked}>
        <Pressable
          // Only some have more to tell.
          role={hasNote ? 'button' : undefined}
          aria-expanded={hasNote ? isOpen : undefined}
          disabled={!hasNote}
          onPress={onToggle}
          style={({ pressed }) => pressed && ReferralStyle.pressed}
        >
          <Text originalValue={name} style={styles.name} />
          {/* The whole width is an address’s: few fit beside a button. */}
          <View style={reminder && !isNarrow && styles.progress}>
            <Text
              originalValue={[text && t(text as never), date].filter(Boolean).join(' · ')}
              style={[styles.status, { color }]}
            />
            <View aria-hidden style={styles.bars}>
              {[1, 2, 3, 4].map((step) => (
                <View key={step} style={[styles.bar, level >= step && styles.reached]} />
              ))}
            </View>
          </View>
        </Pressable>
        {reminder === 'due' && (
          <Pressable
            role="button"
            aria-label={`${t('referral.invite_friends.remind')} ${name}`}
            onPress={remind}
            style={({ pressed }) => [styles.target, !isNarrow && styles.corner, pressed && ReferralStyle.pressed]}
          >
            <View style={styles.remind}>
              <Text value="referral.invite_friends.remind" style={styles.remindText} />
            </View>
          </Pressable>
        )}
        {reminder === 'sent' && (
          <View style={[styles.target, !isNarrow && styles.corner]}>
            <Text value="referral.invite_friends.sent" style={styles.sent} />
          </View>
        )}
      </View>
      {isOpen && hasNote && (
        <Text style={styles.note}>
          {t('referral.invite_friends.kyc_reward')}
          <Text value="referral.invite_friends.kyc_reward_points" style={styles.strong} />
        </Text>
      )}
    </View>
  );
}

const { semiBold, bold } = fontFamily.primary;

const styles = StyleSheet.create({
  row: { paddingVertical: 12 },
  stacked: { gap: 6 },
  progress: { marginRight: 96 },
  name: { fontFamily: semiBold, fontSize: 15, lineHeight: 20, color: Colors.mineShaft4 },
  status: { marginTop: 2, fontSize: 13, lineHeight: 18 },
  bars: { flexDirection: 'row', gap: 4, marginTop: 8 },
  bar: { width: 28, height: 4, borderRadius: 2, backgroundColor: '#D4D4D4' },
  reached: { backgroundColor: '#0091FF' },
  target: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  corner: { position: 'absolute', right: 0, bottom: -6 },
  remind: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#00714B',
  },
  remindText: { fontFamily: semiBold, fontSize: 13, lineHeight: 18, color: Colors.white },
  sent: { fontSize: 13, lineHeight: 18, color: Colors.doveGray },
  note: { marginTop: 10, padding: 12, borderRadius: 10, fontSize: 13, lineHeight: 19, backgroundColor: '#F1F5FD' },
  strong: { fontFamily: bold, fontSize: 13 },
});
