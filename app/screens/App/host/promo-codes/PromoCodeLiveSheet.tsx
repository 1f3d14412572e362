/*
 * Raises a sheet when the host analytics store holds a code that has just gone live, and lowers it
 * when that entry is cleared. Sharing a link reads the store and leaves the sheet open. The ways
 * to fans and to the listing first clear the entry and then navigate, with the code handed on.
 * Closing the sheet, choosing to share later and unmounting clear the entry too, so the store
 * alone decides whether the sheet is up.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, horizontalSpacing, type SheetHandle, useSnapPoints } from '@/components';
import { IconRow } from '@/components/list/IconRow';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { fansStoreStore } from '@/domain/hosting/fansStore';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { reachesFurther } from '@/domain/hosting/promo-codes/reachesFurther';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { systemAlert } from '@/platform/systemAlert';
import SvgPromoLiveIcon from './assets/promo-live.svg';
import { useSharePromoCode } from './useSharePromoCode';

/** Announces the code that has just gone live, with the ways to spread it. `listingId` is the one that it is for. */
export function PromoCodeLiveSheet({ listingId }: { listingId: string }) {
  const latest = useHostAnalyticsStore((state) => state.latestLivePromoCode);
  // The code stays drawn while the sheet closes.
  const [promo, setPromo] = useState(latest);
  // Setting state while rendering makes React render again at once, before the old code can be
  // seen. It can't loop, as the two are equal the next time. A `latest` of null is passed over,
  // which keeps the last code in `promo`.
  if (latest && latest !== promo) setPromo(latest);
  const sheet = useRef<SheetHandle>(null);
  const [sharePromoCode, isSharing] = useSharePromoCode(listingId);
  // False while there is no code yet, so the rows that pass `promo` on are drawn only when it is
  // set.
  const isFurther = !!promo && reachesFurther(promo);
  // The larger pair makes room for the rows under the link.
  const snapPoints = useSnapPoints(isFurther ? 75 : 60, isFurther ? 520 : 380);

  // A boolean, so that a second code arriving while the sheet is up changes its content without
  // presenting it again.
  const isDue = !!latest;
  useEffect(() => {
    if (isDue) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isDue]);
  // Whoever leaves before the sheet has risen must not find the code announced on another listing's list.
  useEffect(() => endAnnouncement, []);

  function share() {
    // The button can still be pressed while the sheet goes.
    const current = useHostAnalyticsStore.getState().latestLivePromoCode;
    // Reads the store at the moment of the press and not `promo`, which outlives the announcement.
    if (!current) return systemAlert.show('Error', 'Promo code not available to copy');
    sharePromoCode(current);
  }

  // The code goes into the fans store under this listing before the navigation, whose params carry
  // the listing's id alone.
  function tellFans(code: ListingPromocode) {
    fansStoreStore.getState().change(listingId, { promoCode: code });
    endAnnouncement();
    RootNavigation.navigate('FansChooseAudience', { listingId });
  }

  // Here the code travels in the params of the message screen, so clearing the announcement first
  // loses nothing.
  function display(code: ListingPromocode) {
    endAnnouncement();
    RootNavigation.navigate('PromoCodesManagement', {
      listingId,
      screen: 'FeaturedPromoCodeMessage',
      params: { isNewPromo: true, promo: code, listingId },
    });
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      accessibilityLabel="Your promo is live!"
      snapPoints={snapPoints}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      onClose={endAnnouncement}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.news}>
          <SvgPromoLiveIcon aria-hidden width={76} height={74} />
          <Text role="heading" preset="title-3" style={styles.centred}>
            Your promo is live!
          </Text>
          <Text color="secondary" style={styles.centred}>
            You can now share your promo code with your community.
          </Text>
        </View>
        <IconRow
          icon="ShareLink"
          title="Copy link"
          description="Share the code with a link to your listing"
          busy={isSharing}
          onPress={share}
        />
        {isFurther && (
          <>
            <IconRow
              ruled
              icon="Heart"
              title="Share directly to Fans"
              description="Message guests with this code"
              onPress={() => tellFans(promo)}
            />
            {promo.canBeFeatured && (
              <IconRow
                ruled
                icon="PriceTag"
                title="Display on listing"
                description="Share publicly and also appear on Deals tab"
                onPress={() => display(promo)}
              />
            )}
          </>
        )}
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button preset="linkInline2" text="Share later" onPress={endAnnouncement} />
      </View>
    </BottomSheet>
  );
}

/**
 * It uses nothing of the component, so it can serve as the cleanup of an effect with no
 * dependencies. Several paths may call it for one closing: setting null again changes nothing.
 */
const endAnnouncement = () => useHostAnalyticsStore.getState().setLatestLivePromoCode(null);

const styles = StyleSheet.create({
  body: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  news: { alignItems: 'center', gap: presets[2], paddingBottom: presets[3] },
  centred: { textAlign: 'center' },
  footer: { alignItems: 'center', paddingVertical: presets[3] },
});
