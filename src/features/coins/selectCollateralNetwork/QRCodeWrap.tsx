/*
 * Draws a white square that holds the QR code of an address, a spinner, or a prompt to choose a
 * network. Two props decide it: a `network` gives the code, `loading` lays a veil with the spinner
 * over the square, and with neither the veil carries the prompt. An `error` is added below in any
 * of these states.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { DepositAddress } from '../../../api';
import { QRCode, Text } from '../../../components';
import { lightRed } from '../../../components/fields/mTextField';
import { Colors, fontSize } from '../../../theme';

interface QRCodeWrapProps {
  network?: DepositAddress;
  /**
   * Wins over the prompt and also covers a code that is already there, so an earlier address is
   * veiled while it is asked for again.
   */
  loading?: boolean;
  /**
   * Handed to `Text` as its `value`, like the text keys used here; undefined or empty shows no
   * alert.
   */
  error?: string;
  theme?: 'light' | 'dark';
}

/**
 * Side of the code. The white ground is 20 larger, so 170, which leaves 10 on each side of the
 * centred code as a light edge, in the dark theme too.
 */
const size = 150;

/** The address as a code to scan, or what is still missing for it. */
export function QRCodeWrap({ network, loading = false, error, theme = 'dark' }: QRCodeWrapProps) {
  const isDark = theme === 'dark';
  return (
    <View style={styles.area}>
      <View style={styles.ground}>
        {network && (
          <QRCode
            value={network.Address}
            size={size}
            logo={network.IconURL}
            hasCopy={false}
            containerStyle={styles.code}
          />
        )}
        {(loading || !network) && (
          <View style={styles.veil}>
            {loading ? (
              <ActivityIndicator color={Colors.mariner} />
            ) : (
              <Text value="change_network.please_choose_network" style={styles.prompt} />
            )}
          </View>
        )}
      </View>
      {network && (
        <Text value="invest.confirm_crypto.wallet_address_detail" style={[styles.note, isDark && styles.noteOnDark]} />
      )}
      {Boolean(error) && <Text role="alert" value={error} style={[styles.error, isDark && { color: lightRed }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', paddingVertical: 20, paddingHorizontal: 20 },
  ground: {
    width: size + 20,
    height: size + 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  code: { marginTop: 0 },
  veil: {
    ...StyleSheet.flatten(StyleSheet.absoluteFill),
    alignItems: 'center',
    justifyContent: 'center',
    padding: 15,
    backgroundColor: '#FFFFFFF2',
  },
  prompt: { fontSize: fontSize.smaller, lineHeight: 19, textAlign: 'center' },
  note: { marginTop: 15, fontSize: fontSize.smaller, lineHeight: 18, textAlign: 'center', color: Colors.doveGray2 },
  noteOnDark: { color: Colors.cadetBlue },
  error: { marginTop: 10, lineHeight: 20, textAlign: 'center', color: Colors.persianRed },
});
