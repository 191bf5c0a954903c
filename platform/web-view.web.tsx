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
  /** Until the first page is there. */
  const [isLoading, setLoading] = useState(true);
  /** The first page or a later one is awaited. */
  const [isUnderway, setUnderway] = useState(true);
  /** The address of a page that should have no place here, as it has turned out when it had come. */
  const [turnedAway, turnAway] = useState<string>();
  const start = useEffectEvent((address: string) => onLoadStart?.(address));
  useEffect(() => start(url), [url]);

  const ownWindow = (): ScriptedWindow | null | undefined => frame.current?.contentDocument?.defaultView;
  /** The page is still there, and asks whether it may leave. */
  const leaving = useRef<Event>(undefined);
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
    setUnderway(false);
    const view = ownWindow();
    if (view) {
      const { href, origin } = view.location;
      view.ReactNativeWebView = { postMessage: (text) => onMessage?.(text, view.location.href) };
      view.addEventListener('pagehide', ({ persisted }) => {
        // The browser keeps the whole app for the way back, with this page in it.
        if (persisted) return;
        // Later is too late: a page that is there may lack its last picture alone.
        wasLeftOffline.current = !navigator.onLine;
        setUnderway(true);
        onLoadStart?.(view.location.href);
      });
      run(scriptBeforeContent, view.document);
      run(scriptAfterLoad, view.document);
      // The page that a frame has before any other has none.
      if (origin === window.location.origin) onAddress?.(href);
      const leave = (event: Event, next: string) => {
        leaving.current = event;
        onAddress?.(next);
        leaving.current = undefined;
      };
      if (view.navigation) {
        view.navigation.addEventListener('navigate', (event) => leave(event, event.destination.url));
      } else {
        // Older browsers tell of the next page when it has come, and open nothing outside by then.
        view.document.addEventListener('click', (event) => {
          const link = (event.target as Element).closest<HTMLAnchorElement>(
            'a[href]:not([target=_blank], [href^="javascript:"])',
          );
          if (link && !event.defaultPrevented) leave(event, link.href);
        });
      }
    }
    // Of another host's pages only the first is known, the one that was asked for.
    if (!view && (isOwnPage || !isLoading)) onHiddenAddress?.();
    onLoadEnd?.(view?.location.href ?? '');
    if (hasFailed(view)) onFailure?.();
  };

  // Safari and Firefox never tell that a page can't be had: a new frame stays empty, or shows a page of the browser's own.
  const giveUp = useEffectEvent(() => {
    // It has come, and lacks a picture.
    if (ownWindow()?.location.host) return;
    setUnderway(false);
    onLoadEnd?.(url);
    if (hasFailed()) onFailure?.();
  });
  useEffect(() => {
    if (!isUnderway) return;
    // A later page has begun to come when the one before it goes.
    const timer = setTimeout(() => giveUp(), isLoading ? 30_000 : 5_000);
    return () => clearTimeout(timer);
  }, [isUnderway, isLoading]);

  const src = isAddress && (!secureOnly || isSecureAddress(url)) ? url : '';
  const isMissing = src !== url || (isOwnPage && isLoading && !isUnderway);
  const cover = isMissing ? failure : isLoading && isUnderway && loading;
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
