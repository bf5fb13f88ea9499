import { View } from 'react-native';
import { Tooltips } from '../../../components';
import { t } from '../../../i18n';
import { ORDER_FUTURE_DOWN, ORDER_FUTURE_UP, ORDER_TYPES, type OrderType } from '../../../tables';
import { SlidingChoice } from '../parts/SlidingChoice';
import { fieldStyles } from './fieldStyles';

const colors = {
  // White can be read on all of it.
  [ORDER_FUTURE_UP]: ['#2B8468', '#167557'],
  [ORDER_FUTURE_DOWN]: ['#D62C00', '#AB1A1A'],
} as const;
const names = {
  [ORDER_FUTURE_UP]: 'crypto_futures.btn_long',
  [ORDER_FUTURE_DOWN]: 'crypto_futures.btn_short',
} as const;

const explained = () =>
  [
    t('crypto_futures.form_action_des'),
    ...ORDER_TYPES.map((type) => `${t(`crypto_futures.${type}`)}:\n${t(`crypto_futures.${type}_des`)}`),
  ].join('\n\n');

interface DirectionSwitchProps {
  value: OrderType;
  onSelectType: (type: OrderType) => void;
  disabled?: boolean;
}

/** Whether the price is thought to rise or to fall. */
export const CryptoFuturesLS = ({ value, onSelectType, disabled }: DirectionSwitchProps) => (
  <View>
    <Tooltips label="crypto_futures.form_action_title" labelStyle={fieldStyles.label} des={explained()} />
    <View style={fieldStyles.row}>
      <SlidingChoice
        label={t('crypto_futures.form_action_title')}
        items={ORDER_TYPES.map((type) => ({ value: type, label: t(names[type]) }))}
        value={value}
        onSelect={onSelectType}
        colors={colors[value]}
        disabled={disabled}
      />
    </View>
  </View>
);
