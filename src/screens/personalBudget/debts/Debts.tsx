/*
 * Shows what is owed to each bank the customer has linked. The wallets are narrowed down to banks,
 * which become cards in a carousel, and the position in view picks the wallet whose liabilities
 * are asked for. From the answer the entry of that wallet is taken and split into kinds of debt,
 * each loan being drawn as rows of figures. The position is held at the top, as both the cards and
 * the debts depend on it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type BudgetWallet, budgetQuestions, type LiabilityEntry, useBudgeting, useWallets } from '../../../api';
import { Carousel, Shown, Text, Tooltips, Wrapper } from '../../../components';
import type { CarouselHandle } from '../../../components/lists/carousel';
import { Colors, fontFamily, MainHorizontal, useDimensions } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { BudgetHeader } from '../parts/BudgetHeader';
import { fullName, isBank } from '../records';
import { type DebtKind, figuresOf } from './figures';

/**
 * One row of a loan, made by figuresOf. The label also serves as the React key among the rows of a
 * loan, so it must not occur twice within one.
 */
interface FigureProps {
  /** Text keys. */
  label: string;
  desc: string;
  /**
   * Shown as it stands, without translation or formatting, so it has to arrive as finished text.
   */
  value: string;
}

const CreditCardItem = ({ label, desc, value }: FigureProps) => (
  <View style={styles.figure}>
    <Tooltips label={label} des={desc} labelStyle={styles.label} btnStyle={styles.name} />
    <Text originalValue={value} style={styles.value} />
  </View>
);

/**
 * Ties each kind to the field of the answer that holds its loans, and sets the order of the
 * sections. The kind is also built into text keys, so a further one needs its title, its _desc and
 * its _number text as well as support in figuresOf.
 */
const kinds: { kind: DebtKind; list: keyof LiabilityEntry }[] = [
  { kind: 'credit', list: 'data_credit' },
  { kind: 'mortgage', list: 'data_mortgage' },
  { kind: 'student', list: 'data_student' },
];

/** All that a bank says is owed. */
function Liabilities({ entry }: { entry: LiabilityEntry | undefined }) {
  // A missing entry and a missing list both count as no loans, and kinds without loans drop out.
  // Two credit cards, no mortgage field and an empty student list leave one section with loans
  // numbered 1 and 2. The cast levels the different loan shapes, which figuresOf then reads
  // according to the kind.
  const sections = kinds
    .map(({ list, ...section }) => ({ ...section, loans: (entry?.[list] ?? []) as Record<string, unknown>[] }))
    .filter(({ loans }) => loans.length > 0);
  // Also reached when there is no entry at all, so callers can pass undefined instead of handling
  // that case themselves.
  if (sections.length === 0) return <Text value="budget.debt.no_debt" style={styles.none} />;
  return sections.map(({ kind, loans }) => (
    <View key={kind}>
      <View style={BudgetingStyle.groupSection}>
        <Text role="heading" value={`budget.debt.${kind}`} style={BudgetingStyle.groupTitle} />
        <Text value={`budget.debt.${kind}_desc`} style={BudgetingStyle.groupDesc} />
      </View>
      {loans.map((loan, at) => (
        <View key={`liability-${kind}-${String(loan.account_id)}`}>
          <LinearGradient
            colors={['#F2F3F4', '#FFFFFF']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.caption}
          >
            <Text
              role="heading"
              level={3}
              value={`budget.debt.${kind}_number`}
              i18nParams={{ number: at + 1 }}
              style={styles.captionText}
            />
          </LinearGradient>
          {figuresOf(kind, loan).map((figure) => (
            <CreditCardItem key={figure.label} {...figure} />
          ))}
        </View>
      ))}
    </View>
  ));
}

/** What is owed to the bank of one wallet. */
function WalletDebts({ wallet_id = '' }: BudgetWallet) {
  // The wallet's id is used twice: to ask, and to find the matching entry in the list that comes
  // back. If none matches, Liabilities gets undefined and shows the text for no debt.
  const liabilities = useBudgeting(budgetQuestions.liabilities(wallet_id));
  return (
    <Shown of={liabilities}>
      {(entries) => <Liabilities entry={entries.find(({ walletID }) => walletID === wallet_id)} />}
    </Shown>
  );
}

/** Cards of banks side by side; the one in view is chosen. */
function BankCards({ banks, at, onChange }: { banks: BudgetWallet[]; at: number; onChange: (at: number) => void }) {
  // Each page is as wide as the window, so exactly one card is in view at a time. The width comes
  // from a hook, so the pages follow when the window changes.
  const { width } = useDimensions();
  // Lets a dot move the carousel. The press does not call onChange itself: the position changes
  // when the carousel reports it, so swiping and tapping take the same path.
  const carousel = useRef<CarouselHandle>(null);
  return (
    <View>
      <Carousel
        ref={carousel}
        onChange={onChange}
        items={banks.map((wallet) => (
          <View key={wallet.wallet_id} style={[styles.page, { width }]}>
            <View style={styles.card}>
              <Text originalValue={fullName(wallet)} style={BudgetingStyle.itemDetailLabel} />
              <Text
                originalValue={Utils.formatDollars(wallet.balance)}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.balance}
              />
            </View>
          </View>
        ))}
      />
      {banks.length > 1 && (
        <View role="tablist" style={styles.dots}>
          {banks.map((wallet, position) => (
            <Pressable
              key={wallet.wallet_id}
              role="tab"
              aria-label={fullName(wallet)}
              aria-selected={position === at}
              onPress={() => carousel.current?.goTo(position)}
              style={styles.dotPlace}
            >
              <View style={[styles.dot, position === at && styles.activeDot]} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/** What the customer owes, as their banks tell it. */
export function Debts() {
  const wallets = useWallets();
  // A position among the banks, not among all wallets. Using it on the unfiltered list would pick
  // the wrong wallet as soon as one that is no bank comes earlier.
  const [at, setAt] = useState(0);
  return (
    <Wrapper bgImage={false}>
      <BudgetHeader title="budget.debt.title" />
      <Shown of={wallets}>
        {(all) => {
          // Filtered once, and the same list goes to the cards and to the lookup below, which
          // keeps the card in view and the debts under it on the same wallet.
          const banks = all.filter(isBank);
          // Falls back to the first bank when the list has become shorter: position 2 with two
          // banks left finds nothing and gives banks[0]. With no banks it stays undefined, so no
          // liabilities are asked for and the text for no debt appears.
          const wallet = banks[at] ?? banks[0];
          return (
            <>
              {banks.length > 0 && <BankCards banks={banks} at={at} onChange={setAt} />}
              <View style={BudgetingStyle.page}>
                {wallet ? <WalletDebts {...wallet} /> : <Liabilities entry={undefined} />}
              </View>
            </>
          );
        }}
      </Shown>
    </Wrapper>
  );
}

/**
 * The dot of 9 sits in a place of 44 by 44, so the area to tap is much larger than the mark.
 * activeDot sets only width and colour and comes after dot in the style list, which is how it
 * stretches the mark to 24 while height and radius stay.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: MainHorizontal, paddingVertical: 8 },
  card: { padding: 18, borderRadius: 16, borderWidth: 1, borderColor: Colors.alto, backgroundColor: Colors.white },
  balance: { marginTop: 8, fontFamily: fontFamily.primary.bold, fontSize: 22, color: Colors.black },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dotPlace: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: Colors.gray90 },
  activeDot: { width: 24, backgroundColor: Colors.mariner },
  none: { marginTop: 40, textAlign: 'center', fontSize: 15, color: Colors.fuscousGray },
  caption: { marginTop: 10, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 6 },
  captionText: { fontSize: 13, fontFamily: fontFamily.primary.medium, color: '#63636A' },
  figure: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 44,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.gallery,
  },
  name: { maxWidth: '70%' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.black },
  value: { fontSize: 14, lineHeight: 20, color: '#58667E' },
});
