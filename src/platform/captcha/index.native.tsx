import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { settings } from '../../settings';
import { type CaptchaPageProps, captchaAction, captchaScript } from './types';

/** The key stands in a script: no "<" may end it. */
const pageOf = (siteKey: string) => `<!DOCTYPE html><html><head>
<script src="${captchaScript(siteKey)}"></script>
<script>
function ask() {
  grecaptcha.ready(function () {
    grecaptcha.execute(${JSON.stringify(siteKey).replaceAll('<', '\\u003c')}, {action: '${captchaAction}'}).then(
      function (token) { window.ReactNativeWebView.postMessage(token); },
      function () { window.ReactNativeWebView.postMessage('error'); }
    );
  });
}
ask();
</script></head><body></body></html>`;

/** Google's script looks whether the page's own postMessage is the browser's: the web view's is not. */
const nativeLooks = `(function () {
  var post = window.postMessage;
  var own = function (message, origin, transfer) { return post(message, origin, transfer); };
  own.toString = function () { return String(Object.hasOwnProperty).replace('hasOwnProperty', 'postMessage'); };
  window.postMessage = own;
})();true;`;

export function CaptchaPage({ ref, siteKey, onMessage }: CaptchaPageProps) {
  const page = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    ask: () => page.current?.injectJavaScript('window.ask && ask();true;'),
  }));
  return (
    <WebView
      ref={page}
      source={{ html: pageOf(siteKey), baseUrl: settings.DOMAIN_URL }}
      originWhitelist={['*']}
      mixedContentMode="always"
      automaticallyAdjustContentInsets
      androidLayerType="software"
      javaScriptEnabled
      injectedJavaScript={nativeLooks}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    />
  );
}
