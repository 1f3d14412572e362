import { colors, presets } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { DuckNotice } from '@/components/DuckNotice';
import { webView } from '@/platform/webView';
import type { WebPageProps } from '@/platform/webView/types';

type Props = Omit<WebPageProps, 'onLoad' | 'onError'> & Partial<Pick<WebPageProps, 'onLoad'>>;

/** A page of the web, which fills its parent. It can be tried again where it fails. */
export function WebPage({ onLoad, ...page }: Props) {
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
      <webView.Page {...page} onLoad={handleLoad} onError={() => setStatus('failed')} />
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
  failure: { flex: 1, padding: presets[4] },
  spinner: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
