/*
 * Draws one wide switch with a title and an optional note, for screens that hold a single setting.
 * It keeps no state: the position comes from `value`, and a move is passed on to `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { Text, Toggle } from '../../../components';
import { Colors, MainHorizontal } from '../../../theme';
import { SettingStyle } from '../parts/SettingStyle';

interface SwitchRowProps {
  /** Text keys. */
  title: string;
  note?: string;
  /**
   * The owner of the setting changes this once the change holds. Leaving it as it is puts the
   * switch back.
   */
  value: boolean;
  /** The switch shows `value` again when it has ended. */
  onChange: (isOn: boolean) => Promise<unknown>;
}

/** A setting that fills its screen's width. */
export const SwitchRow = ({ title, note, value, onChange }: SwitchRowProps) => (
  <View style={styles.row}>
    <Toggle
      name={title}
      label={
        <View style={styles.texts}>
          <Text value={title} style={SettingStyle.itemTitle} />
          {note && <Text value={note} style={SettingStyle.itemNote} />}
        </View>
      }
      value={value}
      onValueChange={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 10, paddingHorizontal: MainHorizontal, backgroundColor: Colors.wildSand },
  texts: { flex: 1, marginRight: 15 },
});
