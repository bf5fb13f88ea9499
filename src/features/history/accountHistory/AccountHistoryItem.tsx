import { Pressable, View } from 'react-native';
import { keepsWhole, Text } from '../../../components/display/text';
import type { ScreenNavigation } from '../../../components/pages/screen';
import type { RouteTaking } from '../../../navigation/navigationRef';
import { readable, useNarrow } from '../../../theme';
import { Utils } from '../../../utils';
import { InvestmentItemStyles } from './AccountHistoryStyle';
import type { DatedRow } from './sections';
import type { HistoryColumn } from './types';

/** What the detail of a record is given. */
interface DetailParams {
  id: number | string;
  type?: string;
  title?: string;
  order?: string;
  detailUrl?: string;
  item: DatedRow;
}
export type DetailRoute = RouteTaking<DetailParams>;

interface AccountHistoryItemProps {
  item: DatedRow;
  fields?: HistoryColumn[];
  /** The route of the record's detail; without it the row can't be pressed. */
  url?: DetailRoute;
  type?: string;
  order?: string;
  title?: string;
  detailUrl?: string;
  navigation?: Pick<ScreenNavigation, 'navigate'>;
}

/** A record as columns of one width, or as lines for large letters. */
export function AccountHistoryItem(props: AccountHistoryItemProps) {
  const { item, fields = [], url, type, order, title, detailUrl, navigation } = props;
  const isNarrow = useNarrow();
  const id = (item.id ?? item.ID) as number | string;
  const open = () => {
    const detail: DetailParams = { id, type, title, order, detailUrl, item };
    if (url) navigation?.navigate(url, detail);
  };
  return (
    <Pressable
      role={url ? 'button' : undefined}
      disabled={!url}
      onPress={open}
      style={({ pressed }) => [
        InvestmentItemStyles.itemContainer,
        isNarrow && InvestmentItemStyles.lines,
        pressed && { opacity: 0.8 },
      ]}
    >
      {fields.map(({ renderValue, isStatus, isAtEnd, share = 1 }, index) => {
        const value = renderValue(item);
        const isText = typeof value === 'string' || typeof value === 'number';
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
          <View key={index} style={!isNarrow && { flex: share }}>
            {isText ? (
              <Text
                originalValue={value}
                {...keepsWhole(value)}
                textBreakStrategy="simple"
                style={[
                  InvestmentItemStyles.itemTitle,
                  isAtEnd && !isNarrow && { textAlign: 'right' },
                  isStatus && { fontSize: 10, color: readable(Utils.getColorStatus(String(value))) },
                ]}
              />
            ) : (
              value
            )}
          </View>
        );
      })}
    </Pressable>
  );
}
