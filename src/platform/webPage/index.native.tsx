/*
 * Shows an address, given HTML or a wrapped video in a native web view, and decides for each
 * navigation whether it loads here, opens outside or is refused. The parent steers it through the
 * ref and hears of messages, loading and failure through callbacks. A ref carries a failure from
 * the error events to the end of the load.
 */
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { openLink } from '../openLink';
import { playerPage } from './playerPage';
import { isWebAddress, type WebPageProps } from './types';

export type { PageMessage, WebPageHandle, WebPageProps } from './types';

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0] ?? '';

/** A web page inside the application. */
export function WebPage(props: WebPageProps) {
  const { uri, html, label, script, onMessage, onLoaded, onFailed, style, ref } = props;
  const page = useRef<WebView>(null);
  // A ref and not state: the load events read it at once, and nothing has to be drawn anew.
  const failed = useRef(false);
  useImperativeHandle(ref, () => ({
    run: (code) => page.current?.injectJavaScript(`${code};true;`),
    reload: () => page.current?.reload(),
  }));
  const fail = () => {
    failed.current = true;
    onFailed?.();
  };
  // Stands after the hooks, which React needs in the same order at each render.
  if (uri !== undefined && !isWebAddress(uri)) return null;
  const player = props.isPlayer && uri !== undefined ? playerPage(uri) : undefined;
  return (
    <WebView
      ref={page}
      source={player ?? (uri === undefined ? { html: html ?? '' } : { uri })}
      accessibilityLabel={label}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        if (player) {
          // Android asks only for the whole page. An iPhone asks for what is in it as well, and for our own page.
          if (isTopFrame === false || url === player.baseUrl) return true;
          void openLink(url);
          return false;
        }
        // Decided before `openLink` can be reached: another site is refused here, not opened
        // outside.
        if (props.staysOnSite) return originOf(url) === originOf(uri ?? '');
        if (isWebAddress(url)) return true;
        // A mail address or a telephone number belongs to another application.
        void openLink(url);
        return false;
      }}
      javaScriptEnabled
      injectedJavaScript={script && `${script};true;`}
      allowsInlineMediaPlayback
      allowsFullscreenVideo={props.isPlayer}
      mediaPlaybackRequiresUserAction={!props.playsByItself}
      scrollEnabled={!props.isStill}
      mixedContentMode={props.takesMixedContent ? 'always' : 'never'}
      androidLayerType={props.drawnInSoftware ? 'software' : 'none'}
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, origin: originOf(nativeEvent.url) })}
      onLoadStart={() => {
        failed.current = false;
      }}
      onLoadEnd={() => {
        // The load also ends after an error, so without this check a failed page would count as
        // loaded.
        if (!failed.current) onLoaded?.();
      }}
      onError={fail}
      onHttpError={({ nativeEvent }) => nativeEvent.url === uri && nativeEvent.statusCode >= 400 && fail()}
      style={[{ flex: 1, backgroundColor: 'transparent' }, style]}
    />
  );
}
