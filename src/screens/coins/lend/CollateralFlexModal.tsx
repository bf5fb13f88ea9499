/*
 * Offers the coins in which interest can be paid as radio buttons, and hands the picked one over
 * on saving. The choice lives here until then, so cancelling changes nothing outside. Saving and
 * closing are left to the parent, which also says through busy when an earlier save is still under
 * way.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CollateralBalance, CollateralFlex } from '../../../api';
import { FilledButton, RadioButton, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { flexName } from '../flexName';

interface CollateralFlexModalProps {
  collateral: CollateralBalance;
  onCancel: () => void;
  /**
   * Gets the whole record of the option, not just its ID. Saving without picking anew hands over
   * the setting the coin came with.
   */
  onSave: (choice: CollateralFlex) => void;
  /** An earlier choice is still being saved. */
  busy?: boolean;
  theme?: 'light' | 'dark';
}

/** In which coin the interest of this one is paid. */
export function CollateralFlexModal(props: CollateralFlexModalProps) {
  const { collateral, onCancel, onSave, busy, theme = 'dark' } = props;
  // Read only when the component mounts. Another collateral passed to a mounted one would keep the
  // old choice; PayInterestSheet avoids this by dropping its coin when the sheet closes, so the
  // next opening starts afresh.
  const [chosen, setChosen] = useState(collateral.CollateralFlex);
  // False on the light theme, which React Native skips in a style list, so the text keeps its own
  // colour there.
  const text = theme === 'dark' && styles.onDark;
  const label = 'account_detail.crypto_lend_settings.pay_collateral';
  return (
    <View style={styles.content}>
      <Text value={label} style={[styles.label, text]} />
      <View role="radiogroup" aria-label={t(label)}>
        {collateral.CollateralFlexs?.map((flex) => (
          <RadioButton
            key={flex.PayCollateralID}
            id={flex.PayCollateralID}
            value={chosen?.PayCollateralID}
            label={flexName(flex, Utils.formatMoneyByLocale(flex.ApyRate))}
            onPress={() => setChosen(flex)}
            textContainerStyle={text}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <FilledButton title="common.button.cancel" btnType="secondary" onPress={onCancel} style={styles.button} />
        <FilledButton
          title="common.button.save"
          loading={busy}
          disabled={!chosen}
          onPress={() => chosen && onSave(chosen)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: MainHorizontal, paddingTop: 20 },
  label: { marginBottom: 8, lineHeight: 20 },
  onDark: { color: Colors.white },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 20 },
  button: { flex: 1, width: 'auto' },
});
