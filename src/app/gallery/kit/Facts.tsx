/*
 * Shows pieces that display a fact, such as a balance or an address, in the theme its caller asks
 * for. The theme sets the ground of the Group and is also passed to the pieces that take one, so
 * both must agree for the text to be readable.
 */
import { StyleSheet } from 'react-native';
import { AvailableBalance, Flag, InputSearch, Tooltips, WalletAddressInput } from '../../../components';
import { Colors } from '../../../theme';
import { Group } from '../widgets/Group';

/**
 * Forty digits twice over after the 0x, 82 characters in all, which tries the field with a very
 * long value.
 */
const address = '0x71C7656EC7ab88b098defB751B7401B5f6d8976F71C7656EC7ab88b098defB751B7401B5f6d8976F';

export function Facts({ theme }: { theme: 'light' | 'dark' }) {
  // Stays undefined in the light theme, so the label of Tooltips then gets no colour from here.
  const color = theme === 'dark' ? styles.light : undefined;
  return (
    <Group name={`Facts, ${theme}`} isDark={theme === 'dark'}>
      <Tooltips label="Annual rate" labelStyle={[color]} des="common.need_kyc" theme={theme} />
      <AvailableBalance balance={123456} />
      <AvailableBalance
        balance={150_000_000}
        currencySymbol="BTC"
        labelDes="common.need_kyc"
        onPress={() => undefined}
      />
      <AvailableBalance loading />
      <WalletAddressInput label="Deposit address" address={address} theme={theme} />
      <WalletAddressInput label="On its way" loading address={address} theme={theme} />
      <InputSearch theme={theme} containerStyle={styles.flush} />
      <Flag id="us" />
    </Group>
  );
}

const styles = StyleSheet.create({
  light: { color: Colors.white },
  flush: { marginHorizontal: 0 },
});
