import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, ModalLayer, Text } from '../../../components';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';

interface RemindModalSuccessProps {
  /** Who was reminded: nobody, where everybody had been already. */
  data: string[];
  onHide: () => void;
}

/** Tells whom a reminder has reached, for as long as it is there. */
export const RemindModalSuccess = ({ data, onHide }: RemindModalSuccessProps) => (
  <ModalLayer visible label="referral.invite_friends.remind" motion="bounce" duration={1000} onBackdropPress={onHide}>
    <View pointerEvents="box-none" style={styles.middle}>
      <View style={styles.card}>
        <Images.imgReferralRemind width={120} />
        <Text
          value={
            data.length === 0 ? 'referral.invite_friends.remind_all_success' : 'referral.invite_friends.remind_success'
          }
          style={styles.text}
        />
        {data.map((address) => (
          <Text key={address} originalValue={address} style={[styles.text, styles.address]} />
        ))}
        <FilledButton title="common.button.ok" onPress={onHide} style={styles.button} />
      </View>
    </View>
  </ModalLayer>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: MainHorizontal },
  card: {
    width: '100%',
    maxWidth: 380,
    alignItems: 'center',
    gap: 10,
    padding: 24,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  text: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  address: { fontFamily: fontFamily.primary.bold },
  button: { marginTop: 8 },
});
