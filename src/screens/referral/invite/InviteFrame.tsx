import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Text, Wrapper } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { ReferralStyle } from '../ReferralStyle';

interface InviteFrameProps {
  /** A text key. */
  desc: string;
  loading: boolean;
  children: ReactNode;
}

/** The page of both ways to invite: what it is about, and a card to fill in. */
export const InviteFrame = ({ desc, loading, children }: InviteFrameProps) => (
  <Wrapper theme="dark" bgImage={Images.bgReferralUs} bgFull loading={loading}>
    <HorizontalHeader title="referral.invite_emails.title" />
    <View style={styles.texts}>
      <Text role="heading" value="referral.invite_emails.sub_title" style={styles.title} />
      <Text value={desc} style={styles.desc} />
    </View>
    <View style={styles.card}>{children}</View>
  </Wrapper>
);

/** Takes what was typed into the list. */
export const AddButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={t('referral.invite_emails.add')}
    onPress={onPress}
    style={({ pressed }) => [styles.add, pressed && ReferralStyle.pressed]}
  >
    <View style={styles.plus}>
      <Text originalValue="+" allowFontScaling={false} style={styles.sign} />
    </View>
  </Pressable>
);

const { bold, medium } = fontFamily.primary;

const styles = StyleSheet.create({
  texts: { marginTop: 8, marginHorizontal: MainHorizontal, gap: 8 },
  title: { fontFamily: bold, fontSize: 22, lineHeight: 29, color: Colors.white },
  desc: { fontSize: 14, lineHeight: 21, color: '#D3D9E8' },
  card: {
    marginTop: 20,
    marginHorizontal: MainHorizontal,
    marginBottom: getHeightBottomSpace() + 20,
    padding: 20,
    gap: 16,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  plus: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.mariner,
  },
  sign: { fontFamily: medium, fontSize: 20, lineHeight: 24, color: Colors.white },
});
