/*
 * Shows one pressable row that sums up a listing's monthly passes, or nothing when there is no
 * cheapest pass to name. The cheapest pass supplies both the picture and the starting price, while
 * the discount line is worked out from the whole list. The row opens nothing itself: a press goes
 * to the caller's `onPress`.
 */
import { Image } from 'expo-image';
import { Icon, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import {
  cheapestPassByMonthlyPrice,
  formatPassMonthlyCost,
  maxListingPassBookingDiscountLabel,
} from '@/domain/passes/listingPassPrices';
import { getPassCardsSrc } from '@/domain/passes/passKindRules';
import { NewPill } from '@/screens/App/listing/passes/NewPill';
import { GuestInfoFrame } from './GuestInfoFrame';

type Props = { passes: readonly ListingPass[]; countryCode?: string | null; onPress(): void };

/** Leads to the host's monthly passes. */
export function MonthlyPassesRow({ passes, countryCode, onPress }: Props) {
  const cheapest = cheapestPassByMonthlyPrice(passes);
  // With no pass to price, as with an empty list, the whole row goes, frame included.
  if (!cheapest) return null;
  // Taken over all the passes, so the saving shown may belong to another pass than the one whose
  // price stands above it.
  const saving = maxListingPassBookingDiscountLabel(passes);

  return (
    <GuestInfoFrame
      icon={
        <Image
          aria-hidden
          source={getPassCardsSrc(cheapest.type)}
          contentFit="contain"
          style={styles.cards}
        />
      }
      accessory={<Icon name="caret-right" width={18} color="secondary" style={styles.caret} />}
      onPress={onPress}
    >
      <View style={styles.title}>
        <Text weight="semibold" style={styles.words}>
          Monthly passes offered!
        </Text>
        <NewPill />
      </View>
      <Text preset="subheadline" color="secondary">
        Starting at {formatPassMonthlyCost(cheapest, countryCode)}
      </Text>
      {saving && (
        <Text preset="caption" weight="semibold" color="accent-500">
          {saving}
        </Text>
      )}
    </GuestInfoFrame>
  );
}

/**
 * The title may wrap: long words shrink first, and the pill moves to a second line when both no
 * longer fit.
 */
const styles = StyleSheet.create({
  cards: { width: 24, height: 24 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2], rowGap: 2 },
  words: { flexShrink: 1 },
  caret: { alignSelf: 'center' },
});
