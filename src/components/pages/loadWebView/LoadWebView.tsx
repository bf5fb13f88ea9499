import { type Ref, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WebPage, type WebPageHandle, type WebPageProps } from '../../../platform/webPage';
import { isWebAddress } from '../../../platform/webPage/types';
import { useAccount } from '../../../store';
import { Colors } from '../../../theme';
import { LoadFailed } from '../loadFailed';
import { pageAddress } from './pageAddress';

interface LoadWebViewProps
  extends Pick<WebPageProps, 'html' | 'script' | 'label' | 'onMessage' | 'onLoaded' | 'onFailed'> {
  /** A page's address. What is none, such as a script, is not opened. */
  fullUri?: string | null;
  /** A path of the platform's web application, for want of an address. */
  nextRoute?: string;
  /** Opens the platform's own pages without the customer's token too. */
  isAnonymous?: boolean;
  ref?: Ref<WebPageHandle>;
}

/** A web page that fills its place. Where it leads is settled when it appears: a new token doesn't load it again. */
export function LoadWebView(props: LoadWebViewProps) {
  const { fullUri, nextRoute, isAnonymous, html, onLoaded, onFailed, ref, ...page } = props;
  const token = useAccount('token');
  const [uri] = useState(() =>
    html === undefined ? pageAddress({ fullUri, nextRoute, isAnonymous, token }) : undefined,
  );
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');

  if (state === 'failed' || (uri !== undefined && !isWebAddress(uri))) {
    return (
      <View style={LoadWebViewStyle.container}>
        <LoadFailed theme="dark" onRetry={() => setState('loading')} />
      </View>
    );
  }
  return (
    <View style={LoadWebViewStyle.container}>
      <WebPage
        {...page}
        ref={ref}
        uri={uri}
        html={html}
        style={LoadWebViewStyle.page}
        onLoaded={() => {
          setState('loaded');
          onLoaded?.();
        }}
        onFailed={() => {
          setState('failed');
          onFailed?.();
        }}
      />
      {state === 'loading' && (
        <View pointerEvents="none" style={LoadWebViewStyle.spinner}>
          <ActivityIndicator color={Colors.white} />
        </View>
      )}
    </View>
  );
}

export const LoadWebViewStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: Colors.primary },
  page: { flex: 1, backgroundColor: Colors.primary },
  spinner: { ...StyleSheet.flatten(StyleSheet.absoluteFill), alignItems: 'center', justifyContent: 'center' },
});
