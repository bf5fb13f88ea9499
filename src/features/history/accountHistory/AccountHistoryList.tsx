import { type ComponentType, type Ref, useImperativeHandle } from 'react';
import { fetchTool } from '../../../api';
import { Text } from '../../../components/display/text';
import type { ScreenNavigation } from '../../../components/pages/screen';
import { tText } from '../../../i18n';
import { PagedList } from '../historyList/PagedList';
import { readPage } from '../historyList/page';
import { usePagedRows, usePagedState } from '../historyList/usePagedRows';
import { AccountHistoryItem, type DetailRoute } from './AccountHistoryItem';
import { AccountHistoryStyle } from './AccountHistoryStyle';
import { sectionsOf } from './sections';
import type { HistoryCardProps, HistoryColumn } from './types';

const size = 20;

export interface AccountHistoryListHandle {
  /** Page 1 anew; the rows stay until it is there. */
  onRefresh: () => Promise<void>;
}

interface AccountHistoryListProps {
  url?: string;
  fields?: HistoryColumn[];
  ItemComponent?: ComponentType<HistoryCardProps>;
  type?: string;
  order?: string;
  /** The text key of the tab. */
  title?: string;
  /** The text key of the detail's title; it can name the tab as "%{title}". */
  titleDes?: string;
  detailUrl?: string;
  detailRoute?: DetailRoute;
  navigation?: Pick<ScreenNavigation, 'navigate'>;
  ref?: Ref<AccountHistoryListHandle>;
}

/** A paged list whose rows stand under their days. */
export function AccountHistoryList(props: AccountHistoryListProps) {
  const { url = '', fields, ItemComponent, type, order, title, titleDes, detailUrl, detailRoute } = props;
  const pages = usePagedRows(
    url,
    async (page) => readPage(await fetchTool.get(url.replace('{page}', `${page}`)), size),
    {
      size,
      isWhole: !url.includes('{page}'),
    },
  );
  useImperativeHandle(props.ref, () => ({ onRefresh: () => pages.load() }));

  const tab = tText(title);
  const detailTitle = titleDes ? tText(titleDes, { title: tab, defaultValue: tab }) : tab;
  return (
    <PagedList
      pages={pages}
      entries={sectionsOf(usePagedState(pages).rows ?? [])}
      keyOf={({ key }) => key}
      typeOf={(entry) => ('title' in entry ? 'day' : 'row')}
      renderEntry={(entry) => {
        if ('title' in entry) return <Text originalValue={entry.title} style={AccountHistoryStyle.groupTitle} />;
        if (ItemComponent) {
          return <ItemComponent item={entry.row} isLast={entry.isLast} onRefresh={() => void pages.load()} />;
        }
        return (
          <AccountHistoryItem
            item={entry.row}
            fields={fields}
            url={detailRoute}
            type={type}
            order={order}
            title={detailTitle}
            detailUrl={detailUrl}
            navigation={props.navigation}
          />
        );
      }}
      onRefresh={() => void pages.load()}
    />
  );
}
