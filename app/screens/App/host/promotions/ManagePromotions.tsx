/*
 * Lets a host switch a listing's promotions on or off and pick their percentages, then saves them
 * together. `useListingPromotions` holds the promotions and the changes to them; the cards read
 * from it and report back through `toggle` and `choose`. Nothing is sent by a card itself: the
 * frame's save button runs `submit`, which passes the promotion types to `save`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type IconName, isIconName, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { DiscountCard } from '@/domain/listing-promotions/DiscountCard';
import { ALL_COUNT, discountOptionsWith } from '@/domain/listing-promotions/offPeakData';
import {
  type Discount,
  type ListingPromotion,
  useListingPromotions,
} from '@/domain/listing-promotions/useListingPromotions';
import { PROMOTION_FALLBACKS, PROMOTION_ORDER } from './promotionFallbacks';

/**
 * Merges this route into the shared interface, so that `listingId` is typed as required wherever
 * the route is used.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePromotions: { listingId: string };
  }
}

export function ManagePromotions() {
  const { listingId } = useRoute<RouteProp<RootStackParamList, 'ManagePromotions'>>().params;
  // The key remounts the editor for another listing, so state held by its hooks does not carry
  // over.
  return <Promotions key={listingId} listingId={listingId} />;
}

function Promotions({ listingId }: { listingId: string }) {
  // The empty default keeps the card list and the save callback working while there are no
  // promotions yet.
  const {
    promotions = [],
    discountOf,
    toggle,
    choose,
    save,
    isLoading,
    failure,
  } = useListingPromotions(listingId);
  const [submit, saving] = useEditorSave({
    listingId,
    // Also the promotions that have no card, or the server might take them for dropped.
    save: () => save(promotions.map(({ promotionType }) => promotionType)),
  });

  return (
    <EditorFrame
      screen="AdvancedPricing"
      title="Promotions"
      subtitle={`Turn on targeted discounts to boost your bookings. ${ALL_COUNT}`}
      loading={isLoading}
      skeleton={<CardsSkeleton height={210} />}
      failure={failure}
      saving={saving}
      onSave={submit}
    >
      <View style={styles.cards}>
        {PROMOTION_ORDER.map((type) => {
          // Cards follow `PROMOTION_ORDER`, not the order of the answer, and a type that the
          // listing lacks gets no card.
          const promotion = promotions.find(({ promotionType }) => promotionType === type);
          if (!promotion) return null;
          // The card shows the discount from `discountOf`, while its options are built from the
          // promotion's own percentage. What the host picks therefore does not change the list of
          // options.
          const entry = toPromotionEntry(promotion, discountOf(type));
          return (
            <DiscountCard
              key={type}
              {...entry}
              selectOptions={discountOptionsWith(promotion.discountPercentage)}
              onToggle={() => toggle(type)}
              onValueChange={(value) => choose(type, value)}
            />
          );
        })}
      </View>
    </EditorFrame>
  );
}

/** A promotion as its card shows it. */
type PromotionEntry = Discount & { title: string; icon: IconName; description: string };

function toPromotionEntry(
  { promotionType, title, icon, description }: ListingPromotion,
  discount: Discount,
): PromotionEntry {
  // Only null or undefined words give way to the fallback, so an empty title stays empty. An icon
  // must be non-empty and known to `isIconName`, or the fallback is drawn.
  const fallback = PROMOTION_FALLBACKS[promotionType];
  return {
    ...discount,
    title: title ?? fallback.title,
    icon: icon && isIconName(icon) ? icon : fallback.icon,
    description: description ?? fallback.description,
  };
}

const styles = StyleSheet.create({ cards: { gap: presets[3] } });
