import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type BudgetWallet, useWallets } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, SheetClose, Shown, Text } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { type RootState, setActiveWallet, store } from '../../../store';
import { Colors, fontFamily, MainHorizontal } from '../../../theme';
import { Utils } from '../../../utils';
import { BudgetingStyle } from '../BudgetingStyle';
import { WALLET_ICONS } from '../images';
import type { PeriodOption } from '../periods';

export interface BudgetingFilterHandle {
  open: () => void;
}

interface BudgetingFilterProps<Option extends PeriodOption> {
  timeRanges?: readonly Option[];
  timeRange?: Option;
  /** Told of another period once the sheet has gone. */
  setTimeRange?: (option: Option) => void;
  ref?: Ref<BudgetingFilterHandle>;
}

interface CellProps {
  label: string;
  line?: string;
  icon?: React.ReactNode;
  isChosen: boolean;
  onPress: () => void;
}

const Cell = ({ label, line, icon, isChosen, onPress }: CellProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.cell, isChosen && styles.chosen, pressed && BudgetingStyle.pressed]}
  >
    {isChosen && (
      <View aria-hidden style={styles.flag}>
        <View style={styles.corner} />
        <View style={styles.check}>
          <Images.icCheck width={9} height={9} fill={Colors.white} />
        </View>
      </View>
    )}
    {icon}
    <View style={styles.texts}>
      <Text originalValue={label} numberOfLines={2} style={styles.label} />
      {line && <Text originalValue={line} style={styles.line} />}
    </View>
  </Pressable>
);

const days = ({ from_date, to_date }: PeriodOption) =>
  from_date && to_date
    ? `${Utils.formatDate(from_date, 'MM/DD/YYYY')}-${Utils.formatDate(to_date, 'MM/DD/YYYY')}`
    : undefined;

/** Whose money is looked at, and for which time. The choice holds once the sheet has gone, however it was closed. */
export function BudgetingFilter<Option extends PeriodOption>(props: BudgetingFilterProps<Option>) {
  const { timeRanges = [], timeRange, setTimeRange, ref } = props;
  const sheet = useRef<BottomSheetModalHandle>(null);
  const wallets = useWallets();
  const activeWallet = useSelector((state: RootState) => state.budgeting.activeWallet);
  const [wallet, setWallet] = useState<BudgetWallet>();
  const [period, setPeriod] = useState(timeRange);

  useImperativeHandle(ref, () => ({
    open: () => {
      setWallet(activeWallet);
      setPeriod(timeRange);
      sheet.current?.open();
    },
  }));
  const apply = () => {
    if (wallet && wallet.wallet_id !== activeWallet?.wallet_id) store.dispatch(setActiveWallet(wallet));
    if (period && period.value !== timeRange?.value) setTimeRange?.(period);
  };

  return (
    <BottomSheetModal
      ref={sheet}
      isHeader
      titleHeader="budget.filter.title"
      isHeaderRight={<SheetClose onPress={() => sheet.current?.close()} />}
      backdropOpacity={0.7}
      onCLose={apply}
    >
      {timeRanges.length > 0 && (
        <View style={styles.section}>
          <Text role="heading" value="budget.filter.select_time_range" style={BudgetingStyle.groupTitle} />
          <View role="radiogroup" aria-label={t('budget.filter.select_time_range')} style={styles.grid}>
            {timeRanges.map((option) => (
              <Cell
                key={option.value}
                label={t(option.label)}
                line={days(option)}
                isChosen={option.value === period?.value}
                onPress={() => setPeriod(option)}
              />
            ))}
          </View>
        </View>
      )}
      <View style={styles.section}>
        <Text role="heading" value="budget.filter.select_wallet" style={BudgetingStyle.groupTitle} />
        <Shown of={wallets}>
          {(list) => (
            <View role="radiogroup" aria-label={t('budget.filter.select_wallet')} style={styles.grid}>
              {list.map((one) => {
                const Icon = WALLET_ICONS[one.type];
                return (
                  <Cell
                    key={one.wallet_id ?? one.type}
                    label={one.name}
                    line={one.sub_name}
                    icon={Icon && <Icon width={20} height={20} fill={Colors.mariner} />}
                    isChosen={one.wallet_id === wallet?.wallet_id}
                    onPress={() => setWallet(one)}
                  />
                );
              })}
            </View>
          )}
        </Shown>
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: MainHorizontal, paddingTop: 18 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 12 },
  cell: {
    flexBasis: 130,
    flexGrow: 1,
    minHeight: 65,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.gray90,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  chosen: { borderWidth: 2, borderColor: Colors.mariner, paddingVertical: 7, paddingHorizontal: 13 },
  flag: { position: 'absolute', top: 0, left: 0 },
  corner: {
    width: 0,
    height: 0,
    borderTopWidth: 22,
    borderRightWidth: 22,
    borderTopColor: Colors.mariner,
    borderRightColor: 'transparent',
  },
  check: { position: 'absolute', top: 2, left: 2 },
  texts: { flex: 1, marginLeft: 10 },
  label: { fontFamily: fontFamily.primary.medium, fontSize: 14, lineHeight: 18, color: Colors.black },
  line: { fontSize: 11, lineHeight: 15, color: '#58667E', marginTop: 2 },
});
