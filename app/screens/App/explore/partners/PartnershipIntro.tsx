/*
 * Opens a promotional sheet over the explore screen for guests with an active partnership. It
 * works in two steps: conditions on focus, user and partnership make the sheet due, and it then
 * waits until the screen has been in front for a short while. The button leads to the event's
 * listing or to the partner's category and closes the sheet. The user store remembers that the
 * event was seen.
 */
import { useIsFocused } from '@react-navigation/native';
import { Button, Spacer, Text } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  isHost,
  LagunexSvg,
  type SheetHandle,
  useAppNavigation,
  verticalSpacing,
} from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { useUserStore } from '@/core/stores/userStore';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { openPartnerCategory } from './openPartnerCategory';
import { PARTNER_EVENT_CATEGORY_SLUG, PARTNER_EVENT_LISTING_ID, partnerEvent } from './partnerPromotion';

const ARTWORK_ASPECT_RATIO = 1.3;
const WAVE_HEIGHT = 40;
/** Time for another sheet that is due at the same moment to open first. */
const PRECEDENCE_MS = 300;

/** Promotes the first programme to guests: the event once, any other whenever the screen comes to the front. */
export function PartnershipIntro() {
  const sheet = useRef<SheetHandle>(null);
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { setPopupValue } = useSeePopup();
  const [partnership] = useActivePartnerships().partnerships;
  const userId = useUserStore((state) => state.user?.id);
  const isGuest = useUserStore((state) => !isHost(state.user));
  const hasSeenEvent = useUserStore((state) => state.userSeenPopup(PopupNames.PARTNER_EVENT));

  const isEvent = partnership?.listingTypeName === PARTNER_EVENT_CATEGORY_SLUG;
  // Being seen holds back the event alone. Any other programme turns due again with each return of
  // focus, since losing focus makes this false in between.
  const isDue =
    isFocused && isGuest && !!partnership?.id && partnership.showBanners && !(isEvent && hasSeenEvent);

  const isInFront = useIsInFront();
  // Separate from being due, because a sheet that has been shown remains due while the screen
  // keeps its focus; this flag is what stops it from opening again.
  const [isWaiting, setIsWaiting] = useState(false);

  // Waiting ends first, so that coming back in front after another sheet does not present this one
  // twice. As an effect event it sees the current programme without restarting the timer.
  // Recording the event makes it no longer due, but the sheet already opened stays.
  const present = useEffectEvent(() => {
    setIsWaiting(false);
    sheet.current?.present();
    // If this fails, the sheet only comes once more.
    if (isEvent) setPopupValue(PopupNames.PARTNER_EVENT).catch(() => {});
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another programme or user is a reason to show it anew
  useEffect(() => setIsWaiting(isDue), [isDue, partnership?.id, userId]);
  // If the screen stops being in front within the 300 ms, the cleanup cancels the timer but the
  // waiting goes on, and a full new delay starts once it is in front again. Losing focus ends the
  // waiting itself.
  useEffect(() => {
    if (!isWaiting || !isInFront) return;
    const timer = setTimeout(() => present(), PRECEDENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, isInFront]);

  function requestSpot() {
    // The event has one fixed listing to open, while other programmes open a category. Without a
    // partnership, the press just closes the sheet.
    if (isEvent)
      navigation.navigate('PoolDetailsLong', { poolId: PARTNER_EVENT_LISTING_ID, isSearched: true });
    else if (partnership) openPartnerCategory(partnership);
    sheet.current?.dismiss();
  }

  // The last view keeps the button clear of the home indicator: it is as high as the bottom inset,
  // or the usual spacing where the inset is smaller or 0.
  return (
    <CustomSheet
      sheetRef={sheet}
      accessibilityLabel={partnerEvent.title}
      hideHandle
      hideSpacing
      enableGestureToClose
      backdropPressBehavior="close"
      disableBounce
    >
      <PartnershipIcon
        iconUrl={partnerEvent.artwork}
        incomingImageWidth={width}
        incomingAspectRatio={ARTWORK_ASPECT_RATIO}
      />
      <LagunexSvg icon="PartnershipWave" width={width} height={WAVE_HEIGHT} style={styles.wave} />
      <View style={styles.inset}>
        <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
          {partnerEvent.title}
        </Text>
        <Spacer height={2} />
        <Text preset="subheadline" style={styles.centred}>
          {partnerEvent.subtitle}
        </Text>
        <Spacer height={3} />
        <Text preset="subheadline" color="secondary">
          {partnerEvent.body}
        </Text>
        <Spacer height={4} />
        <Button size="xl" buttonStyle="capsule" backgroundColor="blue" fullWidth onPress={requestSpot}>
          Request a spot!
        </Button>
      </View>
      <View style={{ height: Math.max(bottom, verticalSpacing.midLarge) }} />
    </CustomSheet>
  );
}

/**
 * Pulls the wave, 40 high, up by 30 over the artwork, so that 10 of it reach below the picture's
 * edge.
 */
const styles = StyleSheet.create({
  wave: { marginTop: -30 },
  inset: { paddingHorizontal: horizontalSpacing.midLarge },
  centred: { textAlign: 'center' },
});
