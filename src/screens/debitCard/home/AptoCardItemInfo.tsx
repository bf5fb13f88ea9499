import { type ScaledSize, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type DebitCard, type DebitCardBalance, useCardRecord } from '../../../api';
import { Link, Text } from '../../../components';
import { styles as headerStyles } from '../../../components/pages/verticalHeader';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors, getHeightBottomSpace, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { AptoCardItem } from '../cardData/AptoCardItem';
import { AptoCardAddFunds } from '../funds/AptoCardAddFunds';
import { pictures } from '../img';
import { AptoCardOption } from '../parts/AptoCardOption';
import { DebitCardCardPhysical } from '../physical/DebitCardCardPhysical';
import { AvalBalance } from './AvalBalance';

const largest = 18;
const gap = 16;
/** Sums without room beside each other stand in two rows. Both are written alike: so that the longer one has room. */
function lookOf(sums: (DebitCardBalance['total_balance'] | undefined)[], { width, fontScale }: ScaledSize) {
  const letters = sums.map((sum) => `${Utils.formatCurrencyByLocale(sum?.amount ?? 0)} ${sum?.currency}`.length);
  const room = width - 2 * MainHorizontal;
  const letter = 0.62 * fontScale;
  return {
    isStacked: letters.reduce((all, more) => all + more) * letter * largest + gap > room,
    fontSize: Math.min(largest, room / (Math.max(...letters) * letter)),
  };
}

/** What the card can spend. Nobody is told of no money where nothing is known of it. */
function Balances({ onRetry }: { onRetry: () => void }) {
  const balance = useCardRecord('balance');
  const window = useWindowDimensions();
  if (!balance) {
    return (
      <View role="alert" style={styles.unknown}>
        <Text value="apto.no_balance" style={styles.unknownText} />
        <Link text="common.button.try_again" onPress={onRetry} />
      </View>
    );
  }
  const { isStacked, fontSize } = lookOf([balance.spendable_today, balance.total_balance], window);
  const size = { fontSize, lineHeight: fontSize * 1.2 };
  const atEnd = !isStacked && styles.right;
  const limit = Utils.formatMoneyByLocale(balance.spendable_today_limit);
  return (
    <View style={[styles.balances, isStacked && styles.stacked]}>
      <AvalBalance
        value={balance.spendable_today}
        title="apto.aval_balance"
        titleStyle={styles.title}
        valueStyle={size}
        titleDesc={balance.spendable_today_limit === undefined ? undefined : t('apto.daily_limit', { limit })}
      />
      <View style={!isStacked && styles.total}>
        <AvalBalance
          value={balance.total_balance}
          title="apto.total_balance"
          titleStyle={[styles.title, atEnd]}
          valueStyle={[size, atEnd]}
        />
      </View>
    </View>
  );
}

interface AptoCardItemInfoProps {
  issueCard: DebitCard;
  onRetry: () => void;
}

/** A card that was issued: its picture, its money, and what can be done with it. */
export const AptoCardItemInfo = ({ issueCard, onRetry }: AptoCardItemInfoProps) => (
  <View>
    <View style={styles.heading}>
      <Text role="heading" value="apto.card_title" style={headerStyles.titleText} />
      <Text value="apto.card_sub_title" style={headerStyles.subtitleText} />
    </View>
    <AptoCardItem issueCard={issueCard} />
    <Balances onRetry={onRetry} />
    <View style={styles.menu}>
      <AptoCardAddFunds />
      <DebitCardCardPhysical />
      <AptoCardOption
        title="apto.trans_history"
        img={pictures.bgOption2}
        onPress={() => navigate(Route.APTO_HISTORY)}
      />
      <AptoCardOption
        title="apto.card_statement"
        img={pictures.bgOption2}
        onPress={() => navigate(Route.APTO_STATEMENT)}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: MainHorizontal },
  balances: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: gap,
    paddingHorizontal: MainHorizontal,
    marginVertical: 10,
  },
  stacked: { flexDirection: 'column', rowGap: 12 },
  total: { flexShrink: 1, alignItems: 'flex-end' },
  title: { fontSize: 10, lineHeight: 12, textTransform: 'uppercase', color: '#8F92A1' },
  right: { textAlign: 'right' },
  unknown: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 10,
    paddingHorizontal: MainHorizontal,
    marginVertical: 10,
  },
  unknownText: { color: Colors.cadetBlue },
  menu: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: MainHorizontal,
    paddingTop: 10,
    paddingBottom: getHeightBottomSpace(),
  },
});
