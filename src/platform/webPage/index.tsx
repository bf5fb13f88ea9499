import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isWebAddress, type WebPageProps } from './types';

export type { PageMessage, WebPageHandle, WebPageProps } from './types';

/** A browser doesn't say that a frame stays empty. */
const patience = 30_000;
const rights = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads';

/** A given page hears the scripts that it is asked to run. */
const listening =
  "<script>addEventListener('message',e=>{if(e.source===parent&&e.data&&e.data.run)(0,eval)(e.data.run)})</script>";

/** A web page inside the application. */
export function WebPage(props: WebPageProps) {
  const { uri, html, label, script, onMessage, onLoaded, onFailed, style, ref } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [turn, setTurn] = useState(0);
  const [isLoaded, setLoaded] = useState(false);
  const run = (code: string) => frame.current?.contentWindow?.postMessage({ run: code }, '*');
  useImperativeHandle(ref, () => ({
    run,
    reload: () => {
      setLoaded(false);
      setTurn(turn + 1);
    },
  }));

  const hear = useEffectEvent((event: MessageEvent) => {
    if (event.source !== frame.current?.contentWindow) return;
    onMessage?.({
      data: typeof event.data === 'string' ? event.data : JSON.stringify(event.data),
      origin: event.origin,
    });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    globalThis.addEventListener('message', listener);
    return () => globalThis.removeEventListener('message', listener);
  }, []);
  const giveUp = useEffectEvent(() => onFailed?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try has its own time
  useEffect(() => {
    if (isLoaded) return;
    const timer = setTimeout(() => giveUp(), navigator.onLine ? patience : 0);
    return () => clearTimeout(timer);
  }, [isLoaded, turn]);

  if (uri !== undefined && !isWebAddress(uri)) return null;
  const { backgroundColor, ...look } = StyleSheet.flatten(style) ?? {};
  return (
    <iframe
      // Another given page has a frame of its own: one that is still loading can stay empty when it is given the next.
      key={`${turn} ${html ?? ''}`}
      ref={frame}
      title={label ?? 'Page'}
      src={uri}
      srcDoc={uri === undefined ? listening + (html ?? '') : undefined}
      // Another site needs its own cookies; a given page must not reach those of the application.
      sandbox={uri === undefined ? rights : `${rights} allow-same-origin`}
      allow={
        [props.playsByItself && 'autoplay', props.isPlayer && 'fullscreen'].filter(Boolean).join('; ') || undefined
      }
      referrerPolicy={props.isPlayer ? 'strict-origin-when-cross-origin' : undefined}
      // A long thread has many, most of them out of sight.
      loading={props.isPlayer ? 'lazy' : undefined}
      scrolling={props.isStill ? 'no' : undefined}
      onLoad={() => {
        setLoaded(true);
        if (script) run(script);
        onLoaded?.();
      }}
      style={{
        flex: 1,
        width: '100%',
        border: 0,
        background: String(backgroundColor ?? 'transparent'),
        ...(look as object),
      }}
    />
  );
}
