import { createContext, use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lotteryTermUrls } from '../../../api';
import { BottomSheetModal, HorizontalHeader, Wrapper } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ExportExcel, HistoryList, HistoryListTabView, InvestmentHistoryItem } from '../../../features';
import { InvestmentHistoryFilters } from '../../../tables';
import { Utils } from '../../../utils';
import { percentOf } from '../lend/amount';
import { TermDetail } from './TermDetail';

const tab = (key: string, title: string, status: string) => ({
  key,
  title,
  ...lotteryTermUrls(status),
});
const tabs = [
  tab(InvestmentHistoryFilters.ACTIVE, 'account_history.active_terms', 'created'),
  tab(InvestmentHistoryFilters.PREVIOUS, 'account_history.previous_terms', 'voided,closed'),
];

/** Opens a term of the list. */
const Opening = createContext<(id: string) => void>(() => undefined);

interface Row {
  id: string | number;
  amount?: string;
  term?: number;
  due_date?: string;
  rate?: number | string | null;
}

function TermRow({ item }: { item: Row }) {
  const open = use(Opening);
  return (
    <InvestmentHistoryItem
      item={item as object}
      apr={Utils.formatPercent(percentOf(item.rate ?? Number.NaN))}
      onPress={() => open(String(item.id))}
    />
  );
}

/** What was lent in the lottery: what runs, and what has ended. */
export function LotteryHistoryInvest() {
  const sheet = useRef<BottomSheetModalHandle>(null);
  const [opened, setOpened] = useState<string>();
  const open = (id: string) => {
    setOpened(id);
    sheet.current?.open();
  };
  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="lottery.history.title" />
      <Opening value={open}>
        <HistoryListTabView
          initialRoutes={tabs}
          renderScene={({ route }) => (
            <View style={styles.scene}>
              <ExportExcel url={route.exportUrl} name="investment" containerStyle={styles.export} />
              <HistoryList url={route.url} ItemComponent={TermRow} />
            </View>
          )}
        />
      </Opening>
      <BottomSheetModal ref={sheet} label="lottery.history.title">
        {opened && <TermDetail key={opened} id={opened} onClose={() => sheet.current?.close()} />}
      </BottomSheetModal>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1 },
  export: { alignSelf: 'flex-end', marginRight: 20 },
});
