import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { LoInvestment } from '../../../api';
import { HorizontalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { AccountHistoryDetailBuyBackGuaranteed, type InvestmentDetailHandle } from '../../../features';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { AccountHistoryTypes } from '../../../tables';
import { Colors, GlobalStyle } from '../../../theme';

interface DetailParams {
  /** The kind of history that it comes from. */
  type?: string;
  id: LoInvestment['id'];
  /** Where it is asked for, with "{id}". */
  detailUrl?: string;
  /** Shown as it is. */
  title?: string;
}

/** One record of a history on a screen of its own. */
export function AccountHistoryDetail({ navigation, route }: ScreenProps<DetailParams>) {
  const { type, id, detailUrl = '', title } = route.params;
  const hasDetail = type === AccountHistoryTypes.BUY_BACK_GUARANTEED;
  const detail = useRef<InvestmentDetailHandle>(null);
  const [isLoading, setLoading] = useState(hasDetail);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await detail.current?.getData();
    setRefreshing(false);
  };

  return (
    <Wrapper
      bgImage={null}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      loading={isLoading}
      style={{ backgroundColor: Colors.white }}
    >
      <HorizontalHeader originalTitle={title} containerStyle={GlobalStyle.common.headerBorderBottom} />
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.grow}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={refresh} title={t('common.pull_to_refresh')} />
        }
      >
        {hasDetail && (
          <AccountHistoryDetailBuyBackGuaranteed
            ref={detail}
            id={id}
            url={detailUrl}
            setLoading={setLoading}
            navigation={navigation}
          />
        )}
      </ScrollView>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  grow: { flexGrow: 1 },
});
