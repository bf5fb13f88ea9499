import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Image, QRCode, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { shareView } from '../../../platform/shareView';
import { useProfile } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Utils } from '../../../utils';
import { EnterAmountForm } from './EnterAmountForm';
import { writeRequest } from './requestCode';

/** The customer's own code: whoever scans it sends them money. */
export function MyQRCode() {
  const { FullName, UserName, Email = '' } = useProfile() ?? {};
  const [amount, setAmount] = useState('');
  const sheet = useRef<BottomSheetModalHandle>(null);
  const card = useRef<View>(null);
  // Somebody who changes their mind is told nothing.
  const share = () => void shareView(card, 'my-qr-code.png').catch(() => undefined);

  return (
    <View style={styles.container}>
      <View ref={card} collapsable={false} style={styles.card}>
        <Text originalValue={FullName || UserName} style={styles.name} />
        <Text originalValue={Email} style={styles.text} />
        {amount !== '' && <Text originalValue={Utils.formatDollars(amount)} style={[styles.text, styles.amount]} />}
        <View style={styles.frame}>
          <Images.imgQRCodeFrame width={240} height={240} />
          <View style={styles.code}>
            <QRCode
              value={writeRequest(Email, amount)}
              size={200}
              hasCopy={false}
              isCovered
              containerStyle={styles.bare}
            />
            <View pointerEvents="none" style={styles.middle}>
              <Image source={Images.imgLogoRound} style={styles.logo} />
            </View>
          </View>
        </View>
      </View>
      <View style={styles.buttons}>
        {amount === '' ? (
          <FilledButton
            title="request_transfer.enter_amount"
            style={styles.button}
            onPress={() => sheet.current?.open()}
          />
        ) : (
          <FilledButton
            title="request_transfer.remove_amount"
            btnType="danger"
            style={styles.button}
            onPress={() => setAmount('')}
          />
        )}
        <FilledButton title="request_transfer.share" btnType="secondary" style={styles.button} onPress={share} />
      </View>
      <EnterAmountForm sheet={sheet} onSubmit={setAmount} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  card: { alignItems: 'center', padding: 10, backgroundColor: Colors.white },
  name: { fontFamily: fontFamily.primary.bold, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  text: { lineHeight: 22, textAlign: 'center' },
  amount: { fontFamily: fontFamily.primary.semiBold, fontSize: 18, lineHeight: 28 },
  frame: { width: 240, height: 240, marginTop: 15 },
  code: { position: 'absolute', top: 20, left: 20, width: 200, height: 200 },
  bare: { marginTop: 0 },
  middle: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: 50, height: 50, borderRadius: 25, backgroundColor: Colors.white },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', columnGap: 10, marginTop: 20 },
  button: { flex: 1, width: 'auto' },
});
