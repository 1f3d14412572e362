/*
 * Joins the price, the pre-booking checks, the pass charge and the note to the host into one
 * answer: can this booking go out? findObstacle names the first thing in the way together with its
 * remedy, and isMet also waits for answers that are still due. isStillMet is meant for the moment
 * of sending, when it asks for the price and the pass charge again.
 */
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { askForNote, isTooLargeToBeSilent } from '@/domain/booking-entry/noteToHost';
import { usePreBookingChecks } from '@/domain/booking-entry/usePreBookingChecks';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { tellFailure } from '@/domain/payments/tellFailure';
import type { CheckoutParams } from './CheckoutParams';
import type { Obstacle } from './Obstacle';
import type { CheckoutPrice } from './useCheckoutPrice';
import { usePassCharge } from './usePassCharge';

type Options = { listing: BookedListing; params: CheckoutParams; price: CheckoutPrice };

/** What has to be there before the booking can go out, whichever way it is paid. */
export function useCheckoutNeeds({ listing, params, price }: Options) {
  const { summary } = price;
  const isSpecialOffer = params.mode === 'special_offer_checkout';
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    instantOverride: params.instantOverride,
    skip: isSpecialOffer || params.isPaidPartnership,
  });
  // An offer counts as instant at once. Otherwise the answer is that of the check.
  const isInstant = isSpecialOffer || check.isInstant;
  const passCharge = usePassCharge();

  const noteField = useRef<TextInput>(null);
  // A message of nothing but spaces counts as none.
  const hasNote = useCheckoutStore(({ messageForHost }) => !!messageForHost?.trim());
  const takesNote = !isSpecialOffer && !params.isPaidPartnership && !params.isPartnershipListing;
  // An unknown isInstant also counts as not instant, so a note can seem needed too early. That is
  // why the obstacle and isWaiting both look at check.loading.
  const isNoteNeeded = takesNote && !isInstant && isTooLargeToBeSilent(bookingConfig);
  const isNoteMissing = isNoteNeeded && !hasNote;

  function findObstacle(): Obstacle | undefined {
    // Comes first, but not during a new attempt, so the old failure disappears while the price
    // loads.
    if (summary.hasFailed && !summary.loading) {
      const retry = () => {
        summary.retry();
        check.retry();
      };
      return {
        words: summary.refusal || "We couldn't load the price.",
        way: 'Try again',
        onPress: retry,
      };
    }
    if (passCharge.obstacle) return passCharge.obstacle;
    if (!isNoteMissing || check.loading) return undefined;
    return {
      words: `${askForNote(listing.user?.firstname)}.`,
      way: 'Write a note',
      onPress: () => noteField.current?.focus(),
    };
  }
  const obstacle = findObstacle();
  const isWaiting = passCharge.isLoading || (isNoteMissing && check.loading);

  return {
    /** Undefined while nobody knows. */
    isInstant,
    isBusy: summary.loading || check.loading || passCharge.isLoading,
    obstacle,
    isMet: price.isReady && !obstacle && !isWaiting,
    passCharge: passCharge.charge,
    note: {
      // A request has its message from the step before, unless its party has grown since.
      isAsked: takesNote && (isNoteNeeded || params.fromScreen !== 'SendMessageToHost'),
      isNeeded: isNoteNeeded,
      field: noteField,
    },

    /** The last word before the booking is sent. It says itself what is missing. */
    async isStillMet() {
      // Mere waiting is refused without a word, as there is nothing the guest could do about it.
      if (obstacle) tellFailure(obstacle.words);
      if (obstacle || isWaiting) return false;
      // The pass charge is asked for only if the price still holds, so the guest is not told of
      // two changes at once.
      return (await price.isStillThePrice()) && (await passCharge.isStillTheCharge());
    },
  };
}

export type CheckoutNeeds = ReturnType<typeof useCheckoutNeeds>;
