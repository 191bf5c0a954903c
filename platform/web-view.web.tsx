import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { SamePort } from './port';
import { isSecureAddress } from './secure-address';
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
  ref,
  url,
  title = url,
  scriptBeforeContent,
  scriptAfterLoad,
  secureOnly = false,
  autoPlay = false,
  loading,
  failure,
  onAddress,
  onHiddenAddress,
  onLoadStart,
  onLoadEnd,
  onFailure,
  onMessage,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setLoading] = useState(true);
  /** The address of a page that should have no place here, as it has turned out when it had come. */
  const [turnedAway, turnAway] = useState<string>();
  const start = useEffectEvent((address: string) => onLoadStart?.(address));
  useEffect(() => start(url), [url]);

  const ownWindow = (): ScriptedWindow | null | undefined => frame.current?.contentDocument?.defaultView;
  /** The page is still there, and asks whether it may leave. Older browsers tell of the next one when it has come. */
  const leaving = useRef<NavigateEvent>(undefined);
  useImperativeHandle(ref, () => ({
    stop: () => (leaving.current ? leaving.current.preventDefault() : ownWindow()?.stop()),
    goBack() {
      if (leaving.current) return;
      const view = ownWindow();
      // From the frame's first page, the app itself would go back.
      if (isLoading) turnAway(url);
      else if (view?.navigation?.canGoBack) view.history.back();
    },
  }));

  const isAddress = URL.canParse(url, window.location.href);
  const isOwnPage = isAddress && new URL(url, window.location.href).origin === window.location.origin;
  const wasLeftOffline = useRef(!navigator.onLine);
  /** The browser's own page for one that hasn't come can't be looked into, as if it were another host's. */
  const hasFailed = (view?: Window | null) => {
    if (!view) return wasLeftOffline.current || (isLoading && isOwnPage);
    const [answer] = view.performance.getEntriesByType('navigation');
    return answer !== undefined && 'responseStatus' in answer && Number(answer.responseStatus) >= 500;
  };

  const onLoad = () => {
    setLoading(false);
    const view = ownWindow();
    if (view) {
      const { href, origin } = view.location;
      view.ReactNativeWebView = { postMessage: (text) => onMessage?.(text, view.location.href) };
      view.addEventListener('pagehide', () => {
        // Later is too late: a page that is there may lack its last picture alone.
        wasLeftOffline.current = !navigator.onLine;
        onLoadStart?.(view.location.href);
      });
      run(scriptBeforeContent, view.document);
      run(scriptAfterLoad, view.document);
      // The page that a frame has before any other has none.
      if (origin === window.location.origin) onAddress?.(href);
      view.navigation?.addEventListener('navigate', (event) => {
        leaving.current = event;
        onAddress?.(event.destination.url);
        leaving.current = undefined;
      });
    }
    // Of another host's pages only the first is known, the one that was asked for.
    if (!view && (isOwnPage || !isLoading)) onHiddenAddress?.();
    onLoadEnd?.(view?.location.href ?? '');
    if (hasFailed(view)) onFailure?.();
  };

  const src = isAddress && (!secureOnly || isSecureAddress(url)) ? url : '';
  const cover = src === url ? isLoading && loading : failure;
  return (
    <>
      {turnedAway !== url && (
        <iframe
          ref={frame}
          title={title}
          // Without one it stays empty.
          src={src || undefined}
          // Else a player can't show its film alone.
          allowFullScreen
          allow={autoPlay ? 'autoplay' : undefined}
          // All but taking the app's place in its tab.
          sandbox="allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
          onLoad={onLoad}
          style={{ flex: 1, width: '100%', border: 0 }}
        />
      )}
      {cover && <div style={{ position: 'absolute', inset: 0, backgroundColor: '#fff' }}>{cover}</div>}
    </>
  );
}
