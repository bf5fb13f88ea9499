/*
 * Shows one movement as a full screen that can be pulled down to reload. `readerOf` picks a reader
 * by the route's parameters, `useLoad` runs it, and what it yields is a function that draws the
 * detail once it is given the host. Through the host the drawn view can navigate, return to a list
 * that loads anew, or hold the screen busy.
 */
import { Fragment, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useLoad } from '../../../api';
import { HorizontalHeader, LoadFailed, Wrapper } from '../../../components';
import type { ScreenProps } from '../../../components/pages/screen';
import { t } from '../../../i18n';
import { RefreshControl } from '../../../platform/refreshControl';
import { Colors } from '../../../theme';
import { type ActivityParams, readerOf } from './readers';

interface AccountActivityDetailParams extends ActivityParams {
  /** Loads the list anew that it comes from. */
  onRefresh?: () => void;
  /** Shown as it is. */
  title?: string;
}

/** One movement on a screen of its own. */
export function AccountActivityDetail({ navigation, route }: ScreenProps<AccountActivityDetailParams>) {
  const { type, id, order, onRefresh, title } = route.params;
  const reader = readerOf(route.params);
  const [isHeld, setHeld] = useState(false);
  const turns = useRef(0);
  // `turn` rises with each load and becomes the key of the drawn fragment, so a reload mounts the
  // view again. Without it, a view that keeps its first detail in state, as
  // `AccountActivityDetailDeposit` does, would go on showing old figures. Without a reader, `draw`
  // is undefined and the page stays empty instead of failing.
  const detail = useLoad(`${type} ${order} ${id}`, async () => {
    turns.current += 1;
    return { turn: turns.current, draw: await reader?.() };
  });
  const { data, loading, failed } = detail;
  const host = {
    navigation,
    // Whoever goes on from here comes back to it.
    onDismiss: () => undefined,
    // For actions that change the list: it is told to reload, if it gave a callback, and then this
    // screen closes.
    onRefreshList: () => {
      onRefresh?.();
      navigation.goBack();
    },
    setLoading: setHeld,
  };

  // The wrapper is busy during the first load or while the view holds it. A reload with data
  // present shows in the pull-down spinner instead, so the old detail stays readable.
  return (
    <Wrapper
      bgImage={false}
      scrollEnabled={false}
      enabledAvoidKeyboard={false}
      loading={isHeld || (loading && !data)}
      style={{ backgroundColor: Colors.white }}
    >
      <HorizontalHeader originalTitle={title} containerStyle={styles.header} />
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.grow}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={loading && Boolean(data)}
            onRefresh={() => void detail.reload()}
            title={t('common.pull_to_refresh')}
          />
        }
      >
        {failed ? (
          <LoadFailed onRetry={() => void detail.reload()} />
        ) : (
          // What was read anew is drawn anew.
          <Fragment key={data?.turn}>{data?.draw?.(host)}</Fragment>
        )}
      </ScrollView>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Colors.gallery },
  page: { flex: 1 },
  grow: { flexGrow: 1 },
});
