/*
 * A required text field for a transaction hash, bound to the form named by
 * `TRANSACTION_HASH_FORM`, with a button that pastes from the clipboard. Typed and pasted text end
 * up in the same form value, so whoever submits that form need not tell them apart.
 */
import { Pressable, StyleSheet } from 'react-native';
import { OutlinedTextField, Text } from '../../../components';
import { t } from '../../../i18n';
import { clipboard } from '../../../platform/clipboard';
import { changeField, Field } from '../../../store';
import { Colors, fontFamily } from '../../../theme';
import { Validators } from '../../../utils';
import { TRANSACTION_HASH_FORM } from './useTxHash';

async function paste() {
  try {
    // Replaces the whole value rather than adding to it, and reaches the form by its name, so the
    // button needs no props.
    changeField(TRANSACTION_HASH_FORM, 'txHash', await clipboard.getText());
  } catch {
    // The browser keeps it to itself: what stands in the field stays.
  }
}

const Paste = () => (
  <Pressable role="button" onPress={paste} style={({ pressed }) => [styles.paste, pressed && styles.pressed]}>
    <Text value="common.paste" style={styles.text} />
  </Pressable>
);

/** The name of a transfer, typed or pasted. */
export const TxHashField = ({ label, autoFocus }: { label?: string; autoFocus?: boolean }) => (
  <Field
    form={TRANSACTION_HASH_FORM}
    name="txHash"
    component={OutlinedTextField}
    label={label}
    aria-label={t('crypto_detail.txn_hash')}
    placeholder={t('crypto_detail.txn_hash_placeholder')}
    autoFocus={autoFocus}
    autoCapitalize="none"
    autoCorrect={false}
    validate={Validators.required}
    renderRightAccessory={Paste}
  />
);

/**
 * The negative margins take 16 off the height of 44, so the button takes up only 28 in the layout
 * and does not stretch the field.
 */
const styles = StyleSheet.create({
  paste: { minWidth: 44, height: 44, marginVertical: -8, paddingLeft: 10, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontFamily: fontFamily.primary.semiBold, color: Colors.mariner },
});
