import { FlatList, StyleSheet, View } from 'react-native';
import { fetchTool, useLoad } from '../../../api';
import { knownRecords } from '../../../api/answers';
import { ActivityIndicator } from '../../../components/display/activityIndicator';
import { Text } from '../../../components/display/text';
import { ItemSeparatorComponent } from '../../../components/lists/itemSeparatorComponent';
import { LoadFailed } from '../../../components/pages/loadFailed';
import { Colors, fontFamily, MainHorizontal, MainVertical } from '../../../theme';

/** A title over a description, three times: left, in the middle and right. */
interface Entry {
  id: number | string;
  title1?: string;
  desc1?: string;
  title2?: string;
  desc2?: string;
  title3?: string;
  desc3?: string;
}

const load = async (url: string) => knownRecords<Entry>(await fetchTool.get(url), url);

/** A short history that comes in one piece. */
export function ListHistory({ url }: { url: string }) {
  const { data, loading, failed, reload } = useLoad(url, () => load(url));
  if (failed && !data) return <LoadFailed onRetry={reload} />;
  return (
    <FlatList
      data={data ?? []}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Row {...item} />}
      ItemSeparatorComponent={ItemSeparatorComponent}
      ListHeaderComponent={loading ? <Loading /> : null}
    />
  );
}

const Loading = () => (
  <View style={styles.loading}>
    <ActivityIndicator />
  </View>
);

const Row = ({ title1, desc1, title2, desc2, title3, desc3 }: Entry) => (
  <View style={styles.row}>
    <Column title={title1} desc={desc1} textAlign="left" />
    <Column title={title2} desc={desc2} textAlign="center" />
    <Column title={title3} desc={desc3} textAlign="right" />
  </View>
);

const Column = ({
  title,
  desc,
  textAlign,
}: {
  title?: string;
  desc?: string;
  textAlign: 'left' | 'center' | 'right';
}) => (
  <View style={styles.column}>
    <Text value={title} style={[styles.title, { textAlign }]} />
    <Text value={desc} style={[styles.desc, { textAlign }]} />
  </View>
);

const styles = StyleSheet.create({
  loading: { marginTop: 15 },
  row: { flexDirection: 'row', paddingHorizontal: MainHorizontal + 10, paddingVertical: MainVertical },
  column: { flex: 1 },
  title: { fontFamily: fontFamily.primary.semiBold, fontSize: 13, lineHeight: 15, color: Colors.spunPearl },
  desc: { fontFamily: fontFamily.primary.medium, fontSize: 11, lineHeight: 14, color: Colors.masala },
});
