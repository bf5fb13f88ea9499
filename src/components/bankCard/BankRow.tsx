/*
 * Lays bank cards out in a row that scrolls sideways, and fills the same place while there are
 * none. The parent passes both the load and the finished cards; the load only decides what is
 * shown.
 */
import type { ReactNode, RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Loaded } from '../../api';
import { Images } from '../../assets/images';
import { MainHorizontal } from '../../theme';
import { ActivityIndicator } from '../activityIndicator';
import { ListEmpty } from '../listEmpty';
import { LoadFailed } from '../loadFailed';
import { heightBankCard } from './BankCard';

interface BankRowProps {
  banks: Pick<Loaded<unknown[]>, 'data' | 'failed' | 'reload'>;
  ref?: RefObject<ScrollView | null>;
  /** The cards. */
  children: ReactNode;
}

/** Cards of banks side by side, or what stands in their place. */
export function BankRow({ banks: { data, failed, reload }, ref, children }: BankRowProps) {
  // Loaded banks win over `failed`, so a reload that goes wrong leaves the cards standing.
  if (data?.length) {
    return (
      <ScrollView
        ref={ref}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {children}
      </ScrollView>
    );
  }
  const image = <Images.imgListEmpty height={100} width={129} />;
  // An empty list is still truthy and gets the empty picture. Without data it is the retry after a
  // failure, otherwise the spinner.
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
  cards: { columnGap: 12, paddingHorizontal: MainHorizontal },
  area: { minHeight: heightBankCard, justifyContent: 'center' },
  empty: { paddingVertical: 10 },
});
