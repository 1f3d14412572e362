/*
 * Shows the promo code that goes out with a message as a selected, boxed item without a tap
 * handler. When the caller passes undefined, an alert and a button that goes back one screen take
 * its place. Whether a code still counts as usable is thus decided by the caller, before
 * rendering.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';

/** What comes with the message, or the way back to choose it. */
export const ChosenPromo = ({ promo }: { promo: ListingPromocode | undefined }) => (
  <View style={styles.part}>
    <Text role="heading" preset="headline">
      Your promo
    </Text>
    {promo ? (
      <PromoCodeListItem
        promo={promo}
        selected
        isShowingExpired={false}
        style={PromoCodeListingStyle.Boxed}
      />
    ) : (
      <>
        <Text role="alert" color="secondary">
          This promo code can no longer be used.
        </Text>
        <Button preset="smallPrimary" text="Choose another one" onPress={RootNavigation.goBack} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({ part: { gap: presets[2] } });
