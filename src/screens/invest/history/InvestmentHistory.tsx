import { useRef, useState } from 'react';
import { View } from 'react-native';
import { type TermDeposit, useRewardUser } from '../../../api';
import { BottomSheetModal, FilledButton, HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { ExportExcel, HistoryHeaderOverview, HistoryList, HistoryListTabView } from '../../../features';
import { initialRoutes, NavigationEnumTypes as Route, WIDTH_TAB_ITEM } from '../../../tables';
import { InvestmentHistoryStyle } from './InvestmentHistoryStyle';
import { OpenedDeposit } from './OpenedDeposit';
import { OpenDeposit, Row } from './Row';

/** Every term deposit: those that run, and those that have ended. */
export function InvestmentHistory({ navigation }: ScreenProps) {
  const reward = useRewardUser();
  const [opened, setOpened] = useState<TermDeposit['id']>();
  const sheet = useRef<BottomSheetModalHandle>(null);

  const open = (id: TermDeposit['id']) => {
    setOpened(id);
    sheet.current?.open();
  };

  return (
    <Wrapper
      bgImage={false}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      initLoading={reward.loading && !reward.data}
    >
      <HorizontalHeader title="investment_history.title" />
      <HistoryHeaderOverview type="INVEST" />
      <OpenDeposit.Provider value={open}>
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
        {opened !== undefined && (
          <OpenedDeposit
            key={opened}
            id={opened}
            reward={reward.data}
            onDismiss={() => sheet.current?.close()}
            navigation={navigation}
          />
        )}
      </BottomSheetModal>
    </Wrapper>
  );
}
