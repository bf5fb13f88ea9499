import { StyleSheet, View } from 'react-native';
import { GiftBoxServices, type GiftHistoryItem, giftHistoryItemOf } from '../../../api';
import { Images } from '../../../assets/images';
import { HorizontalHeader, Image, Text, Wrapper } from '../../../components';
import { PagedList, usePagedItems } from '../../../features/history/historyList';
import { Colors, MainHorizontal, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { RenderHistoryTitle } from '../parts/RenderHistoryTitle';

const RenderItem = ({ item }: { item: GiftHistoryItem }) => (
  <View style={[styles.card, useNarrow() && styles.column]}>
    <Image aria-hidden source={item.Icon} style={styles.icon} />
    <View style={styles.texts}>
      <RenderHistoryTitle item={item} />
      <Text originalValue={Utils.timeAgo(item.CreatedAt)} style={styles.time} />
    </View>
  </View>
);

/** What the customer has won. */
export function GiftBoxHistory() {
  const { list } = usePagedItems(GiftBoxServices.historyUrl, giftHistoryItemOf, { size: 10 });
  return (
    <Wrapper bgImage={Images.bgLightSky} bgFull scrollEnabled={false} enabledAvoidKeyboard={false}>
      <HorizontalHeader title="gift_box.history.title" />
      <PagedList
        {...list}
        renderEntry={({ item }) => <RenderItem item={item} />}
        refreshTitle="common.pull_to_refresh"
      />
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 14,
    marginHorizontal: MainHorizontal,
    marginBottom: 15,
    padding: 20,
    borderRadius: 16,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px #0000001A',
  },
  column: { flexDirection: 'column', alignItems: 'flex-start', rowGap: 8 },
  icon: { width: 45, height: 45 },
  texts: { flexGrow: 1, flexShrink: 1, rowGap: 2 },
  time: { fontSize: 13, lineHeight: 18, color: '#6A6A85' },
});
