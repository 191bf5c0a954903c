import { useEffect, useEffectEvent, useRef } from 'react';
import type { SamePort } from './port';
import type { WebViewProps } from './web-view';

export type Port = SamePort<typeof import('./web-view'), typeof import('./web-view.web')>;

type ScriptedWindow = Window & { ReactNativeWebView?: { postMessage: (text: string) => void } };

function run(script: string | undefined, page: Document) {
  if (!script) return;
  const element = page.createElement('script');
  element.textContent = script;
  page.documentElement.append(element);
  element.remove();
}

/**
 * A frame sends what the browser sends, so headers and user agent stay out. Only a page of the app's own address
 * can be scripted, and only once it has loaded; of any other not even the address is known.
 */
export function WebView({
  url,
  title = url,
  scriptBeforeContent,
  scriptAfterLoad,
  onLoadStart,
  onLoadEnd,
  onMessage,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const start = useEffectEvent((address: string) => onLoadStart?.(address));
  useEffect(() => start(url), [url]);

  const onLoad = () => {
    const page = frame.current?.contentDocument;
    const view: ScriptedWindow | null | undefined = page?.defaultView;
    if (page && view) {
      view.ReactNativeWebView = { postMessage: (text) => onMessage?.(text, view.location.href) };
      view.addEventListener('pagehide', () => onLoadStart?.(view.location.href));
      run(scriptBeforeContent, page);
      run(scriptAfterLoad, page);
    }
    onLoadEnd?.(view?.location.href ?? '');
  };

  return (
    <iframe
      ref={frame}
      title={title}
      src={url}
      // Else a player can't show its film alone.
      allowFullScreen
      // All but taking the app's place in its tab.
      sandbox="allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
