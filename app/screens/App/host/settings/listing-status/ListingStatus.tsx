/*
 * Shows a host how one listing stands and lets them change it. ListingStatus reads the route
 * params and keeps the Nivlo sheet beside Status, which does the rest. Status gets the listing
 * from useListingStatus, hands that whole result to useStatusChanges, and wires the returned
 * actions into the cards and sheets. Activating and leaving stealth mode run at once, while
 * unlisting and going stealth first open a sheet through a ref. A new listing object from the hook
 * redraws the body and scrolls it to the top.
 */
import { presets, radius } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { findCover } from '@/components/image/findCover';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { Divider } from '@/components/primitives/Divider';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { openHostHome } from '@/core/links/hostTargets';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { ListAnNivloSheet } from '@/domain/listing-availability/off-season/ListAnNivloSheet';
import { ListingName } from '@/domain/listing-selector/ListingName';
import { isListingPaused } from '@/domain/listings/ListingStatus';
import { CurrentStatus } from './CurrentStatus';
import { StatusOptions } from './StatusOptions';
import { StatusSheets, type StatusSheetsHandle } from './StatusSheets';
import { useListingStatus } from './useListingStatus';
import { useStatusChanges } from './useStatusChanges';

/**
 * Merges this screen's params into the app-wide route map, which is what lets
 * ScreenProps<'ListingStatus'> type them. Only listingId is required; the two flags fall back to
 * false where the params are read.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingStatus: {
      listingId: string;
      openListAnNivlo?: boolean;
      /** The way back leads to the host's home, and not to what lies beneath. */
      leadsHome?: boolean;
    };
  }
}

export function ListingStatus({ route }: ScreenProps<'ListingStatus'>) {
  const { listingId, openListAnNivlo = false, leadsHome = false } = route.params;
  const nivloSheet = useRef<SheetHandle>(null);
  const goBack = leadsHome ? openHostHome : RootNavigation.goBack;

  // Effects run after the children have mounted and refs are attached, so the sheet can be
  // presented on the first render already. The flag is the only dependency: later renders don't
  // present the sheet again after the host has closed it.
  useEffect(() => {
    if (openListAnNivlo) nivloSheet.current?.present();
  }, [openListAnNivlo]);

  return (
    <View style={styles.screen}>
      <Status listingId={listingId} goBack={goBack} />
      <ListAnNivloSheet sheetRef={nivloSheet} />
    </View>
  );
}

function Status({ listingId, goBack }: { listingId: string; goBack(): void }) {
  const status = useListingStatus(listingId);
  // The record and the listing are separate: the record feeds the name, the cover and the sheets,
  // while the listing decides whether the body shows a status or a skeleton. Either is checked on
  // its own before use.
  const { record, listing, loading, isSaved, retry, settle } = status;
  const changes = useStatusChanges(listingId, status);
  // Stays null until there is a record, because StatusSheets isn't rendered before that. The
  // optional calls on it then do nothing.
  const sheets = useRef<StatusSheetsHandle>(null);
  const body = useRef<ScreenScrollHandle>(null);

  // Scrolls to the top after a change, where the new status is shown.
  useEffect(() => {
    // Runs when the listing's object identity changes, so a plain render with the same object
    // leaves the scroll position alone.
    if (listing) body.current?.scrollToPosition(0, 0, false);
  }, [listing]);

  // For the questions on top of this screen, which name the kind of space.
  const settings = useOwnListingSettings();
  const listingType = record?.listingType?.name;
  // Writes through getState, so this component doesn't subscribe to the store it fills. Nothing is
  // written until the type's name is known; a new listingId or type writes both values again.
  useEffect(() => {
    if (!listingType) return;
    const { setSingleIncomingSettings } = settings.getState();
    setSingleIncomingSettings('listingId', listingId);
    setSingleIncomingSettings('listingType', listingType);
  }, [listingId, listingType, settings]);

  function goOffseason() {
    // One that is off season already moves its end: new dates would open it until they begin.
    if (record && isListingPaused(record)) return sheets.current?.moveOffSeason();
    // A small object for the next screen, which shadows the loaded listing. The id comes from the
    // route; the cover's address is undefined if there is no record or no cover is found.
    const listing = { id: listingId, cover_image_url: findCover(record?.images)?.url };
    RootNavigation.navigate('GoOffseason', { listing });
  }

  // With no listing, the body is a skeleton while loading and the error is set once loading ends.
  // A listing that is already there stays visible during a reload. The subtitle follows the record
  // instead, so the name can remain even when the status failed to load.
  return (
    <>
      <ScreenLayout
        headerPreset="largeBold"
        title="Listing status"
        subtitle={(record || loading) && <ListingName listing={record} />}
        onLeftPress={goBack}
        addHorizontalSpacing
        ignorePaddingBottom
        loading={changes.isChanging}
        scrollViewRef={body}
        error={!listing && !loading}
        errorComponent={
          <LoadFailure
            message={
              isSaved
                ? "Your change is saved, but we couldn't load how your listing stands now."
                : "We couldn't load the status of your listing."
            }
            onRetry={retry}
          />
        }
        footer={
          <View style={styles.footer}>
            <Button preset="fullWidthBlue" text="Done" onPress={RootNavigation.goBack} />
          </View>
        }
      >
        <View style={styles.body}>
          {listing && (
            <>
              <CurrentStatus
                listing={listing}
                onCancelSchedule={changes.activate}
                onChangeDate={() => sheets.current?.moveOffSeason()}
                onExitStealth={changes.exitStealth}
              />
              <Divider />
              <StatusOptions
                listing={listing}
                onActivate={changes.activate}
                onGoOffseason={goOffseason}
                onGoStealth={() => sheets.current?.goStealth()}
                onUnlist={() => sheets.current?.unlist()}
              />
            </>
          )}
          {!listing && <StatusSkeleton />}
        </View>
      </ScreenLayout>
      {record && (
        <StatusSheets
          ref={sheets}
          listingId={listingId}
          listing={record}
          settle={settle}
          onGoOffseason={goOffseason}
          onMoveOffSeason={changes.moveOffSeason}
          onDeactivate={changes.unlist}
        />
      )}
    </>
  );
}

/**
 * Status uses this constant above its declaration, which works because it is read at render time,
 * after the module has been evaluated. The accessible wrapper makes the bars one element with the
 * label "Loading", not five unnamed ones.
 */
const StatusSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    <SkeletonLoader width="25%" height={22} style={styles.words} />
    <SkeletonLoader height={102} style={styles.card} />
    <SkeletonLoader width="50%" height={22} style={[styles.words, styles.second]} />
    <SkeletonLoader height={102} style={styles.card} />
    <SkeletonLoader height={102} style={styles.card} />
  </View>
);

/**
 * The margin of the second heading bar adds to the skeleton's gap, so it sits presets[3] +
 * presets[5] below the first card and reads as a new section.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  skeleton: { gap: presets[3] },
  words: { borderRadius: radius.sm },
  card: { borderRadius: radius.lg },
  second: { marginTop: presets[5] },
});
