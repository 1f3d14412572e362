/*
 * Shows a web page below the app's own header. The address from the route passes through
 * `toWebAddress` first; if nothing usable comes out, a notice takes the page's place, and the
 * header still offers the way back.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DuckNotice } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { WebPage } from '@/components/media/WebPage';
import { toWebAddress } from '@/components/utils/text/toWebAddress';
import type { ScreenProps } from '@/core/navigation/routes';
import { NavHeader } from './NavHeader';

/**
 * Merges this screen's params into the shared route table, from which `ScreenProps` takes the type
 * of `route.params`.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    WebViewComponent: {
      url: string;
      testID?: string;
      usesCamera?: boolean;
      onBack?: () => void;
      onLoad?: () => void;
    };
  }
}

export function WebViewComponent({ route }: ScreenProps<'WebViewComponent'>) {
  // `onBack` belongs to the header; the rest goes to the page. There the checked `url` must come
  // after the spread, or the raw address would replace it. It is the page's key as well, so
  // another address mounts a fresh page.
  const { onBack, ...page } = route.params;
  // Addresses also come from links and from the server.
  const url = toWebAddress(page.url);
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <ScreenStatusBar barStyle="light-content" />
      <NavHeader onBack={onBack} />
      <View style={[styles.body, { paddingBottom: insets.bottom }]}>
        {url ? (
          <KeyboardAvoider enabled style={styles.page}>
            <WebPage key={url} {...page} url={url} />
          </KeyboardAvoider>
        ) : (
          <DuckNotice title="This page won't open" message="The link doesn't lead to a web page." />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-accent'] },
  body: { flex: 1, backgroundColor: colors['background-primary'] },
  page: { flex: 1 },
});
