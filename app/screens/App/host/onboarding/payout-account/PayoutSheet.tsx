import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { WebPage } from '@/components/media/WebPage';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { config } from '@/core/config';
import { isOnSite } from './isOnSite';

type Props = {
  sheetRef: Ref<SheetHandle>;
  link?: string;
  /** Stripe has sent the host back to our own site. The sheet then waits to be dismissed. */
  onReturn(): void;
  /** The host has closed the sheet by themselves. */
  onLeave(): void;
};

const OWN_SITES = [config.WEB_URL_US, config.WEB_URL_AU];

const isBack = (url: string) =>
  OWN_SITES.some((site) => isOnSite(url, site)) && !isOnSite(url, config.PAYOUT_SITE);

/** Stripe's own pages, on which a host says where their earnings go. */
export function PayoutSheet({ sheetRef, link, onReturn, onLeave }: Props) {
  const { bottom } = useSafeAreaInsets();
  const hasReturned = useRef(false);

  function mayOpen(url: string) {
    if (!isBack(url)) return true;
    hasReturned.current = true;
    onReturn();
    return false;
  }

  function handleDismiss() {
    if (!hasReturned.current) onLeave();
    hasReturned.current = false;
  }

  return (
    <CustomSheet
      sheetRef={sheetRef}
      accessibilityLabel="Connect to Stripe"
      hideHandle
      hideSpacing
      disableBounce
      fullHeight
      // Scrolling up a half-filled form must not throw it away.
      enableGestureToClose={false}
      backdropPressBehavior="close"
      onDismiss={handleDismiss}
    >
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <KeyboardAvoider enabled style={styles.page}>
          {!!link && (
            <WebPage url={link} usesCamera loadingText="Redirecting to Stripe..." onNavigate={mayOpen} />
          )}
        </KeyboardAvoider>
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
