import { StyleSheet, View } from 'react-native';
import { fetchTool, readLoLoan } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LOManualInvestItem } from '../../../features';
import { PagedList, readPage, usePagedRows, usePagedState } from '../../../features/history/historyList';
import { MainHorizontal } from '../../../theme';

const size = 20;

/** The loans that a standing plan has bought. */
export function InvestedLoan({ route }: ScreenProps<{ id: number | string }>) {
  const url = `lo-api/lo-loan/auto-invested-loans/?package_investment_id=${encodeURIComponent(route.params.id)}`;
  const pages = usePagedRows(
    url,
    async (page) => readPage(await fetchTool.get(`${url}&page=${page}&page_size=${size}`), size),
    { size },
  );
  return (
    <Wrapper bgImage={Images.bgLightSky1} bgFull scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="invested_loan.title" />
      <PagedList
        pages={pages}
        entries={(usePagedState(pages).rows ?? []).map(readLoLoan)}
        keyOf={({ id }) => String(id)}
        renderEntry={(loan) => (
          <View style={styles.loan}>
            <LOManualInvestItem item={loan} isDetail />
          </View>
        )}
        onRefresh={() => void pages.load()}
        refreshTitle="common.pull_to_refresh"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({ loan: { paddingHorizontal: MainHorizontal } });
