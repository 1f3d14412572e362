import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebPageProps, WebView } from './types';

// Without allow-same-origin, even a page from our own address cannot read the app's storage.
const PERMISSIONS = 'allow-scripts allow-forms allow-popups';

// Component tests have no page.
const page = globalThis as Partial<Pick<Window, 'addEventListener' | 'removeEventListener'>>;

function Page({ url, testID, onLoad, onNavigate }: WebPageProps) {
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
      onLoad={() => onLoad()}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

export const webView: WebView = { Page };
