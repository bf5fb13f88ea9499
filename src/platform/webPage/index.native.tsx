import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { openLink } from '../openLink';
import { isWebAddress, type WebPageProps } from './types';

export type { PageMessage, WebPageHandle, WebPageProps } from './types';

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0] ?? '';

/** A web page inside the application. */
export function WebPage(props: WebPageProps) {
  const { uri, html, label, script, onMessage, onLoaded, onFailed, style, ref } = props;
  const page = useRef<WebView>(null);
  const failed = useRef(false);
  useImperativeHandle(ref, () => ({
    run: (code) => page.current?.injectJavaScript(`${code};true;`),
    reload: () => page.current?.reload(),
  }));
  const fail = () => {
    failed.current = true;
    onFailed?.();
  };
  if (uri !== undefined && !isWebAddress(uri)) return null;
  return (
    <WebView
      ref={page}
      source={uri === undefined ? { html: html ?? '' } : { uri }}
      accessibilityLabel={label}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (props.staysOnSite) return originOf(url) === originOf(uri ?? '');
        if (isWebAddress(url)) return true;
        // A mail address or a telephone number belongs to another application.
        void openLink(url);
        return false;
      }}
      javaScriptEnabled
      injectedJavaScript={script && `${script};true;`}
      allowsInlineMediaPlayback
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
        if (!failed.current) onLoaded?.();
      }}
      onError={fail}
      onHttpError={({ nativeEvent }) => nativeEvent.url === uri && nativeEvent.statusCode >= 400 && fail()}
      style={[{ flex: 1, backgroundColor: 'transparent' }, style]}
    />
  );
}
