/*
 * Leads a host from tips through a first and a last day to a confirmation, and saves the pause
 * before confirming it. `Steps` holds the current step and the two days, and what is shown follows
 * from them and the loaded listing. The end step builds on the start day, and the save sends both.
 * `useSaveStatus` tells the host about failures, so here only success moves on. A listing that
 * isn't live gets `NotActive` in place of the steps, except during the save and after it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout as LoadingLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { findCover } from '@/components/image/findCover';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { useToday } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { ListingStatusInput } from '@/core/enums/listing';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';
import { OffSeasonTips } from '@/domain/listing-availability/off-season/OffSeasonTips';
import { isOnlyLive } from '@/domain/listings/ListingStatus';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { backButton } from '@/platform/backButton';
import {
  type ListingForStatus,
  useListingStatus,
} from '@/screens/App/host/settings/listing-status/useListingStatus';
import { useSaveStatus } from '@/screens/App/host/settings/listing-status/useSaveStatus';
import { passesWhileClosed } from '@/screens/App/host/settings/passesWhileClosed';
import { AllSet } from './AllSet';
import { Footer } from './Footer';
import { NotActive } from './NotActive';
import { SeasonDateSelectorConfigurable } from './seasons/SeasonDateSelectorConfigurable';

type Params = {
  /** A link brings only the id. */
  listing: { id: string; cover_image_url?: string | null };
  /** Passed on to the status screen. */
  leadsHome?: boolean;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GoOffseason: Params;
  }
}

/**
 * The order is ready, start day, end day, all-set; nothing leads back from all-set.
 */
type Step = 'all-set' | 'ready' | 'select-off-season-date' | 'select-off-season-end-date';

/** Pauses a listing for its off season. The key restarts the steps when a link leads to another listing. */
export const GoOffSeason = ({ route: { params } }: ScreenProps<'GoOffseason'>) => (
  <Steps key={params.listing.id} {...params} />
);

function Steps({ listing, leadsHome }: Params) {
  const { record, loading, retry, settle } = useListingStatus(listing.id);
  // The picture from the params wins; after a link, or with null, the listing's own cover is used.
  const coverUrl = listing.cover_image_url ?? findCover(record?.images)?.url;
  const today = useToday(record?.time_zone);

  const [step, setStep] = useState<Step>('ready');
  // "yyyy-MM-dd"
  const [pauseStart, setPauseStart] = useState<string>();
  const [pauseEnd, setPauseEnd] = useState<string>();
  const saveStatus = useSaveStatus(listing.id, settle);
  // A refusal leaves the step and both days as they are, so the host can press again. The status
  // sent is active, and the pause is given by its days.
  const [save, isSaving] = useSubmit(async () => {
    const dates = { pauseStart, pauseEnd };
    if (await saveStatus({ ...dates, status: ListingStatusInput.ACTIVE, statusReason: 'Offseason' }))
      setStep('all-set');
  });

  function readTips() {
    setPauseStart(undefined);
    setStep('ready');
  }
  // The end is dropped since it may not fit a new start: November 1, chosen for a start on October
  // 15, would precede one on November 10. The start is kept, so coming back from the end step
  // shows it selected.
  function chooseStart() {
    setPauseEnd(undefined);
    setStep('select-off-season-date');
  }
  const chooseEnd = () => setStep('select-off-season-end-date');

  const isChoosingStart = step === 'select-off-season-date';
  const isChoosingEnd = step === 'select-off-season-end-date';
  const goBack = (isChoosingStart && readTips) || (isChoosingEnd && chooseStart) || undefined;
  // An empty function swallows the press, so the button can't leave the screen while saving. On
  // the first step `goBack` is undefined, and the button leaves as usual.
  useBackButton(isSaving ? () => {} : goBack);

  // Nothing loaded and no longer loading means failure, which includes an answer without a
  // listing.
  if (!record) {
    return (
      <LoadingLayout
        addHorizontalSpacing
        loading={loading}
        error={!loading}
        errorComponent={<LoadFailure message="Your listing did not load." onRetry={retry} />}
      />
    );
  }
  // Has to come before the check for a live listing: an off season that begins today has closed
  // the listing, and `NotActive` would replace the confirmation.
  if (step === 'all-set') {
    return <AllSet listing={record} coverUrl={coverUrl} pauseStart={pauseStart} leadsHome={leadsHome} />;
  }
  // While it is being saved, an off season that begins today has closed the listing already.
  if (!isOnlyLive(record) && !isSaving) return <NotActive listing={record} leadsHome={leadsHome} />;
  // The key mounts a fresh layout for each step, so no state inside it, such as a calendar's,
  // carries over to the next.
  return (
    <ScreenLayout
      key={step}
      leftIcon={goBack ? 'Close' : 'Back'}
      inlineTitle
      title={record.title || 'Untitled listing'}
      onBack={goBack}
      addHorizontalSpacing={!!goBack}
      applyBottom
      loading={isSaving}
      footer={
        isChoosingEnd ? (
          <Footer
            note={[
              replacedOffSeason(record, today, pauseStart, pauseEnd),
              'Your upcoming bookings will not be affected.',
              passesWhileClosed,
            ]
              .filter(Boolean)
              .join(' ')}
            label="Set offseason dates"
            disabled={!pauseEnd}
            onPress={save}
            onGoBack={goBack}
          />
        ) : (
          <Footer
            label="Continue"
            disabled={isChoosingStart && !pauseStart}
            onPress={isChoosingStart ? chooseEnd : chooseStart}
            onGoBack={goBack}
          />
        )
      }
    >
      {step === 'ready' && <OffSeasonTips listingType={readListingType(record)} />}
      {isChoosingStart && (
        <SeasonDateSelectorConfigurable
          selectedDate={pauseStart}
          setCurrentDate={setPauseStart}
          timeZone={record.time_zone}
          listingType={readListingType(record)}
        />
      )}
      {isChoosingEnd && (
        <SeasonDateSelectorConfigurable
          startDate={pauseStart}
          selectedDate={pauseEnd}
          setCurrentDate={setPauseEnd}
          timeZone={record.time_zone}
          listingType={readListingType(record)}
        />
      )}
    </ScreenLayout>
  );
}

/** Names the planned off season that gives way to other days, since a listing has only one. */
function replacedOffSeason(listing: ListingForStatus, today: string, pauseStart?: string, pauseEnd?: string) {
  const from = dayOfInstant(listing.pause_start, listing.time_zone);
  const to = dayOfInstant(listing.pause_end, listing.time_zone);
  // Days as yyyy-MM-dd compare correctly as strings. With today 2031-07-31, a plan from 2031-08-01
  // to 2032-04-01 is named when other days are chosen; once it has begun, or if both days are the
  // same, there is nothing to name.
  if (!from || !to || from <= today || (from === pauseStart && to === pauseEnd)) return undefined;
  return `These days replace your off season from ${writeDay(from, 'Jul 4')} to ${writeDay(to, 'Jul 4')}. To keep it, block them in your calendar instead.`;
}

/** Handles the phone's back button while the screen is in front. Without `onPress`, the button leaves the screen. */
function useBackButton(onPress: (() => void) | undefined) {
  const isTaken = useIsScreenFocused() && !!onPress;
  const press = useEffectEvent(() => {
    onPress?.();
    return true;
  });
  // Depends on `isTaken` alone, so a new step needs no new subscription; the effect event calls
  // the latest `onPress`.
  useEffect(() => (isTaken ? backButton.onPress(() => press()) : undefined), [isTaken]);
}
