import { useFocusEffect } from '@react-navigation/native';
import History from 'lucide-react-native/icons/history';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { refresh as askAnew, useBorrowCollaterals } from '../../../api';
import { SwitchMenu } from '../../../components';
import { t } from '../../../i18n';
import { navigate } from '../../../navigation/navigationRef';
import { RefreshControl } from '../../../platform/refreshControl';
import { NavigationEnumTypes as Route } from '../../../tables';
import { Colors } from '../../../theme';
import { CryptoBackedLoanCross } from './CryptoBackedLoanCross';
import { CryptoBackedLoanIsolated } from './CryptoBackedLoanIsolated';
import { CryptoBackedLoanStyle as styles } from './CryptoBackedLoanStyle';

const modes = [
  { key: 'cross', title: 'crypto.cross' },
  { key: 'isolated', title: 'crypto.isolated' },
] as const;

/** Lenders are found and prices move while somebody looks elsewhere. */
const look = () => void askAnew('api/collateral-loan/');

interface CryptoBackedLoanProps {
  /** The crypto tab is in front. */
  isFocus?: boolean;
  /** Covers the whole tab. */
  setLoading: (isLoading: boolean) => void;
}

/** The loans of the crypto tab: those that all coins secure together, or those that one coin each does. */
export function CryptoBackedLoan({ isFocus, setLoading }: CryptoBackedLoanProps) {
  const [mode, setMode] = useState(0);
  const coins = useBorrowCollaterals();
  const [isPulled, setPulled] = useState(false);
  const isIsolated = mode === 1;
  const refresh = async () => {
    setPulled(true);
    await coins.reload();
    setPulled(false);
  };

  useFocusEffect(look);
  const isWaiting = coins.loading && !coins.data;
  useEffect(() => {
    setLoading(isWaiting);
    return () => setLoading(false);
  }, [isWaiting, setLoading]);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      refreshControl={
        <RefreshControl
          refreshing={isPulled}
          onRefresh={refresh}
          title={t(isPulled ? 'common.loading' : 'common.pull_to_refresh')}
          tintColor={Colors.white}
          titleColor={Colors.white}
        />
      }
    >
      <View style={styles.top}>
        <SwitchMenu menus={modes} MenuWidth={200} activeMenu={mode} onSelectType={setMode} />
        <Pressable
          role="button"
          aria-label={t('common.history')}
          onPress={() => navigate(Route.LOAN_HISTORY, { isolated: isIsolated })}
          style={({ pressed }) => [styles.history, pressed && styles.pressed]}
        >
          <History size={22} strokeWidth={1.75} color={Colors.white} />
        </Pressable>
      </View>
      {isIsolated ? <CryptoBackedLoanIsolated /> : <CryptoBackedLoanCross coins={coins} isFocus={isFocus} />}
    </ScrollView>
  );
}
