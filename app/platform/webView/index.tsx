import { useEffect, useEffectEvent, useRef } from 'react';
import { simulator } from '@/platform/simulator';
import type { WebPageProps, WebView } from './types';

// Without allow-same-origin, even a page from our own address cannot read the app's storage.
const PERMISSIONS = 'allow-scripts allow-forms allow-popups';

// Component tests have no page.
const page = globalThis as Partial<Pick<Window, 'addEventListener' | 'removeEventListener' | 'location'>>;

/** A frame has "loaded" the browser's own error page, too. Only our own address may be asked about that. */
async function hasArrived(url: string) {
  if (new URL(url).origin !== page.location?.origin) return true;
  return fetch(url, { method: 'HEAD' }).then(
    () => true,
    () => false,
  );
}

function Page({ url, testID, onLoad, onError, onNavigate }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);

  const handleMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && typeof data?.opened === 'string')
      onNavigate?.(data.opened);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => handleMessage(event);
    page.addEventListener?.('message', listen);
    return () => page.removeEventListener?.('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      title="Web page"
      src={url}
      sandbox={PERMISSIONS}
      data-testid={testID}
      onLoad={async () => {
        onLoad();
        if (!(await hasArrived(url))) onError();
      }}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

export const webView: WebView = {
  Page,
  // Out of the app's reach: they are the browser's.
  clearCookies: () => simulator.record('webView', 'clearCookies'),
};
