/*
 * Shows a listing's featured code in a bottom sheet, with its terms and the actions to share it or
 * take it off. The parent owns the ref and presents the sheet through it, while the sheet keeps
 * its own copy of the code to draw. A removal runs from the alert through `useStopFeaturing`, and
 * after it the sheet closes by one of two ways, chosen by `navigateOnClose`. Closing leads to the
 * listing's marketing only in the mode where that flag is set.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import SealPercent from '@phosphor-icons/core/assets/duotone/seal-percent-duotone.svg';
import Tag from '@phosphor-icons/core/assets/duotone/tag-duotone.svg';
import { colors, presets, Text } from 'korvane';
import { type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  horizontalSpacing,
  LagunexSvg,
  type SheetHandle,
  useSubmit,
} from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { openMarketingTab } from '@/domain/hosting/marketing/openMarketingTab';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import {
  formattedPromoCodeDiscount,
  promoRedemptionProgress,
} from '@/domain/hosting/promo-codes/promoCodeTexts';
import { systemAlert } from '@/platform/systemAlert';
import { PromoCoupon } from '@/screens/App/host/promo-codes/PromoCoupon';
import { PromoFacts } from '@/screens/App/host/promo-codes/PromoFacts';
import { PromoTerms } from '@/screens/App/host/promo-codes/PromoTerms';
import { useSharePromoCode } from '@/screens/App/host/promo-codes/useSharePromoCode';
import { InfoRow } from './InfoRow';
import { useStopFeaturing } from './useFeaturedPromo';

type Props = {
  /**
   * Created by the parent, which calls `present` on it. The sheet itself only uses it to close.
   */
  forwardRef: RefObject<SheetHandle | null>;
  listingId: string;
  /**
   * May be undefined while the sheet is mounted, as on the card of a listing without a code. The
   * fields below then fall back to empty text and to zero.
   */
  promo?: ListingPromocode;
  /** Called after a removal, unless `navigateOnClose`. */
  closeModal?(): void;
  /** Leads to the listing's marketing once the sheet has gone. */
  navigateOnClose?: boolean;
};

/** The code that guests are shown on the listing. It can be shared, and taken off again. */
export function FeaturedPromoSuccessSheet({
  forwardRef,
  listingId,
  promo: featured,
  closeModal,
  navigateOnClose = true,
}: Props) {
  // The code stays drawn while the sheet closes after a removal.
  const [promo, setPromo] = useState(featured);
  // Setting state during render makes React draw again at once with the new value. The comparison
  // stops that from looping, and the check for undefined keeps the last code: A, then undefined,
  // still draws A, and a later B replaces it. A fresh object for the same code is taken over too,
  // so its redemptions stay current.
  if (featured && featured !== promo) setPromo(featured);
  const [sharePromoCode, isSharing] = useSharePromoCode(listingId);
  const stopFeaturing = useStopFeaturing(listingId);
  const [remove, isRemoving] = useSubmit(async () => {
    // The sheet can exist before it has ever been given a code, and then there is nothing to take
    // off.
    if (!promo) return;
    const answer = await stopFeaturing(promo.id);
    // `useStopFeaturing` leaves it to its caller to tell the host, so this is the place where the
    // reason is shown.
    tellRefusal(answer);
    // Without an answer the code may still be there, and so is the way to remove it.
    if (answer.error) return;
    // Closing through the ref sets off `onClose` below, which opens the marketing tab. In the
    // other mode the parent decides how to close, and no navigation follows.
    if (navigateOnClose) forwardRef.current?.close();
    else closeModal?.();
  });

  // Nothing is sent until the host confirms. `remove` hangs on the destructive button alone, and
  // Cancel has no handler.
  const askToRemove = () =>
    systemAlert.show('Are you sure?', 'Your listing will no longer be included in the Deals category', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Remove', style: 'destructive', onPress: remove },
    ]);

  // The way to marketing hangs on `onClose` and not on the removal, so a host who merely closes
  // the sheet after adding a code gets there as well.
  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      accessibilityLabel="Your promo has been added to your listing"
      snapPoints={SNAP_POINTS}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      backdropBehavior="close"
      onClose={navigateOnClose ? () => void openMarketingTab(listingId) : undefined}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.news}>
          <LagunexSvg icon="Confetti" />
          <Text role="heading" preset="title-3" style={styles.centred}>
            Your promo has been added to your listing
          </Text>
        </View>
        <View style={styles.gains}>
          <InfoRow Icon={SealPercent} text1="Your promo will auto-apply for guests at checkout" />
          <InfoRow Icon={Tag} text1="You are now appearing in the new Deals category in search results" />
        </View>
        <View>
          <PromoCoupon name={promo?.name ?? ''} />
          <PromoFacts
            facts={[
              { label: 'Promotion', value: formattedPromoCodeDiscount(promo?.discountPercent) },
              {
                label: 'Expiration date',
                value: promo?.expirationDate
                  ? writeForRegion(new Date(promo.expirationDate), '7/4/24', DEVICE_ZONE)
                  : '',
              },
              {
                label: 'Redemptions',
                value: promoRedemptionProgress(promo?.redemptionCount ?? 0, promo?.maxRedemptions ?? 0),
              },
            ]}
          />
          <PromoTerms promo={promo} />
        </View>
      </BottomSheetScrollView>
      <LinedFooter>
        <Button
          preset="fullWidthPrimary"
          text="Share"
          loading={isRemoving || isSharing}
          onPress={() => promo && sharePromoCode(promo, (_, link) => link)}
        />
        <Button
          preset="fullWidthGhost"
          text="Remove from listing"
          textStyle={styles.grave}
          onPress={askToRemove}
        />
      </LinedFooter>
    </BottomSheet>
  );
}

/**
 * Kept outside the component so that each render passes the same array. It may stand below its
 * use, because it is read only when the sheet renders, after the whole module has run.
 */
const SNAP_POINTS = ['90%'];

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  news: { alignItems: 'center', gap: presets[2] },
  centred: { textAlign: 'center' },
  gains: { gap: presets[3] },
  grave: { color: colors['text-danger'] },
});
