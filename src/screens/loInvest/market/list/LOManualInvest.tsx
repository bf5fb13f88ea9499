/*
 * Lists the loans of the market, with controls to sort, filter and refresh them. `useMarket`
 * supplies the pages, the loans, the order and the filter, and the controls call back into it; the
 * screen itself keeps just the chosen loan and the handles of its overlays. Investing in a loan
 * and opening the automatic plans both pass through `enter`, which lets one eligibility check run
 * at a time and goes on only if it passes.
 */
import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { type LoLoan, reloadLoMarket, useBusy } from '../../../../api';
import { Images } from '../../../../assets/images';
import { BottomSheetModal, Drawer, HorizontalHeader, Text, Wrapper } from '../../../../components';
import { Select, type SelectHandle } from '../../../../components/pickers/select';
import type { BottomSheetModalHandle } from '../../../../components/sheets/bottomSheetModal';
import type { DrawerHandle } from '../../../../components/sheets/drawer';
import { LOManualInvestInput, LOManualInvestItem } from '../../../../features';
import { PagedList } from '../../../../features/history/historyList';
import { t } from '../../../../i18n';
import { navigate } from '../../../../navigation/navigationRef';
import { LOAN_SORT_TYPES, SORT_BY, type SortField } from '../../../../tables';
import { Colors } from '../../../../theme';
import { LOManualInvestFilter } from '../filter/LOManualInvestFilter';
import { checkProSavingUser } from '../gate';
import { LOManualInvestStyle as styles } from './LOManualInvestStyle';
import { useMarket } from './useMarket';

/**
 * Lowers everything first, so that capitals inside a word don't survive: "INTEREST RATE" becomes
 * "Interest Rate".
 */
const capital = (text: string) => text.toLowerCase().replace(/\b[a-z]/g, (letter) => letter.toUpperCase());
/**
 * `Select` hands its options over untyped, hence the cast. The option must be a row of `SORT_BY`:
 * the sort bar looks its row up by `sortBy`, and a field missing from the table would throw here.
 */
const labelOf = (option: unknown) => capital((option as (typeof SORT_BY)[number]).label);

/** The market of loans: what is open, sorted and filtered, and the way into one of them. */
export function LOManualInvest() {
  const market = useMarket();
  const { sortBy, sortType } = market;
  // Serves both the sheet's input and the busy mark. It outlives the closing of the sheet, and is
  // undefined after somebody has headed for the plans.
  const [chosen, setChosen] = useState<LoLoan>();
  const sheet = useRef<BottomSheetModalHandle>(null);
  const drawer = useRef<DrawerHandle>(null);
  const picker = useRef<SelectHandle>(null);
  const gate = useBusy();

  /** Into a loan, or into the plans. */
  const enter = async (next: () => void, loan?: LoLoan) => {
    // Comes before `setChosen`, so a press on another loan during a check can't swap the loan that
    // the sheet will open with.
    if (!gate.begin()) return;
    // Set before the wait, so that the pressed card shows as busy and the input has its loan by
    // the time the sheet opens.
    setChosen(loan);
    try {
      // After a refusal nothing more is done here, as the check has told the customer why.
      if (await checkProSavingUser()) next();
    } finally {
      // Also reached after a refusal or an error, or else no loan could be entered again.
      gate.setBusy(false);
    }
  };
  const invest = (loan: LoLoan) => void enter(() => sheet.current?.open(), loan);
  // Without a loan this asks about the plans, as undefined then equals undefined. While loan 12 is
  // being checked, its own card is busy and the plans' button is not.
  const isEntering = (loan?: LoLoan) => gate.busy && chosen?.id === loan?.id;

  const isUp = sortType === LOAN_SORT_TYPES.ASC;
  // The capital letter is needed: JSX takes a lower-case name for a built-in element and not for a
  // variable.
  const Caret = isUp ? Images.icCaretUp : Images.icCaretDown;
  const sortBar = (
    <View style={styles.sortBar}>
      <Pressable
        role="button"
        onPress={() => picker.current?.open()}
        style={({ pressed }) => [styles.sort, styles.sortBy, pressed && styles.pressed]}
      >
        <Text style={styles.prefix}>
          {t('lo_manual_invest.sort_by')}{' '}
          <Text originalValue={labelOf(SORT_BY.find(({ value }) => value === sortBy))} style={styles.sortText} />
        </Text>
      </Pressable>
      <Pressable role="button" onPress={market.turn} style={({ pressed }) => [styles.sort, pressed && styles.pressed]}>
        <Text value={isUp ? 'lo_manual_invest.ascending' : 'lo_manual_invest.descending'} style={styles.sortText} />
        <Caret width={10} height={10} fill={Colors.black} />
      </Pressable>
    </View>
  );

  // The wrapper's own scrolling is off because the paged list fills the page. Changes in the
  // drawer go straight to the market, with no step to confirm them. `getValueOption` takes a bare
  // field as well as a row, since `defaultValue` is the field alone while the items are rows of
  // `SORT_BY`.
  return (
    <Wrapper bgImage={Images.bgLightSky1} bgFull scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader
        right={
          <Pressable
            role="button"
            aria-busy={isEntering()}
            onPress={() => void enter(() => navigate('AUTO_INVEST'))}
            style={({ pressed }) => [styles.auto, (pressed || isEntering()) && styles.pressed]}
          >
            <Text value="auto_invest.title" style={styles.autoText} />
          </Pressable>
        }
      />
      <View style={styles.titleRow}>
        <Text value="lo_manual_invest.title" role="heading" level={1} style={styles.title} />
        <Pressable
          role="button"
          aria-label={t('lo_manual_invest.filter_title')}
          onPress={() => drawer.current?.open()}
          style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
        >
          <Images.icFilter width={15} height={15} fill={Colors.fuscousGray} />
        </Pressable>
      </View>
      <PagedList
        pages={market.pages}
        entries={market.loans}
        keyOf={({ id }) => String(id)}
        renderEntry={(loan) => (
          <LOManualInvestItem item={loan} onInvest={invest} busy={isEntering(loan)} containerStyle={styles.card} />
        )}
        header={sortBar}
        refreshTitle="common.pull_to_refresh"
        emptyMessage="lo_manual_invest.no_loans"
        onRefresh={() => void reloadLoMarket()}
      />
      <BottomSheetModal ref={sheet} label="lo_manual_invest.input_investment_amount">
        {chosen && <LOManualInvestInput item={chosen} onClose={() => sheet.current?.close()} />}
      </BottomSheetModal>
      <Drawer ref={drawer} label="lo_manual_invest.filter_title">
        <LOManualInvestFilter filter={market.filter} onChange={market.change} />
      </Drawer>
      <Select
        ref={picker}
        title="lo_manual_invest.sort_title"
        items={SORT_BY}
        defaultValue={sortBy}
        getLabelOption={labelOf}
        getValueOption={(option) => (typeof option === 'string' ? option : (option as { value: SortField }).value)}
        itemTextStyle={styles.option}
        onSelect={(option) => market.sort((option as { value: SortField }).value)}
      />
    </Wrapper>
  );
}
