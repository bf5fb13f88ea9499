import { type ComponentProps, type ComponentType, useRef, useState } from 'react';
import { View } from 'react-native';
import { type TermDeposit, useRewardUser } from '../../../api';
import { FilledButton } from '../../../components/buttons/filledButton';
import { HorizontalHeader } from '../../../components/pages/horizontalHeader';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { Wrapper } from '../../../components/pages/wrapper';
import { BottomSheetModal, type BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import type { TextKey } from '../../../i18n';
import { NavigationEnumTypes as Route } from '../../../tables';
import { ExportExcel } from '../exportExcel';
import { HistoryHeaderOverview } from '../historyHeaderOverview';
import { HistoryList, HistoryListTabView } from '../historyList';
import { OpenedDeposit } from './OpenedDeposit';
import { HistoryOfRows, Row, type TermRowProps } from './Row';
import { TermHistoryStyle } from './TermHistoryStyle';

interface TermHistoryProps {
  title: TextKey;
  overview: ComponentProps<typeof HistoryHeaderOverview>['type'];
  tabs: { key: string; title: TextKey; url: string; exportUrl?: string }[];
  /** Draws one deposit of a list. */
  ItemComponent: ComponentType<TermRowProps>;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** Term deposits in tabs: each opens in a sheet, with what can be done to it. */
export function TermHistory({ title, overview, tabs, ItemComponent, navigation }: TermHistoryProps) {
  // Only the sheet needs it: the lists don't wait for it.
  const reward = useRewardUser();
  const [opened, setOpened] = useState<TermDeposit['id']>();
  const sheet = useRef<BottomSheetModalHandle>(null);

  const open = (id: TermDeposit['id']) => {
    setOpened(id);
    sheet.current?.open();
  };

  return (
    <Wrapper bgImage={false} scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title={title} />
      <HistoryHeaderOverview type={overview} />
      <HistoryOfRows.Provider value={{ open, ItemComponent }}>
        <HistoryListTabView
          initialRoutes={tabs}
          renderScene={({ route }) => (
            <View style={TermHistoryStyle.scene}>
              {route.exportUrl && (
                <ExportExcel url={route.exportUrl} name="investment" containerStyle={TermHistoryStyle.exportButton} />
              )}
              <HistoryList url={route.url} ItemComponent={Row} />
            </View>
          )}
        />
      </HistoryOfRows.Provider>
      <View style={TermHistoryStyle.footer}>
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
