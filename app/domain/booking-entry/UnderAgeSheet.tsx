/*
 * Offers a guest below the region's minimum age two ways on: to verify their ID again, or to send
 * the listing's link to a parent. Verifying closes the sheet and opens another screen, while the
 * two rows for sharing send the same link and close the sheet only on success. Each way reports
 * its own event, with the place that the sheet was opened from.
 */
import { presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, type SheetHandle } from '@/components';
import {
  UserPressedCompleteProfileVerificationEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { generateShareUrl } from '@/domain/listings/generateShareUrl';
import { ShareRow } from './ShareRow';
import { TextDivider } from './TextDivider';
import { VerificationRow } from './VerificationRow';

type Props = {
  /** The caller presents the sheet through it. */
  sheetRef: RefObject<SheetHandle | null>;
  /**
   * No more of the listing is needed than what goes into the link.
   */
  listing: Pick<BookedListing, 'id' | 'stealth_mode'>;
  /**
   * This and the next default to a booking; `PassUnderAgeSheet` sets both for the sale of a pass.
   */
  enteredFrom?: UserPressedInviteFriendsEnteredFrom;
  profileCompletionEnteredFrom?: UserPressedCompleteProfileVerificationEnteredFrom;
};

/** For a guest who is too young to book: the ways to prove otherwise, or to have a parent book. */
export function UnderAgeSheet({
  sheetRef,
  listing,
  enteredFrom = UserPressedInviteFriendsEnteredFrom.UnderageBooking,
  profileCompletionEnteredFrom = UserPressedCompleteProfileVerificationEnteredFrom.UnderageBooking,
}: Props) {
  const localization = Localization();
  // The title and the text below it both use this age, so they agree in every region.
  const { minAge } = localization.getValuesFromRegion();
  const title = `Verify you're ${minAge} or invite a parent to book`;
  const link = generateShareUrl({
    listingId: listing.id,
    region: localization.getRegion(),
    utmSource: 'pdp_share_button',
    utmMedium: 'app',
    utmCampaign: listing.id,
    stealthMode: listing.stealth_mode,
  });

  // Also the `onSuccess` of both sharing rows: a share that does not succeed leaves the sheet open
  // for another try.
  const dismiss = () => sheetRef.current?.dismiss();

  // The sheet is dismissed before the screen opens, or it would still be open when the guest comes
  // back.
  function verify() {
    dismiss();
    SegmentService.client?.userPressedCompleteProfileVerification({
      enteredFrom: profileCompletionEnteredFrom,
    });
    RootNavigation.navigate('GuestVerification');
  }

  // Runs on the press, so it counts attempts and not links that were sent. The age is read from
  // the store at that moment, not when the sheet was drawn.
  const trackInvite = () =>
    SegmentService.client?.userPressedInviteFriends({
      enteredFrom,
      isGuestView: true,
      guestAge: userStore.getState().getUserAge(),
    });

  return (
    <CustomSheet
      isModal
      canClose
      enableDynamicResize
      useScrollView
      addHorizontalSpacing
      overrideBounces={false}
      handleComponent={null}
      sheetRef={sheetRef}
      accessibilityLabel={title}
    >
      <View style={styles.body}>
        <View style={styles.words}>
          <Text role="heading" preset="title-4" weight="bold">
            {title}
          </Text>
          <Text color="secondary">
            For the safety of our community, we require the primary booker to be {minAge} or older. If you are
            of-age, re-verify your ID to book.
          </Text>
        </View>
        <VerificationRow
          verification={{ icon: 'Verification', title: 'Guest verification', action: verify }}
        />
        <TextDivider />
        <View>
          <ShareRow shareType="sms" message={link} onPress={trackInvite} onSuccess={dismiss} />
          <ShareRow isLast shareType="link" message={link} onPress={trackInvite} onSuccess={dismiss} />
        </View>
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[4] },
  words: { gap: presets[2] },
});
