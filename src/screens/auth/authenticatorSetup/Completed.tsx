import { Pressable, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { clipboard } from '../../../platform/clipboard';
import { tellDone } from '../../../store';
import { Colors } from '../../../theme';
import { AuthenticatorStyle as styles } from './AuthenticatorStyle';

/** By fours a key can be written down without losing one's place. */
const inFours = (key: string) => key.replace(/(.{4})(?=.)/g, '$1 ');

/** The authenticator is on: time to put its key in a safe place. */
export function Completed({ savedKey, onDone }: { savedKey: string; onDone: () => void }) {
  const copy = () =>
    clipboard.setText(savedKey).then(
      () => tellDone('common.message.copied'),
      () => undefined,
    );
  return (
    <>
      <Text value="security.google_auth_enable_completed_des" style={styles.notice} />
      <Text value="security.google_auth_en_save_key" style={styles.saved} />
      {savedKey !== '' && (
        <Pressable
          role="button"
          aria-label={`${t('common.button.copy')}, ${savedKey}`}
          onPress={() => void copy()}
          style={({ pressed }) => [styles.savedKey, pressed && styles.pressed]}
        >
          <Text originalValue={inFours(savedKey)} style={styles.savedLetters} />
          <Images.icQRCodeCopy width={16} height={16} fill={Colors.blueRibbon} />
        </Pressable>
      )}
      <View style={styles.space} />
      <FilledButton title="common.button.done" onPress={onDone} style={styles.button} />
    </>
  );
}
