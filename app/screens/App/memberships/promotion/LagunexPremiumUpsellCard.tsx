/*
 * Asks useSummerPass what the membership would do for one booking and shows the answer as a card
 * that opens the purchase sheets. The words last shown are kept in state, so a changed booking
 * swaps them in place instead of taking the card away. A purchase made in the sheets calls back to
 * the owner of the booking's price, not to the offer. Without both a title and a description,
 * neither the card nor its sheets are rendered.
 */
import { colors, evenLines, LinearGradient, presets, radius, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, type SheetHandle } from '@/components';
import { PurchaseSource } from '@/core/enums/membership';
import type { PricingSummaryInput } from '@/core/graphql/generated';
import { useUserStore } from '@/core/stores/userStore';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { PromotionGraphic, SUMMER_PASS_GRAPHIC } from '@/domain/memberships/promotion/PromotionGraphic';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';

type Props = {
  loading: boolean;
  handlePricingRefresh(): void;
  pricingSummaryInputVariables?: PricingSummaryInput;
  /** Of the listing. */
  countryCode?: string;
};

/** Offers the membership with what it would do for this very booking. */
export function LagunexPremiumUpsellCard({
  loading,
  handlePricingRefresh,
  pricingSummaryInputVariables: booking,
  countryCode,
}: Props) {
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  // Both ends of the booking are needed before asking. A missing booking already counts as having
  // no start, so its end is never read.
  const offer = useSummerPass({
    entryPoint: PurchaseSource.BOOKING_UPSELL,
    input: { booking },
    countryCode,
    skip: !booking?.start_datetime || !booking.end_datetime,
  });
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);

  // A change of the booking asks anew, and the card must not come and go with that.
  const [lastCopy, setLastCopy] = useState({ title: '', description: '' });
  // With "A" on show, a new booking keeps "A" while it loads, then turns to "B" when the answer
  // comes. On the first load there is nothing to keep, so the card stays away.
  const copy = offer.loading ? lastCopy : { title: offer.title, description: offer.description };
  // Set during render, so React renders again before anything is drawn. The texts are compared one
  // by one because copy is a new object on each render that is not loading; comparing the objects
  // would never settle.
  if (copy.title !== lastCopy.title || copy.description !== lastCopy.description) setLastCopy(copy);

  // Has to stay below the hooks, which must run in the same order on each render. An answer
  // without words also empties lastCopy, so the next load starts with no card.
  if (!copy.title || !copy.description) return null;
  // Either wait puts both texts into their loading state: the owner's for the price, or the
  // offer's own.
  const isLoading = loading || offer.loading;

  return (
    <View style={styles.section}>
      <Touchable disabled={isMember} onPress={() => offerSheet.current?.present()} style={styles.card}>
        <LinearGradient colors={GRADIENT} start={LEFT} end={RIGHT} style={styles.row}>
          <PromotionGraphic name={SUMMER_PASS_GRAPHIC} />
          <View style={styles.texts}>
            <LoadingText
              loading={isLoading}
              preset="subheadline"
              weight="bold"
              color="white"
              textBreakStrategy="balanced"
              style={evenLines}
            >
              {copy.title}
            </LoadingText>
            <LoadingText loading={isLoading} preset="caption" weight="semibold" color="white">
              {copy.description}
            </LoadingText>
          </View>
          {!isMember && <View style={styles.box} />}
        </LinearGradient>
      </Touchable>
      <LagunexSummerPassSheets
        summerPassSheetRef={offerSheet}
        confirmSubscriptionSheetRef={confirmSheet}
        boughtSheetRef={boughtSheet}
        summerPassProps={offer.summerPassProps}
        purchaseSource={PurchaseSource.BOOKING_UPSELL}
        onRefresh={handlePricingRefresh}
      />
    </View>
  );
}

const GRADIENT = [colors['pass-promotion-gradient-start'], colors['pass-promotion-gradient-end']] as const;
/**
 * Both points share y 0.5, so the colours run straight across.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[4] },
  card: { borderRadius: radius.lg },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
  },
  texts: { flex: 1, gap: presets[1] },
  box: { width: 22, height: 22, borderWidth: 2, borderRadius: 5, borderColor: colors.white },
});
