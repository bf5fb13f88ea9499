import { useRef, useState } from 'react';
import { View } from 'react-native';
import { getTermDeposit, type TermDeposit, useRewardUser } from '../../../api';
import { BottomSheetModal, FilledButton, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import {
  ExportExcel,
  HistoryHeaderOverview,
  HistoryList,
  HistoryListTabView,
  InvestmentHistoryDetail,
} from '../../../features';
import { setToast, store } from '../../../store';
import { initialRoutes, NavigationEnumTypes as Route, WIDTH_TAB_ITEM } from '../../../tables';
import { type ErrorRecord, Utils } from '../../../utils';
import { InvestmentHistoryStyle } from './InvestmentHistoryStyle';
import { OpenDeposit, Row } from './Row';

/** Every term deposit: those that run, and those that have ended. */
export function InvestmentHistory({ navigation }: ScreenProps) {
  const reward = useRewardUser();
  const [deposit, setDeposit] = useState<TermDeposit>();
  const [isOpening, setOpening] = useState(false);
  const sheet = useRef<BottomSheetModalHandle>(null);

  const open = async (id: TermDeposit['id']) => {
    if (isOpening) return;
    setOpening(true);
    try {
      setDeposit(await getTermDeposit(id));
      sheet.current?.open();
    } catch (failure) {
      store.dispatch(setToast({ message: Utils.getErrorRequestMessage(failure as ErrorRecord) }));
    }
    setOpening(false);
  };

  return (
    <Wrapper
      bgImage={false}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      initLoading={reward.loading && !reward.data}
      loading={isOpening}
    >
      <HorizontalHeader title="investment_history.title" />
      <HistoryHeaderOverview type="INVEST" />
      <OpenDeposit.Provider value={(id) => void open(id)}>
        <HistoryListTabView
          initialRoutes={initialRoutes}
          tabStyle={{ width: WIDTH_TAB_ITEM }}
          renderScene={({ route }) => (
            <View style={InvestmentHistoryStyle.scene}>
              {route.exportUrl && (
                <ExportExcel
                  url={route.exportUrl}
                  name="investment"
                  containerStyle={InvestmentHistoryStyle.exportButton}
                />
              )}
              <HistoryList url={route.url} ItemComponent={Row} />
            </View>
          )}
        />
      </OpenDeposit.Provider>
      <View style={InvestmentHistoryStyle.footer}>
        <FilledButton title="invest.invest_now" onPress={() => navigation.navigate(Route.INVEST)} />
      </View>
      <BottomSheetModal ref={sheet}>
        <InvestmentHistoryDetail
          item={deposit}
          reward={reward.data}
          onDismiss={() => sheet.current?.close()}
          navigation={navigation}
        />
      </BottomSheetModal>
    </Wrapper>
  );
}
