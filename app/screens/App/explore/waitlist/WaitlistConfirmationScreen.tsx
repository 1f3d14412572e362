/*
 * Confirms that the guest has joined the waitlist of a listing, and explains what happens next.
 * The listing comes whole with the route, and its type is used to look up a partnership, which
 * decides the lead sentence and whether a refund is promised. The content fades in once, and both
 * the close button and the footer's button lead to Explore.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { Button, HAS_NATIVE_DRIVER, Spacer, Text } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  BottomWave,
  horizontalSpacing,
  isValidImageUri,
  moderateScale,
  poolDefaultImage,
  ScreenLayout,
  verticalSpacing,
} from '@/components';
import { findCover } from '@/components/image/findCover';
import { openView } from '@/core/links/linkNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { Partnership } from '@/domain/partnerships/Partnership';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { PARTNER_EVENT_CATEGORY_SLUG, partnerEvent } from '@/screens/App/explore/partners/partnerPromotion';

/**
 * Everything may be absent, and the screen has an answer to each gap: a default picture, a heading
 * without the title, and general words for the type.
 */
type Listing = {
  title?: string | null;
  images?: readonly { url?: string | null; cover?: boolean | null }[] | null;
  listingType?: { id?: number | string | null; name?: string | null } | null;
};

/**
 * Adds this screen to the shared route types, so its parameters are checked wherever it is opened.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    WaitlistConfirmationScreen: { listing: Listing };
  }
}

const FADE_MS = 1000;

/** Follows the booking of a programme's listing, which the partner has yet to approve. */
export function WaitlistConfirmationScreen() {
  const { listing } = useRoute<RouteProp<RootStackParamList, 'WaitlistConfirmationScreen'>>().params;
  // The id may come as text, and is made a number for the lookup: "16" becomes 16. A listing
  // without a type gives NaN.
  const { partnershipForListingTypeId } = useActivePartnerships(false, Number(listing.listingType?.id));
  // Kept in state, so that a render does not start over with a new, transparent value.
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: FADE_MS,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    fade.start();
    // Stops the animation if the screen goes before the fade is over.
    return fade.stop;
  }, [opacity]);

  // Used for closing too: the guest is led on to Explore, not back to the screen before.
  const openExplore = () => openView('guest', { screen: 'ExploreTab' });
  // On a low screen the picture gives way to the words.
  const frameHeight = Math.min(moderateScale(280), useWindowDimensions().height * 0.35);
  // Undefined when the listing has no cover; the picture below then falls back to the default, as
  // it does for an address that is not valid.
  const photo = findCover(listing.images)?.url;

  return (
    <ScreenLayout
      leftType="close"
      onLeftPress={openExplore}
      addHorizontalSpacing
      footer={
        <BottomWave style={styles.footerRow} overrideWrapperStyle={styles.footer}>
          <Button size="xl" buttonStyle="capsule" style={styles.button} onPress={openExplore}>
            Sounds good!
          </Button>
        </BottomWave>
      }
    >
      <Animated.View style={{ opacity }}>
        <View aria-hidden style={[styles.frame, { height: frameHeight }]}>
          <Image source={isValidImageUri(photo) ? photo : poolDefaultImage} style={styles.photo} />
        </View>
        <Text role="heading" preset="title-3" weight="bold" style={styles.centred}>
          {["You've joined the", listing.title, 'waitlist'].filter(Boolean).join(' ')}
        </Text>
        <Spacer height={3} />
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {explain(listing, partnershipForListingTypeId)}
        </Text>
      </Animated.View>
    </ScreenLayout>
  );
}

/**
 * Puts the text together from a lead, the promise of an email and, for a priced partnership, the
 * refund. Without a partnership the general lead is used and no refund is mentioned.
 */
function explain({ listingType }: Listing, partnership?: Partnership) {
  // The plural opens the sentence, so its first letter is raised below: an arena of "court"
  // becomes "courts", and then "Courts are first come, first serve."
  const spaces = pluralize(arenaForListingType(listingType?.name));
  const lead =
    partnership?.listingTypeName === PARTNER_EVENT_CATEGORY_SLUG
      ? partnerEvent.waitlistLead
      : `${spaces.charAt(0).toUpperCase()}${spaces.slice(1)} are first come, first serve.`;
  // Starts with a space, because it is joined straight onto the full stop of the sentence before
  // it.
  const refund = partnership?.isPriced ? ' If declined you will receive a full refund.' : '';
  return `${lead} You'll receive an email confirming your booking if you've made it off the waitlist.${refund}`;
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'center', paddingVertical: verticalSpacing.large },
  photo: { flex: 1, maxHeight: 200, borderRadius: 10 },
  centred: { textAlign: 'center' },
  // Not laid over the text, which has to scroll clear of the footer on a low screen.
  footer: { position: 'relative' },
  footerRow: { paddingTop: verticalSpacing.medium, paddingHorizontal: horizontalSpacing.midLarge },
  button: { flex: 1 },
});
