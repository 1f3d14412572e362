/*
 * Tells a host what featuring a code brings, and sends them on to the step that fits their codes.
 * The codes pass from the route's params through `useListingPromoCodes` and are narrowed to those
 * that may be featured. The button then leads to choosing among these, or to creating a code if
 * none is left, and reports each step to analytics before it navigates.
 */
import CurrencyDollar from '@phosphor-icons/core/assets/duotone/currency-circle-dollar-duotone.svg';
import MagnifyingGlass from '@phosphor-icons/core/assets/duotone/magnifying-glass-duotone.svg';
import Tag from '@phosphor-icons/core/assets/duotone/tag-duotone.svg';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, GenericWave, horizontalSpacing, LagunexSvg, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';
import { useListingPromoCodes } from '@/screens/App/host/promo-codes/useListingPromoCodes';
import { DealsSearchTag } from './DealsSearchTag';
import { InfoRow } from './InfoRow';
import { qualifiesForFeaturing } from './useFeaturedPromo';

/**
 * The path has to stay a literal, since the bundler resolves assets while it builds and not while
 * the app runs.
 */
const dealsListingCard = require('@/screens/App/host/promo-codes/assets/deals-listing-card.png');

type Props = NativeStackScreenProps<PromoCodesRoutes, 'FeaturedPromoEducation'>;

/** What a host gains by showing a code on the listing. */
export function FeaturedPromoEducationScreen({ navigation, route }: Props) {
  // `codes` can be missing: the marketing card comes here with a `listingId` alone.
  const { listingId, codes: loaded } = route.params;
  // Filtered here, so that the count below and the list handed to the next screen agree on what
  // can be chosen.
  const availablePromoCodes = useListingPromoCodes(loaded).filter(qualifiesForFeaturing);

  function start() {
    SegmentService.client?.hostPressedGetStartedPromoOnPDPEdu();
    // With three codes of which one is expired and one can't be featured, a single one is left and
    // the host still gets to choose it. If all three drop out, the host is led to create a code.
    if (availablePromoCodes.length > 0) {
      navigation.navigate('FeaturedPromoCodeSelection', {
        selectedListingId: listingId,
        listingId,
        availablePromoCodes,
      });
      // Without this return the host would also be reported as creating a code, and be sent there.
      return;
    }
    // One value serves both the event and the route's `fromScreen`, so the two can't disagree
    // about where the host came from.
    const enteredFrom = HostPressedCreatePromoCodeEnteredFrom.AddToListing;
    SegmentService.client?.hostPressedCreatePromoCode({ listingId, enteredFrom });
    navigation.navigate('CreatePromoCode', {
      selectedListingId: listingId,
      isFeaturedPromoFlow: true,
      fromScreen: enteredFrom,
    });
  }

  return (
    <ScreenLayout
      keyboardAwareScrollViewProps={{ bounces: false }}
      footer={
        <LinedFooter>
          <Button preset="fullWidthPrimary" text="Get started" onPress={start} />
        </LinedFooter>
      }
    >
      <View style={styles.heading}>
        <View style={styles.title}>
          <Text role="heading" preset="title-2" numberOfLines={2} adjustsFontSizeToFit style={styles.words}>
            Add promos to your listing
          </Text>
          <LagunexSvg icon="DealsCta" />
        </View>
        <Text color="secondary">
          Expand the reach of your promos and display it on your listing and search.
        </Text>
      </View>
      <GenericWave fillColor={colors['accent-100']} childrenStyle={styles.example}>
        <DealsSearchTag />
        <Image aria-hidden source={dealsListingCard} contentFit="contain" style={styles.card} />
      </GenericWave>
      <View style={styles.gains}>
        <InfoRow Icon={Tag} text1="Display promotions in search and on your listing page" />
        <InfoRow
          Icon={MagnifyingGlass}
          text1="Appear in the new"
          badge="Deals"
          text2="category in search results"
        />
        <InfoRow Icon={CurrencyDollar} text1="Get more bookings from guests" />
      </View>
    </ScreenLayout>
  );
}

/**
 * `words` takes the width that the icon leaves, which gives the title a bound to shrink its font
 * to. The card has only a width, and its height follows from the ratio: 220 × 850 / 755 is about
 * 248.
 */
const styles = StyleSheet.create({
  heading: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  title: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
  example: { alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  card: { width: 220, aspectRatio: 755 / 850 },
  gains: { gap: presets[3], padding: horizontalSpacing.midLarge },
});
