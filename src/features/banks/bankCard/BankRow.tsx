import type { ReactNode, RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { Loaded } from '../../../api';
import { Images } from '../../../assets/images';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { ListEmpty } from '../../../components/lists/listEmpty';
import { ScrollRow } from '../../../components/lists/scrollRow';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { MainHorizontal } from '../../../theme';
import { heightBankCard } from './BankCard';

interface BankRowProps {
  banks: Pick<Loaded<unknown[]>, 'data' | 'failed' | 'reload'>;
  ref?: RefObject<ScrollView | null>;
  /** A card behind them, such as the way to another bank. */
  last?: ReactNode;
  /** A lone card stands in the middle. */
  isCentred?: boolean;
  /** Names the choice, where one of the cards can be chosen. */
  label?: string;
  /** The cards. */
  children: ReactNode;
}

/** Cards of banks side by side, or what stands in their place. */
export function BankRow({ banks: { data, failed, reload }, ref, last, isCentred, label, children }: BankRowProps) {
  if (data && (data.length > 0 || last)) {
    const isAlone = data.length + Number(Boolean(last)) === 1;
    return (
      <ScrollRow
        ref={ref}
        {...(label && { role: 'radiogroup', 'aria-label': label })}
        style={styles.row}
        contentContainerStyle={[styles.cards, isCentred && isAlone && styles.centred]}
      >
        {children}
        {last}
      </ScrollRow>
    );
  }
  const image = <Images.imgListEmpty height={100} width={129} />;
  return (
    <View style={styles.area}>
      {data && <ListEmpty image={image} description="bank_info.empty_bank" containerStyle={styles.empty} />}
      {!data && (failed ? <LoadFailed onRetry={() => void reload()} /> : <ActivityIndicator />)}
    </View>
  );
}

const styles = StyleSheet.create({
  /** Cards come in from the edges of the screen. */
  row: { marginHorizontal: -MainHorizontal },
  cards: { flexGrow: 1, columnGap: 12, paddingHorizontal: MainHorizontal },
  centred: { justifyContent: 'center' },
  area: { minHeight: heightBankCard, justifyContent: 'center' },
  empty: { paddingVertical: 10 },
});
