import { Pressable, StyleSheet } from 'react-native';
import { Images } from '../../../assets/images';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';

/** The cross at the right of a sheet's header: its `isHeaderRight`. */
export const SheetClose = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={t('common.button.close')}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Images.icClose width={14} height={14} fill={Colors.fuscousGray} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 8, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
