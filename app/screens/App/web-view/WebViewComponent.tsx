import { colors, presets } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, DuckNotice } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import type { ScreenProps } from '@/core/navigation/routes';
import { webView } from '@/platform/webView';
import { NavHeader } from './NavHeader';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    WebViewComponent: { url: string; testID?: string; onBack?: () => void; onLoad?: () => void };
  }
}

// Addresses also come from links and from the server: no scripts, no files of the phone.
const WEB_ADDRESS = /^https?:\/\//i;
/** People write addresses without a scheme. */
const BARE_ADDRESS = /^[\w-]+(\.[\w-]+)+(\/|$)/;

export function WebViewComponent({ route }: ScreenProps<'WebViewComponent'>) {
  const { onBack, ...page } = route.params;
  const url = BARE_ADDRESS.test(page.url) ? `https://${page.url}` : page.url;
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <ScreenStatusBar barStyle="light-content" />
      <NavHeader onBack={onBack} />
      <View style={[styles.body, { paddingBottom: insets.bottom }]}>
        {WEB_ADDRESS.test(url) ? (
          <WebPage key={url} {...page} url={url} />
        ) : (
          <DuckNotice title="This page won't open" message="The link doesn't lead to a web page." />
        )}
      </View>
    </View>
  );
}

function WebPage({ url, testID, onLoad }: { url: string; testID?: string; onLoad?: () => void }) {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  function handleLoad() {
    setStatus('loaded');
    onLoad?.();
  }

  if (status === 'failed') {
    return (
      <View style={styles.failure}>
        <DuckNotice title="This page didn't load" message="Check your connection and try again." />
        <Button text="Try again" onPress={() => setStatus('loading')} />
      </View>
    );
  }

  return (
    <>
      <webView.Page url={url} testID={testID} onLoad={handleLoad} onError={() => setStatus('failed')} />
      {/* Not a modal: the header must stay in reach when a page never arrives. */}
      {status === 'loading' && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={colors.blue}
          style={styles.spinner}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.blue },
  body: { flex: 1, backgroundColor: colors['background-primary'] },
  failure: { flex: 1, padding: presets[4] },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
