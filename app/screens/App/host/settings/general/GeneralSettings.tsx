/*
 * Edits the weekdays and hours in which a listing can be booked. useListingSettings supplies the
 * listing's id and loading state, while the day and hour controls write their drafts to the
 * listing's settings store. Done reads the drafts from that store, sends them in one mutation and,
 * once accepted, reports the change, shows a toast and leaves the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { Divider } from '@/components/primitives/Divider';
import { SegmentService } from '@/core/analytics/SegmentService';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { notifyUnsaved } from '@/core/toast/notifyError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { trackListingDatesExcluded } from '@/domain/hosting/tracking/trackListingDatesExcluded';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { type SettingsExit, useLeaveSettings } from '@/screens/App/host/settings/useLeaveSettings';
import { useListingSettings } from '@/screens/App/host/settings/useListingSettings';
import { AvailableDays } from './AvailableDays';
import { SpaceHours } from './SpaceHours';

/**
 * Adds the route's parameters to the shared map, including those that useLeaveSettings takes to
 * decide how the screen is left.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GeneralSettings: (SettingsExit & { poolId?: string | number; enteredFrom?: string }) | undefined;
  }
}

/** On which days and between which hours a listing can be booked. */
export function GeneralSettings() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'GeneralSettings'>>();
  const settings = useListingSettings(params?.poolId);
  const { listingId } = settings;
  // The store itself, not a selected value: save reads it at the moment of the press, and edits
  // don't render this component again through it.
  const store = useOwnListingSettings();
  const leave = useLeaveSettings(params);
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  // False means that nothing was saved and the screen stays open with the drafts; true lets
  // useEditorSave close it.
  async function save() {
    if (!listingId) return false;
    // Read once, before the request, so that the event, the mutation and the tracking below all
    // describe the same values even if the store changes meanwhile.
    const { availableDays, availableFrom, availableTo, bookingBufferTime } = store.getState().customSettings;
    // Sent before the mutation because it records the press on Done, whatever the outcome. The
    // buffer time is reported here but isn't part of what is saved.
    SegmentService.client?.hostAvailabilitySettingPressedDoneGeneralSetting({
      availableWeekDay: availableDays,
      bufferTime: bookingBufferTime,
      endHour: availableTo,
      startHour: availableFrom,
      listingId,
    });

    const input = { listingId, availableDays, availableFrom, availableTo };
    const answer = await send({ variables: { input } });
    // Covers both ways to fail: an error on the request, or an answer that doesn't report success.
    // The notification gets the error if there is one, otherwise the server's answer.
    if (!readMutationAnswer(answer).done) {
      notifyUnsaved(
        'Error saving general settings',
        'General Settings - Error',
        answer.error ?? answer.data?.setGeneralListingAvailability,
        input,
      );
      return false;
    }
    // The steps from here on need an accepted save. Moving the settings in the store any earlier
    // would treat unsaved drafts as saved ones.
    trackListingDatesExcluded({ availableDays, listingId });
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'General settings successfully saved' });
    store.getState().moveToIncomingSettings();
    return true;
  }
  // A successful save leaves by the same route as the button on the left.
  const [submit, isSaving] = useEditorSave({ listingId, save, close: leave });

  // The spread comes first, so the props written after it win over any of the same name in
  // settings.
  return (
    <FirstEditorFrame
      {...settings}
      title="General settings"
      onLeftPress={leave}
      skeleton={<GeneralSettingsSkeleton />}
      saveLabel="Done"
      saving={isSaving}
      onSave={submit}
    >
      <View style={styles.parts}>
        <AvailableDays />
        <Divider />
        <SpaceHours />
      </View>
    </FirstEditorFrame>
  );
}

/**
 * The two heights stand for the week and the hours. They double as keys, so they have to differ.
 */
const GeneralSettingsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    {[44, 128].map((height) => (
      <View key={height} style={styles.part}>
        <SkeletonLoader width="40%" height={20} style={styles.words} />
        <SkeletonLoader width="85%" height={16} style={styles.words} />
        <SkeletonLoader height={height} style={styles.control} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  parts: { gap: presets[4] },
  skeleton: { gap: presets[5] },
  part: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  control: { marginTop: presets[2], borderRadius: radius.lg },
});
