import type { WebPageProps, WebView } from './types';

// Without allow-same-origin, even a page from our own address cannot read the app's storage.
const PERMISSIONS = 'allow-scripts allow-forms allow-popups';

function Page({ url, testID, onLoad }: WebPageProps) {
  return (
    <iframe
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
