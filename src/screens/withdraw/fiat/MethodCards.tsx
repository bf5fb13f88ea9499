/*
 * Offers the withdrawal methods as a row of radio cards that scrolls sideways. It keeps no state:
 * the parent passes in the chosen method and gets each tap back through `onChoose`, and the
 * highlight moves only when `chosen` changes.
 */
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { ScrollRow, Text } from '../../../components';
import { t } from '../../../i18n';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import type { WithdrawPaymentMethod } from './methods';

interface MethodCardsProps {
  methods: WithdrawPaymentMethod[];
  chosen?: WithdrawPaymentMethod;
  /**
   * Locks all the cards at once, not single methods.
   */
  disabled: boolean;
  /**
   * Also called when the card that is already chosen is tapped, so the receiver must put up with a
   * repeat.
   */
  onChoose: (method: WithdrawPaymentMethod) => void;
}

/** The ways out, side by side. */
export function MethodCards({ methods, chosen, disabled, onChoose }: MethodCardsProps) {
  // Cards widen with the system's font size so that the words still fit, up to a limit: a scale of
  // 1 gives 140, 1.5 gives 210, and 2 is held at 1.8, which gives 252.
  const width = 140 * Math.min(useWindowDimensions().fontScale, 1.8);
  // One or two cards are centred; from three on they begin at the left, where the row can be
  // scrolled from.
  return (
    <ScrollRow
      role="radiogroup"
      aria-label={t('withdraw_fiat.methods')}
      style={styles.row}
      contentContainerStyle={[styles.cards, methods.length <= 2 && styles.centred]}
    >
      {methods.map((method) => {
        // Compared by `value`, so the form may hold another copy of the method.
        const isActive = method.value === chosen?.value;
        // False when inactive, which a style array skips. It comes last in each array, so that
        // white wins over the colours of `desc` and `note`.
        const color = isActive && styles.active;
        return (
          <Pressable
            key={method.value}
            role="radio"
            aria-checked={isActive}
            disabled={disabled}
            onPress={() => onChoose(method)}
            style={({ pressed }) => [styles.card, { width }, isActive && styles.activeCard, pressed && styles.pressed]}
          >
            <Text value={method.label} style={[styles.label, color]} />
            <Text value={method.desc} style={[styles.desc, color]} />
            {method.note && <Text value={method.note} style={[styles.desc, styles.note, color]} />}
          </Pressable>
        );
      })}
    </ScrollRow>
  );
}

const styles = StyleSheet.create({
  /** Cards come in from the edges of the screen. */
  row: { flexGrow: 0, marginHorizontal: -MainHorizontal, marginBottom: 20 },
  cards: { flexGrow: 1, columnGap: 10, paddingHorizontal: MainHorizontal },
  centred: { justifyContent: 'center' },
  card: {
    minHeight: 82,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.gray90,
    backgroundColor: Colors.white,
  },
  activeCard: { borderColor: Colors.denimBlue, backgroundColor: Colors.denimBlue },
  pressed: { opacity: 0.7 },
  label: { marginBottom: 6, fontFamily: fontFamily.primary.bold, fontSize: 13, textTransform: 'uppercase' },
  desc: { fontSize: 12, lineHeight: 17, color: Colors.doveGray2 },
  note: { fontFamily: fontFamily.primary.semiBold, color: '#B45309' },
  active: { color: Colors.white },
});
