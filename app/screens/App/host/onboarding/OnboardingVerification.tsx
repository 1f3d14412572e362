/*
 * Asks a host to link a bank account and enables Continue once `usePayoutAccount` reports it
 * linked. The Connect button opens `PayoutSheet` with the link from that hook; returning from the
 * sheet checks the account anew, while leaving it asks for a new link. Continue and "Save & exit"
 * both run through `useStepSave`, but its `save` sends the completion just for a host who exits.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { MessageCard } from '@/components/MessageCard';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/forListing';
import { useSendCompletion } from '@/domain/listing-onboarding/useSendCompletion';
import { useStepSave } from '@/domain/listing-onboarding/useStepSave';
import { FirstStepFrame } from './FirstStepFrame';
import type { OnboardingStepParams } from './OnboardingStepParams';
import { PayoutSheet } from './payout-account/PayoutSheet';
import { usePayoutAccount } from './payout-account/usePayoutAccount';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Verification: OnboardingStepParams | undefined;
  }
}

const SCREEN_NAME = OnboardingScreenName.Verification;
/**
 * Longest wait in milliseconds for the completion to be sent when the host exits.
 */
const PATIENCE_MS = 4000;

/** Has the host link the bank account that their earnings go to. Whoever puts it off can leave all the same. */
function Verification({ listingId }: ListingStepProps) {
  const sheet = useRef<SheetHandle>(null);
  const { isLinked, link, renewLink, checkAccount, isChecking } = usePayoutAccount();
  const sendCompletion = useSendCompletion();

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN_NAME,
    // Continue sends nothing here and returns true at once, as does an exit without a listing.
    // Otherwise the race ends with whichever comes first: an answer after 1 second releases the
    // host then, while one that takes 10 seconds is waited for no longer than 4. Losing the race
    // doesn't cancel the request, so it may still arrive afterwards.
    async save(pressedSaveExit) {
      if (!pressedSaveExit || !listingId) return true;
      // Nothing here gets lost, so a lost connection holds nobody back.
      await Promise.race([
        sendCompletion({ listingId, onboardingScreenName: SCREEN_NAME }),
        new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
      ]);
      // What won the race isn't looked at: an answer and a timeout both count as done.
      return true;
    },
  });

  // Coming back doesn't prove that the account is linked, so its state is asked for again.
  // Continue stays disabled until `isLinked` turns true.
  function comeBack() {
    sheet.current?.dismiss();
    checkAccount();
  }

  // The sheet stands beside the frame, not inside it, so it stays mounted whatever the frame does
  // with its children while `loading` is set. The Connect button is disabled without a link, and
  // again once the account is linked.
  return (
    <>
      <FirstStepFrame
        title="Connect your bank for direct deposits"
        nextLabel="Yep, continue"
        continueDisabled={!isLinked}
        loading={isChecking}
        skeleton={
          <View style={styles.check}>
            <Text preset="subheadline" color="secondary" style={styles.centred}>
              Fetching your Stripe account...
            </Text>
            <DotsLoader />
          </View>
        }
        saving={saving}
        onContinue={saveAndContinue}
        onSaveAndExit={saveAndExit}
      >
        <View style={styles.body}>
          <View style={styles.reason}>
            <View style={styles.disc}>
              <LagunexSvg icon="Bank" width={26} height={26} color={colors.white} />
            </View>
            <View style={styles.words}>
              <Text>
                Before going live, take 2 minutes to make sure Lagunex can pay you when you get booked!
              </Text>
              <Text color="secondary">
                Lagunex partners with Stripe for fast, secure payments 24-48 hours after each booking is
                completed.
              </Text>
            </View>
          </View>
          <Button
            preset="fullWidthBlue"
            text="Connect to Stripe"
            disabled={isLinked || !link}
            onPress={() => sheet.current?.present()}
          />
          {!isLinked && link === '' && (
            <LoadFailure message="We couldn't get through to Stripe." onRetry={renewLink} />
          )}
          {isLinked ? (
            <MessageCard icon="Check" message="Your bank account is connected." />
          ) : (
            <MessageCard
              title="Note:"
              message="You will not be able to receive any bookings until your bank account is connected."
            />
          )}
        </View>
      </FirstStepFrame>
      <PayoutSheet sheetRef={sheet} link={link} onReturn={comeBack} onLeave={renewLink} />
    </>
  );
}

export const OnboardingVerification = forListing(Verification);

/**
 * Width and height share this value, so that the full radius makes a circle.
 */
const DISC = 48;

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingVertical: presets[3] },
  reason: { flexDirection: 'row', gap: presets[3] },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  words: { flex: 1, gap: presets[2] },
  check: { alignItems: 'center', gap: presets[4], paddingVertical: presets[5] },
  centred: { textAlign: 'center' },
});
