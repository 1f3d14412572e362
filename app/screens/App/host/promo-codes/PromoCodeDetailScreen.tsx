/*
 * Shows one promo code in full, with its discount, expiry, redemptions and terms, and offers the
 * actions that its state allows. The outer screen finds the code among the listing's loaded codes
 * and hands it to `PromoCode`, or says that there is none. `PromoCode` then asks which code is
 * featured on the listing and picks its heading, facts and buttons by that answer. Taking the code
 * off the listing reports the removal and goes back, but only once the server's answer holds no
 * refusal.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, Divider, ScreenLayout, useSubmit } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { PromoPill } from '@/domain/hosting/promo-codes/PromoPill';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import {
  formattedPromoCodeDiscount,
  formattedPromoCodeExpirationDate,
  promoRedemptionProgress,
} from '@/domain/hosting/promo-codes/promoCodeTexts';
import { trackedListingType } from './featured/selectedListing';
import { useFeaturedPromo, useStopFeaturing } from './featured/useFeaturedPromo';
import type { PromoCodesRoutes } from './PromoCodesRoutes';
import { PromoCoupon } from './PromoCoupon';
import { PromoFacts } from './PromoFacts';
import { PromoTerms } from './PromoTerms';
import { SocialIconsSVG } from './SocialIconsSVG';
import { useListingPromoCodes } from './useListingPromoCodes';
import { useSharePromoCode } from './useSharePromoCode';

type Props = NativeStackScreenProps<PromoCodesRoutes, 'PromoCodeDetail'>;

export function PromoCodeDetailScreen({ navigation, route }: Props) {
  const { promoObjectOrCode: given, selectedListingId, codes: loaded } = route.params;
  const codes = useListingPromoCodes(loaded);
  // A string is matched by name, an object by id. The loaded copy of an object goes first, and the
  // one that was passed in serves when the list doesn't hold its id.
  const promo =
    typeof given === 'string'
      ? codes.find(({ name }) => name === given)
      : (codes.find(({ id }) => id === given.id) ?? given);

  // An object falls back to itself, so only a name can end up without a code. That is why the
  // message below can print `given` as text.
  if (promo) return <PromoCode promo={promo} listingId={selectedListingId} onRemoved={navigation.goBack} />;
  return (
    <ScreenLayout addHorizontalSpacing>
      <Text style={styles.centred}>{`We couldn't find the promo code ${given}.`}</Text>
    </ScreenLayout>
  );
}

/**
 * `onRemoved` is called after a removal that went through, and only while this screen is still in
 * front.
 */
type PromoCodeProps = { promo: ListingPromocode; listingId: string; onRemoved(): void };

/** One code with its terms. While it is active, the host can share it. */
function PromoCode({ promo, listingId, onRemoved }: PromoCodeProps) {
  const [sharePromoCode, isSharing] = useSharePromoCode(listingId);
  const { featured } = useFeaturedPromo(listingId);
  // A code that has become inactive is never treated as featured, even if the listing still names
  // it. Until `featured` has arrived, the code is drawn as one that isn't featured.
  const isFeatured = promo.isValid && featured?.promo_code === promo.name;
  const hostMessage = isFeatured && featured.feature_text;

  const stopFeaturing = useStopFeaturing(listingId);
  // A refusal ends this early: nothing is reported, and the host stays on the page with the code.
  const [remove, isRemoving] = useSubmit(async (isInFront) => {
    const answer = await stopFeaturing(promo.id);
    if (tellRefusal(answer)) return;
    SegmentService.client?.hostRemovedPromotionFromListing({
      listingId,
      globalListingType: trackedListingType(listingId),
      promocodeId: Number(promo.id),
    });
    // A host who has moved on during the request is left where they are.
    if (isInFront()) onRemoved();
  });

  const facts = [
    { label: 'Promotion', value: formattedPromoCodeDiscount(promo.discountPercent) },
    { label: 'Expiration Date', value: formattedPromoCodeExpirationDate(promo.expirationDate) },
    { label: 'Redemptions', value: promoRedemptionProgress(promo.redemptionCount, promo.maxRedemptions) },
  ];

  // An inactive code gets no footer, so it can be neither shared nor removed here. A featured code
  // swaps the invitation for the removal button and shows the host's message as a fourth fact, if
  // there is one.
  return (
    <ScreenLayout
      addHorizontalSpacing
      footer={
        promo.isValid && (
          <LinedFooter>
            {!isFeatured && <Invitation />}
            <Button
              preset="fullWidthPrimary"
              text="Share promo code"
              loading={isSharing}
              onPress={() => sharePromoCode(promo)}
            />
            {isFeatured && (
              <Button
                preset="fullWidthInverse"
                text="Remove from listing"
                loading={isRemoving}
                onPress={remove}
              />
            )}
          </LinedFooter>
        )
      }
    >
      <View style={styles.page}>
        {isFeatured && (
          <Text role="heading" preset="title-3" style={styles.centred}>
            Your promotion has been added to your listing!
          </Text>
        )}
        <PromoCoupon name={promo.name} />
        {!promo.isValid && (
          <View style={styles.inactive}>
            <PromoPill text="THIS PROMO CODE IS INACTIVE" color="secondary" background="gray-2" />
          </View>
        )}
        <PromoFacts facts={hostMessage ? [...facts, { label: 'Host Message', value: hostMessage }] : facts} />
        {promo.isValid && <PromoTerms promo={promo} isListingNamed={!isFeatured} />}
        <Divider />
      </View>
    </ScreenLayout>
  );
}

const Invitation = () => (
  <View style={styles.invitation}>
    <SocialIconsSVG />
    <Text preset="headline" style={styles.centred}>
      Share the love and get bookings
    </Text>
    <Text preset="subheadline-small" color="secondary" style={styles.centred}>
      Offer this discount to friends, followers on social media, and fans.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: presets[3], paddingTop: presets[2] },
  centred: { textAlign: 'center' },
  inactive: { flexDirection: 'row', justifyContent: 'center' },
  invitation: { gap: presets[1], paddingBottom: presets[2] },
});
