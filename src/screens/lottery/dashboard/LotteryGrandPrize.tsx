/*
 * Lists the prizes of the lottery, either in full or as a short card that opens the full list in a
 * bottom sheet. The rules are turned round and mapped to items once, and card and sheet both draw
 * from that list. The button that opens the sheet lies in a fade over the lower edge of the card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useLotteryRewardRules } from '../../../api';
import { Images } from '../../../assets/images';
import { BottomSheetModal, HeaderModalTitle } from '../../../components';
import type { BottomSheetModalHandle } from '../../../components/sheets/bottomSheetModal';
import { t } from '../../../i18n';
import { Colors } from '../../../theme';
import { Card } from '../parts/Card';
import { LotteryWrapInfo } from '../parts/LotteryWrapInfo';
import { LotteryGrandPrizeItem } from './LotteryGrandPrizeItem';

const title = 'lottery.grand_prize.title';

/** What can be won, the largest prize first. */
export function LotteryGrandPrize({ isFull = false }: { isFull?: boolean }) {
  const { data } = useLotteryRewardRules();
  const sheet = useRef<BottomSheetModalHandle>(null);
  // Copied first, because reverse works in place and would turn the hook's own data round at each
  // render. Nothing is sorted: the largest prize leads only if the rules arrive with the smallest
  // first.
  const rules = [...(data ?? [])].reverse();
  // Covers loading, failure and an empty list alike. It has to stay below the hooks, which React
  // needs in the same order at each render.
  if (rules.length === 0) return null;
  const list = rules.map((item, index) => <LotteryGrandPrizeItem key={item.id} item={item} index={index} />);
  if (isFull) {
    return (
      <Card>
        <LotteryWrapInfo title={title} />
        {list}
      </Card>
    );
  }
  return (
    <Card style={styles.cut}>
      <LotteryWrapInfo title={title} />
      {list.slice(0, 2)}
      <LinearGradient colors={['#EFF2F500', '#EFF2F5CC', '#EFF2F5']} style={styles.fade}>
        <Pressable
          role="button"
          aria-label={t('lottery.grand_prize.see_all')}
          onPress={() => sheet.current?.open()}
          style={({ pressed }) => [styles.open, pressed && styles.pressed]}
        >
          <Images.icArrowDown2 width={20} height={20} fill={Colors.black} />
        </Pressable>
      </LinearGradient>
      <BottomSheetModal ref={sheet} label={title}>
        <HeaderModalTitle theme="light" title={title} badgeTitle="Lottery" containerStyle={styles.head} />
        {list}
      </BottomSheetModal>
    </Card>
  );
}

/**
 * Two rows of the list take at least 144 of these 150, margins included, so with the title above
 * them the second runs under the fade.
 */
const styles = StyleSheet.create({
  cut: { height: 150 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 64, justifyContent: 'flex-end' },
  open: { height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  head: { marginBottom: 20 },
});
