/*
 * Lays out the loan history: a switch between credit line and isolated loans, tabs with an
 * overview or a list, and one bottom sheet for the loan that was picked. A press on a row calls
 * the function from the context, which stores the loan's ID and opens the sheet; its content then
 * loads the loan by that ID. The switch decides both what a list asks for and which overview is
 * drawn.
 */
import { createContext, use, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { type CollateralLoan, readLoans, useRewardUser } from '../../../api';
import { BottomSheetModal, FilledButton, HorizontalHeader, SwitchMenu, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { HistoryList, HistoryListTabView } from '../../../features';
import { navigate } from '../../../navigation/navigationRef';
import { LoanHistoryFilter, loanHistoryRoutes, NavigationEnumTypes as Route } from '../../../tables';
import { useNarrow } from '../../../theme';
import { OpenedLoan } from '../detail/OpenedLoan';
import { LoanHistoryItem } from './LoanHistoryItem';
import { LoanHistoryStyle } from './LoanHistoryStyle';
import { OverviewHistory } from './OverviewHistory';
import { OverviewHistoryIsolated } from './OverviewHistoryIsolated';

/**
 * The order counts: the switch works with positions, 0 for the credit line and 1 for the isolated
 * loans, which the screen turns into its boolean and back.
 */
const kinds = [
  { key: 'credit_line', title: 'loan_history.credit_line' },
  { key: 'isolated', title: 'loan_history.isolated' },
] as const;

/** Opens one loan of the list. */
const OpenLoan = createContext<(id: CollateralLoan['ID']) => void>(() => undefined);

/** The list knows its rows by their component, which has to stay the same. */
function Row({ item }: { item: unknown }) {
  const open = use(OpenLoan);
  // The reader takes a list, so the single row is wrapped for it. If nothing comes out, the row
  // stays blank.
  const [loan] = readLoans([item]);
  return loan && <LoanHistoryItem item={loan} onPress={() => open(loan.ID)} />;
}

const BorrowNow = ({ route }: { route: { key: string } }) =>
  route.key !== LoanHistoryFilter.OVERVIEW && (
    <View style={LoanHistoryStyle.footer}>
      <FilledButton title="borrow.borrow_cash" onPress={() => navigate(Route.BORROW)} />
    </View>
  );

/** What somebody has borrowed against their coins: on the credit line, or each loan for itself. */
export function LoanHistory({ route }: ScreenProps<{ isolated?: boolean; activeKey?: string } | undefined>) {
  // A link brings a text.
  const [isIsolated, setIsolated] = useState(String(route.params?.isolated) === 'true');
  // Undefined until a first loan is opened, and the sheet has no content till then. Closing the
  // sheet keeps the ID.
  const [opened, setOpened] = useState<CollateralLoan['ID']>();
  const reward = useRewardUser();
  const { width } = useWindowDimensions();
  const isNarrow = useNarrow();
  const sheet = useRef<BottomSheetModalHandle>(null);

  // The sheet is opened by a call and not by the state, so pressing the same row again works
  // although the ID doesn't change.
  const open = (id: CollateralLoan['ID']) => {
    setOpened(id);
    sheet.current?.open();
  };
  // The key makes React mount the content afresh for another loan, so neither an open match nor a
  // busy flag carries over, and late answers for the earlier loan find it gone. Unless the window
  // is narrow, a tab takes a third of its width: 300 of 900.
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader
        heading="account.history.loan.title"
        title={
          <SwitchMenu
            theme="light"
            menus={kinds}
            MenuWidth={180}
            activeMenu={Number(isIsolated)}
            onSelectType={(position) => setIsolated(position === 1)}
          />
        }
      />
      <OpenLoan.Provider value={open}>
        <HistoryListTabView
          initialRoutes={loanHistoryRoutes}
          activeKey={route.params?.activeKey}
          tabStyle={isNarrow ? undefined : { width: width / 3, paddingHorizontal: 4 }}
          ListFooterComponent={BorrowNow}
          renderScene={({ route: { url } }) => {
            // A route with a url is a list; without one it is the overview.
            if (url) return <HistoryList url={url} isIsolated={isIsolated} ItemComponent={Row} />;
            return isIsolated ? <OverviewHistoryIsolated /> : <OverviewHistory />;
          }}
        />
      </OpenLoan.Provider>
      <BottomSheetModal ref={sheet} label="account_history_detail.loan.loan">
        {opened !== undefined && (
          <OpenedLoan key={opened} id={opened} reward={reward.data} onDismiss={() => sheet.current?.close()} />
        )}
      </BottomSheetModal>
    </Wrapper>
  );
}
