/*
 * Shows the price modifier on the selected days and lets the host set or clear it. Both the sheet
 * and the confirm dialog pass a PriceChange to one save function, which holds a lock, sends the
 * mutation and, if the outcome is unclear, asks the server again. A confirmed save first updates
 * the calendar store and then the screen's own state. A failed one notifies the host, and shows
 * what the server reports if that could be loaded.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Card, presets, Text } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError, notifyUnsaved } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { CalendarRoutes, ScheduleData } from '@/screens/App/host/calendar/CalendarRoutes';
import {
  type OwnCalendar,
  useCalendarStore,
  useOwnCalendar,
} from '@/screens/App/host/calendar/calendarStore';
import { useLeaveWithoutDays } from '@/screens/App/host/calendar/manage-dates/useLeaveWithoutDays';
import { saveListingAvailabilityOverride } from '@/screens/App/host/calendar/scheduleDocuments';
import { ConfirmModal, clearedWord } from './ConfirmModal';
import { describeDays } from './describeDays';
import { PriceBottomSheet } from './PriceBottomSheet';
import { PriceModifierBanner } from './PriceModifierBanner';
import type { PriceChange } from './PriceModifierInfo';
import { describeModifier, isDiscount } from './priceModifiers';

type Props = NativeStackScreenProps<CalendarRoutes, 'PriceDetails'>;

/** The discount or surge on the selected days, and the way to change or clear it. */
export function PriceDetails({ navigation, route }: Props) {
  const { scheduleData, refresh, lookAgain } = route.params;
  const calendar = useOwnCalendar();
  const days = useCalendarStore(({ selectedDays }) => selectedDays);
  const listingId = useCalendarStore(({ listing }) => listing?.id);
  // The route's data only seeds this state. Later route params don't reach it: a save or a second
  // look at the server replaces it.
  const [current, setCurrent] = useState(scheduleData);
  const [isClearing, setIsClearing] = useState(false);
  const sheet = useRef<SheetHandle>(null);

  const { priceModifier, hasMixedPrices, reservationCount } = current;
  // One instance serves both setting and clearing, so neither can start while the other is still
  // being sent.
  const [save, isSaving] = useSavePrice({
    onSaved(change) {
      // A save covers all the selected days with one modifier, so they can't be mixed afterwards,
      // whatever they were before.
      setCurrent({ ...current, priceModifier: change.priceModifier, hasMixedPrices: false });
      sheet.current?.dismiss();
      setIsClearing(false);
      showToast({
        type: ToastTypes.API_SUCCESS,
        text1: change.priceModifier
          ? `${describeModifier(change.priceModifier)} applied`
          : 'Your default prices apply again',
      });
      // Not awaited: the sheet is dismissed and the toast shown without waiting for the reload.
      void refresh();
    },
    lookAgain,
    onUnsaved: setCurrent,
  });

  useLeaveWithoutDays(navigation.goBack);

  // With mixed prices the single modifier isn't consulted, so clearing is offered even if it
  // happens to be 0.
  const hasPrices = hasMixedPrices || priceModifier !== 0;
  // Depends on the route's data and not on `current`. Clearing a price sets `current` to 0, but
  // doesn't make this effect open the sheet again.
  useEffect(() => {
    // The picker reads its starting choice from the store, so the store has to hold these days'
    // modifier before the sheet is presented.
    calendar.getState().setPriceModifier(scheduleData.priceModifier);
    // With no modifier set, choosing one is all that there is to do here.
    if (!scheduleData.hasMixedPrices && !scheduleData.priceModifier) sheet.current?.present();
  }, [calendar, scheduleData]);

  // Mixed days can hold discounts and surges at once, so neither word fits and undefined is passed
  // on. A modifier of 0 would give false here, but then the clear button isn't shown.
  const isClearedDiscount = hasMixedPrices ? undefined : isDiscount(priceModifier);

  // Clearing is an ordinary save with modifier 0, sent only when a listing id is known. The dialog
  // stays open while it runs and closes in onSaved; after a failure it remains, so the host can
  // try again.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Price"
      subtitle={describeDays(days)}
      onLeftPress={() => navigation.goBack()}
      footer={
        <LinedFooter>
          <Button text="Set discount or surge" onPress={() => sheet.current?.present()} />
          {hasPrices && (
            <Button
              preset="fullWidthInverse"
              text={`Clear ${clearedWord(isClearedDiscount)}`}
              onPress={() => setIsClearing(true)}
            />
          )}
        </LinedFooter>
      }
    >
      <SpacedContainer>
        <Card style={styles.card}>
          {hasMixedPrices ? (
            <Text preset="headline">These dates have different prices</Text>
          ) : (
            <PriceModifierBanner priceModifier={priceModifier} />
          )}
          {!hasPrices && <Text preset="headline">Your default prices apply</Text>}
          <Text preset="subheadline" color="secondary">
            {explain(current)}
          </Text>
          {reservationCount > 0 && (
            <Text preset="subheadline" color="secondary">
              Reservations that you already have keep their price.
            </Text>
          )}
        </Card>
      </SpacedContainer>
      <PriceBottomSheet forwardRef={sheet} onSave={save} loading={isSaving} />
      <ConfirmModal
        isVisible={isClearing}
        isDiscount={isClearedDiscount}
        loading={isSaving}
        onClose={() => setIsClearing(false)}
        onClear={() => listingId && save({ days, listingId, priceModifier: 0 })}
      />
    </ScreenLayout>
  );
}

type Options = {
  onSaved(change: PriceChange): void;
  /** Resolves to what is set on the days now, or to undefined if the server can't be reached. */
  lookAgain(): Promise<ScheduleData | undefined>;
  /** Called with what is set on the days, if that isn't what the host has sent. */
  onUnsaved(found: ScheduleData): void;
};

/** Sends one change at a time. If its answer gets lost, the days are loaded again to see whether it was saved. */
function useSavePrice({ onSaved, lookAgain, onUnsaved }: Options) {
  const calendar = useOwnCalendar();
  const [send] = useMutation(saveListingAvailabilityOverride, ownErrors);
  // A ref, because it changes at once. Two presses before the next render would both still see the
  // old `isSaving`.
  const isLocked = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  /** Resolves to whether the price was saved. */
  async function sendChange(input: PriceChange): Promise<boolean> {
    // Started before the first await, so that it covers the whole wait, including a second look at
    // the days.
    const hasSignedOut = watchSession();
    const { data, error } = await send({ variables: { input } });
    // A refusal by the server settles the matter. Any other error leaves open whether the change
    // arrived, so the days are loaded to find out.
    const found = error && !isServerRefusal(error) ? await lookAgain() : undefined;
    // Released only after the second look, so no new change can go out while the fate of this one
    // is unknown. It comes before the session check, so that the early return doesn't leave the
    // lock closed.
    isLocked.current = false;
    setIsSaving(false);
    // After a sign-out the answer concerns a session that is over: no toast, no store update and
    // no callback.
    if (hasSignedOut()) return false;

    const answer = data?.saveListingAvailabilityOverride;
    // For a sent -20, finding -20 on all days counts as saved, despite the error. Finding 0, or
    // mixed prices, does not. A sent 0 is confirmed by finding 0.
    const isFoundSaved = found && !found.hasMixedPrices && found.priceModifier === input.priceModifier;
    if (isFoundSaved || answer?.__typename === 'SaveListingAvailabilityOverrideResponse') {
      showInMonth(calendar, input);
      onSaved(input);
      return true;
    }
    // With `found`, the state of the days is known and differs from what was sent. Without it, the
    // server refused, answered with another type, or couldn't be reached. The logged cause is the
    // error if there is one, otherwise the answer.
    (found ? notifyError : notifyUnsaved)(
      'Error saving discount/boost',
      'Calendar v2 - Error on saveListingAvailabilityOverrie query',
      error ?? answer,
      input,
    );
    if (found) onUnsaved(found);
    return false;
  }

  function save(input: PriceChange) {
    // A press during a save is dropped, not queued.
    if (isLocked.current) return;
    isLocked.current = true;
    setIsSaving(true);
    // The store receives the promise of the outcome, which resolves to true only for a confirmed
    // save.
    void calendar.getState().followChange(sendChange(input));
  }

  return [save, isSaving] as const;
}

/**
 * Updates the month's days as well: the host may be back there already, with days that were loaded before the save. They
 * may also have picked another listing there.
 */
function showInMonth(calendar: OwnCalendar, { listingId, days, priceModifier }: PriceChange) {
  // Read when the answer arrives, not when the host pressed, since the listing and the loaded days
  // may have changed in between.
  const { listing, summaries, setSummaries } = calendar.getState();
  if (listing?.id !== listingId) return;
  // Days without a loaded summary are skipped, as there is nothing to copy. If Jun 3 is loaded and
  // Jun 4 isn't, only Jun 3 is passed on.
  const known = days.flatMap((day) => summaries[day] ?? []);
  // Each summary is copied with the new modifier, so its status and bookings stay as they were
  // loaded.
  setSummaries(Object.fromEntries(known.map((summary) => [summary.day, { ...summary, priceModifier }])));
}

/**
 * The order matters: mixed prices come first, because the single modifier says nothing about them,
 * and 0 has to be caught before the sign is tested. The minus sign then turns -20 into "20% less".
 */
function explain({ priceModifier, hasMixedPrices }: ScheduleData) {
  if (hasMixedPrices) return 'What you set now replaces the discounts and surges that they have.';
  if (!priceModifier) return 'Offer a discount to fill quiet dates, or ask for more when demand is high.';
  // A larger discount of that weekday counts in its place.
  if (isDiscount(priceModifier))
    return `Guests pay at least ${-priceModifier}% less than your default prices.`;
  // Only positive modifiers get here: 30 reads "30% more".
  return `Guests pay ${priceModifier}% more than your default prices.`;
}

const styles = StyleSheet.create({ card: { gap: presets[2], marginTop: presets[3] } });
