/*
 * Lets the host open a payout account on Stripe's pages, shown in a sheet over the step.
 * usePayoutAccount owns the link and the knowledge whether an account exists; PayoutSheet shows
 * the page and tells apart a return from Stripe and a sheet closed by hand. A return starts a
 * series of checks with the server, while closing by hand loads a new link. Continuing needs a
 * linked account, which is read from the user store, so the store has to be refreshed before
 * anything changes here.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MessageCard } from '@/components/banners/MessageCard';
import { Button } from '@/components/button/Button';
import { useSubmit } from '@/components/form/useSubmit';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { WebPage } from '@/components/media/WebPage';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { config } from '@/core/config';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore, useUserStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { getStripeLink } from '@/domain/hosting/payouts/getStripeLink';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useSendCompletion } from '@/domain/listing-onboarding/steps/useSendCompletion';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { isOnSite } from './isOnSite';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Verification: OnboardingStepParams | undefined;
  }
}

const SCREEN_NAME = OnboardingScreenName.Verification;
const PATIENCE_MS = 4000;

/** Asks the host to link a bank account for their earnings. They can also skip this step. */
function Verification({ listingId }: ListingStepProps) {
  const sheet = useRef<SheetHandle>(null);
  const { isLinked, link, renewLink, checkAccount, isChecking } = usePayoutAccount();
  const sendCompletion = useSendCompletion();

  // save returns true on both of its paths, so it doesn't hold the host back. Only "Save & exit"
  // sends the completion from here, and it waits for the answer or for four seconds, whichever
  // comes first. A request that takes longer isn't cancelled by that.
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: SCREEN_NAME,
    async save(pressedSaveExit) {
      if (!pressedSaveExit || !listingId) return true;
      // There is nothing to lose here, so a host without a connection can leave all the same.
      await Promise.race([
        sendCompletion({ listingId, onboardingScreenName: SCREEN_NAME }),
        new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
      ]);
      return true;
    },
  });

  // Dismissing the sheet also triggers its onDismiss. PayoutSheet has noted the return by then and
  // doesn't ask for a new link, which would compete with the checks started here.
  function comeBack() {
    sheet.current?.dismiss();
    checkAccount();
  }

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
            <MessageCard title="Note:" message="Your earnings wait until your bank account is connected." />
          )}
        </View>
      </FirstStepFrame>
      <PayoutSheet sheetRef={sheet} link={link} onReturn={comeBack} onLeave={renewLink} />
    </>
  );
}

export const OnboardingVerification = forListing(Verification);

/**
 * The first check runs at once and the other three after a pause each, so the host waits 900 ms
 * plus the time of the requests before an error is shown.
 */
const CHECKS = 4;
const PAUSE_MS = 300;

/**
 * Whether the host has a payout account, and the link to open one at Stripe. Each link works once. It is undefined
 * while a new one is being loaded, and empty if that failed.
 */
function usePayoutAccount() {
  const isLinked = useUserStore((state) => state.userHasStripeConnectedAccount());
  const [link, setLink] = useState<string>();
  // Shared by fetchLink and renewLink, so that an older request can't overwrite the link of a
  // newer one.
  const request = useLatestRequest();

  async function fetchLink() {
    const isLate = request.begin();
    setLink(undefined);
    // No link becomes an empty string, which shows the retry message. Undefined would look as if
    // it were still loading.
    const fresh = await getStripeLink();
    if (!isLate()) setLink(fresh ?? '');
  }

  async function renewLink() {
    // The old link is cleared before the first wait. This disables the button, so a link that may
    // have been used can't be opened again in the meantime.
    const isLate = request.begin();
    setLink(undefined);
    // First check for an account that the last link has opened, or a second one would be opened.
    await refreshUserCache();
    if (!isLate() && !isLinkedByNow()) await fetchLink();
  }

  // The effect event calls the current renewLink without making it a dependency. The effect thus
  // runs on mount and when isLinked changes, not after each render, where it would keep asking for
  // links.
  const beginWithLink = useEffectEvent(renewLink);
  useEffect(() => {
    if (!isLinked) void beginWithLink();
  }, [isLinked]);

  /** Stripe informs the server with a delay, so we ask a few times. */
  const [checkAccount, isChecking] = useSubmit(async (isInFront) => {
    for (let check = 1; check <= CHECKS; check++) {
      if (check > 1) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      await refreshUserCache();
      // Stops as soon as the account is known, or silently once the host has left the step.
      if (!isInFront() || isLinkedByNow()) return;
    }
    showError('Error fetching your Stripe account, please try again');
    // The last link has been used, so a new one is needed for the next try. The user has just been
    // refreshed, which is why this skips the check in renewLink.
    await fetchLink();
  });

  return { isLinked, link, renewLink, checkAccount, isChecking };
}

/**
 * Reads the store directly. The isLinked of the hook belongs to the render in which a function was
 * created, and would be out of date after the awaited refresh.
 */
const isLinkedByNow = () => userStore.getState().userHasStripeConnectedAccount();

type PayoutSheetProps = {
  sheetRef: Ref<SheetHandle>;
  link?: string;
  /** Called when Stripe sends the host back to our site. The caller then dismisses the sheet. */
  onReturn(): void;
  /** Called when the host closes the sheet themselves. */
  onLeave(): void;
};

/** Stripe's pages for opening a payout account. */
function PayoutSheet({ sheetRef, link, onReturn, onLeave }: PayoutSheetProps) {
  const { bottom } = useSafeAreaInsets();
  // Tells handleDismiss why the sheet is closing. It is a ref because it is only read in callbacks
  // and needs no new render.
  const hasReturned = useRef(false);

  // Answers whether the web page may follow an address. On the way back to our site it says no, so
  // the site isn't loaded inside the sheet. The flag has to be set before onReturn, which
  // dismisses the sheet.
  function mayOpen(url: string) {
    if (!isBack(url)) return true;
    hasReturned.current = true;
    onReturn();
    return false;
  }

  // Resets the flag for the next round. Otherwise, after one return from Stripe, a sheet closed by
  // hand would no longer renew its link.
  function handleDismiss() {
    if (!hasReturned.current) onLeave();
    hasReturned.current = false;
  }

  return (
    <CustomSheet
      sheetRef={sheetRef}
      accessibilityLabel="Connect to Stripe"
      hideHandle
      hideSpacing
      disableBounce
      fullHeight
      // A drag would close the sheet and lose a half-filled form.
      enableGestureToClose={false}
      backdropPressBehavior="close"
      onDismiss={handleDismiss}
    >
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <KeyboardAvoider enabled style={styles.page}>
          {!!link && (
            <WebPage url={link} usesCamera loadingText="Redirecting to Stripe..." onNavigate={mayOpen} />
          )}
        </KeyboardAvoider>
      </View>
    </CustomSheet>
  );
}

const OWN_SITES = [config.WEB_URL_US, config.WEB_URL_AU];

/**
 * An address on the payout site doesn't count as a return, even if it matches one of our own sites
 * too. Without that exception, Stripe's part could end before the host has filled in anything.
 */
const isBack = (url: string) =>
  OWN_SITES.some((site) => isOnSite(url, site)) && !isOnSite(url, config.PAYOUT_SITE);

const DISC = 48;

/**
 * The page style is used for both the sheet's content and the keyboard avoider inside it. Each has
 * to fill its parent, or the web page would have no height to take.
 */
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
  page: { flex: 1 },
});
