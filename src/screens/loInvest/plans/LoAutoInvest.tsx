import { View } from 'react-native';
import { useInvestmentPackages } from '../../../api';
import { Images } from '../../../assets/images';
import { ListEmpty, LoadFailed, ScrollRow, VerticalHeader, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { Card } from './Card';
import { CardStyle as styles } from './CardStyle';

/** The plans by which somebody else picks the loans. */
export function LoAutoInvest({ navigation }: ScreenProps) {
  const { data: packages = [], loading, failed, reload } = useInvestmentPackages();
  const isThere = packages.length > 0;
  return (
    <Wrapper theme="dark" bgImage={Images.bgBrown} bgFull loading={loading && !isThere}>
      <VerticalHeader title="auto_invest.title" subtitle="auto_invest.title_des" />
      {isThere && (
        <ScrollRow contentContainerStyle={styles.cards}>
          {packages.map((one) => (
            <Card key={one.name} item={one} navigation={navigation} />
          ))}
        </ScrollRow>
      )}
      {!isThere && !loading && (
        <View style={styles.nothing}>
          {failed ? (
            <LoadFailed theme="dark" onRetry={() => void reload()} />
          ) : (
            <ListEmpty theme="dark" description="account_activity.empty" />
          )}
        </View>
      )}
    </Wrapper>
  );
}
