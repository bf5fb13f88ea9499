import { StyleSheet } from 'react-native';
import { investedLoansUrl } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { LOManualInvestItem } from '../../../features';
import { PagedList } from '../../../features/history/historyList';
import { MainHorizontal } from '../../../theme';
import { useLoans } from '../parts/useLoans';

/** The loans that a standing plan has bought. */
export function InvestedLoan({ route }: ScreenProps<{ id: number | string }>) {
  const { pages, loans } = useLoans(investedLoansUrl(route.params.id), 20);
  return (
    <Wrapper bgImage={Images.bgLightSky1} bgFull scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="invested_loan.title" />
      <PagedList
        pages={pages}
        entries={loans}
        keyOf={({ id }) => String(id)}
        renderEntry={(loan) => <LOManualInvestItem item={loan} isDetail containerStyle={styles.loan} />}
        onRefresh={() => void pages.load()}
        refreshTitle="common.pull_to_refresh"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({ loan: { marginHorizontal: MainHorizontal } });
