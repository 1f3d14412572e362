/*
 * Lets the host choose which promo code to feature, as the first of two steps. The codes from the
 * route go through `useListingPromoCodes` and are cut down to those that qualify. A tap on one
 * opens the message step with `isNewPromo` false. The button below opens the form instead, and a
 * code made there reaches the same message step through `leaveWithPromoCode`, with `isNewPromo`
 * true.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, LongList, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';
import { useListingPromoCodes } from '@/screens/App/host/promo-codes/useListingPromoCodes';
import { StepHeading } from './StepHeading';
import { qualifiesForFeaturing } from './useFeaturedPromo';

type Props = NativeStackScreenProps<PromoCodesRoutes, 'FeaturedPromoCodeSelection'>;

export function FeaturedPromoCodeSelectionScreen({ navigation, route }: Props) {
  const { listingId, availablePromoCodes } = route.params;
  // Codes that don't qualify are left out without a word. If none remain, the heading and the
  // button for a new code still show.
  const codes = useListingPromoCodes(availablePromoCodes).filter(qualifiesForFeaturing);

  function createCode() {
    const enteredFrom = HostPressedCreatePromoCodeEnteredFrom.AddToListing;
    SegmentService.client?.hostPressedCreatePromoCode({ listingId, enteredFrom });
    // These limits shape the form: on July 2 the first day to pick is July 5, and the discounts
    // offered run from 10% to 95%. `isFeaturedPromoFlow` also decides where the form leads after
    // saving.
    navigation.navigate('CreatePromoCode', {
      selectedListingId: listingId,
      fromScreen: enteredFrom,
      isFeaturedPromoFlow: true,
      minDaysAway: 3,
      minDiscount: 10,
    });
  }

  return (
    <ScreenLayout
      preset="fixed"
      addHorizontalSpacing
      footer={
        <LinedFooter>
          <Button preset="fullWidthInverse" text="Create new promo code" onPress={createCode} />
        </LinedFooter>
      }
    >
      <LongList
        data={codes}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={
          <StepHeading
            step={1}
            title="Select a promo code to feature on your listing"
            text="You will always have the ability to end the promotion early."
          />
        }
        renderItem={({ item }) => (
          <PromoCodeListItem
            promo={item}
            isShowingExpired={false}
            style={PromoCodeListingStyle.Boxed}
            onItemTapped={(promo) =>
              navigation.navigate('FeaturedPromoCodeMessage', {
                selectedListingId: listingId,
                listingId,
                promo,
                isNewPromo: false,
              })
            }
          />
        )}
        ItemSeparatorComponent={Gap}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
    </ScreenLayout>
  );
}

/**
 * Defined outside the screen so that it stays the same component between renders; one made inside
 * would be mounted anew each time.
 */
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: presets[2] } });
