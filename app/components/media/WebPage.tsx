import { colors, presets, Text } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { DuckNotice } from '@/components/DuckNotice';
import { webView } from '@/platform/webView';
import type { WebPageProps } from '@/platform/webView/types';

type Props = Omit<WebPageProps, 'onLoad' | 'onError'> &
  Partial<Pick<WebPageProps, 'onLoad'>> & {
    /** Stands with the spinner, in place of a page that is only half there. */
    loadingText?: string;
  };

/** A page of the web, which fills its parent. It can be tried again where it fails. */
export function WebPage({ onLoad, loadingText, ...page }: Props) {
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
        <View style={[styles.loader, !!loadingText && styles.cover]}>
          <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors['accent-500']} />
          {!!loadingText && (
            <Text preset="subheadline" color="secondary" style={styles.words}>
              {loadingText}
            </Text>
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, padding: presets[4] },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    padding: presets[4],
    pointerEvents: 'none',
  },
  cover: { backgroundColor: colors.white },
  words: { textAlign: 'center' },
});
