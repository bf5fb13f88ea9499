import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { type LoLoan, useLoanOptions } from '../../../api';
import { btnInks } from '../../../components/buttons/filledButton';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Flag } from '../../../components/display/flag';
import { LineDash } from '../../../components/display/lineDash';
import { Text } from '../../../components/display/text';
import type { TextKey } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { LOAN_PAYMENT_STATUS, rowOf } from '../../../tables';
import { Colors, MainHorizontal, readable, useNarrow, useWrapping } from '../../../theme';
import { Utils } from '../../../utils';
import { IconLOType } from '../iconLOType';
import { LOManualInvestItemStyle as styles } from './LOManualInvestItemStyle';

/** Dark enough for a drawing on its pale ground. */
const typeColor = readable(Colors.malibu, '#E8F2FE', 3);

interface TileProps {
  label: TextKey;
  color: keyof typeof styles.grounds;
  value?: string;
  children?: ReactNode;
}

function Tile({ label, color, value, children }: TileProps) {
  const isNarrow = useNarrow();
  // Where four stand side by side, letters have little room.
  const largest = isNarrow ? undefined : 1.3;
  return (
    <View pointerEvents={children ? 'box-none' : 'none'} style={[styles.tile, isNarrow && styles.halfTile]}>
      <View pointerEvents={children ? 'box-none' : 'none'} style={[styles.box, styles.grounds[color]]}>
        {children ?? (
          <Text
            originalValue={value}
            numberOfLines={2}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={largest}
            style={[styles.figure, styles.figures[color]]}
          />
        )}
      </View>
      <Text value={label} maxFontSizeMultiplier={largest} style={styles.tileLabel} />
    </View>
  );
}

interface LOManualInvestItemProps {
  item: LoLoan;
  onInvest?: (loan: LoLoan) => void;
  /** What the button was pressed for is on its way. */
  busy?: boolean;
  /** Shows how the loan stands in place of a button. */
  isDetail?: boolean;
  /** A press on the card itself does nothing. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The card of one loan. */
export const LOManualInvestItem = memo((props: LOManualInvestItemProps) => {
  const { item, onInvest, busy = false, isDetail = false, disabled = false, containerStyle } = props;
  const { ratings = [] } = useLoanOptions().data ?? {};
  const { width } = useWindowDimensions();
  const wrapping = useWrapping();
  const { your_amount, loan_payment_status } = item;
  const status = rowOf(LOAN_PAYMENT_STATUS, loan_payment_status);
  const money = (dollars?: string | number) => Utils.formatDollars(dollars);
  return (
    <View style={[styles.card, containerStyle]}>
      {/* It lies below what has a press of its own: no button stands inside another. */}
      <Pressable
        role="button"
        aria-label={`${item.lo_name} #${item.original_id}`}
        disabled={disabled}
        onPress={() => navigate('LO_MANUAL_INVEST_DETAIL', { id: item.id })}
        style={({ pressed }) => [styles.ground, pressed && styles.pressed]}
      />
      <View pointerEvents="box-none" style={[styles.header, wrapping]}>
        <View pointerEvents="box-none" style={[styles.names, wrapping && styles.ownLine]}>
          <Pressable
            role="link"
            aria-label={item.lo_name}
            hitSlop={6}
            disabled={!item.lo_id}
            onPress={() => navigate('LO_MANUAL_INVEST_ORIGINATOR_DETAIL', { id: item.lo_id })}
            style={({ pressed }) => [styles.originator, pressed && { opacity: 0.6 }]}
          >
            <Text originalValue={item.lo_name} numberOfLines={2} style={styles.originatorName} />
          </Pressable>
          <View pointerEvents="none" style={styles.number}>
            <Text originalValue={`#${item.original_id}`} style={styles.small} />
            <Flag id={item.issued_country} width={18} height={18} />
          </View>
        </View>
        <View pointerEvents="none">
          <Text originalValue={Utils.formatDate(item.issued_date)} style={styles.small} />
        </View>
      </View>
      <View pointerEvents="box-none" style={[styles.tiles, wrapping]}>
        <Tile label="lo_manual_invest.interest_rate" color="rate" value={Utils.formatPercent(item.rate)} />
        <Tile
          label="lo_manual_invest.remaining_term"
          color="term"
          value={Utils.convertRemainingTerm(item.remaining_terms, item.remaining_term_days).trim()}
        />
        <Tile
          label="lo_manual_invest.drelt_rate"
          color="rating"
          value={ratings.find(({ id }) => id === item.lo_rating)?.text ?? ''}
        />
        <Tile label="lo_manual_invest.loan_type" color="type">
          <IconLOType iconName={item.loan_type} isActive activeColor={typeColor} width={28} />
        </Tile>
      </View>
      <View pointerEvents="none" style={styles.line}>
        <LineDash width={Math.min(width, 600) - 2 * MainHorizontal} color={Colors.alto} />
      </View>
      <View pointerEvents="box-none" style={[styles.footer, wrapping]}>
        {isDetail ? (
          <>
            <View pointerEvents="none" style={[styles.amounts, wrapping && styles.ownLine]}>
              <Text value="lo_manual_invest.loan_available_amount" style={styles.small} />
              <View style={styles.both}>
                <Text originalValue={`${money(item.amount)} / `} style={styles.whole} />
                <Text originalValue={money(item.available_amount)} style={styles.amount} />
              </View>
            </View>
            {status && (
              <View pointerEvents="none" style={styles.pill}>
                <Text originalValue={status} style={styles.pillText} />
              </View>
            )}
          </>
        ) : (
          <>
            <View pointerEvents="none" style={[styles.amounts, wrapping && styles.ownLine]}>
              <Text
                value={your_amount ? 'lo_manual_invest.loan_amount' : 'lo_manual_invest.available_amount'}
                style={styles.small}
              />
              <Text
                originalValue={money(your_amount || item.available_amount)}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.amount}
              />
            </View>
            <Pressable
              role="button"
              aria-busy={busy}
              onPress={() => onInvest?.(item)}
              style={({ pressed }) => [
                styles.button,
                wrapping && styles.wideButton,
                your_amount && styles.edit,
                pressed && { opacity: 0.7 },
              ]}
            >
              {busy ? (
                <ActivityIndicator color={your_amount ? btnInks.secondary : Colors.white} />
              ) : (
                <Text
                  value={your_amount ? 'lo_manual_invest.btn_edit' : 'lo_manual_invest.btn_invest'}
                  style={[styles.buttonText, your_amount && styles.editText]}
                />
              )}
            </Pressable>
          </>
        )}
      </View>
    </View>
  );
});
