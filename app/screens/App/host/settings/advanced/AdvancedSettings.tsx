import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/primitives/Divider';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import { Lightbulb } from '@/screens/App/host/settings/Lightbulb';
import { useArena } from '@/screens/App/host/settings/useArena';
import { type SettingsExit, useLeaveSettings } from '@/screens/App/host/settings/useLeaveSettings';
import { useListingSettings } from '@/screens/App/host/settings/useListingSettings';
import { describeStored } from './describeStored';
import { InstantBook } from './InstantBook';
import { Selector } from './Selector';
import { useSaveAdvancedSettings } from './useSaveAdvancedSettings';

export type AdvancedSettingsParams = SettingsExit & { poolId?: string | number };

const { advanceNoticeOptions, bufferTimeOptions, futureBookingsOptions, getMinBookingOptionsByType } =
  settingsConstants;
const MONTH_DAYS = 30;

/** Who can book a listing at once, how soon, how far ahead and for how long. */
export function AdvancedSettings({ route }: { route: { params?: AdvancedSettingsParams } }) {
  const { listingId, loading, failure } = useListingSettings(route.params?.poolId);
  const leave = useLeaveSettings(route.params);
  const arena = useArena();
  const [save, isSaving] = useEditorSave({ listingId, save: useSaveAdvancedSettings(listingId), leave });
  const listingType = useListingSettingsStore((state) => state.customSettings.listingType);
  const savedLimit = useListingSettingsStore((state) => state.incomingSettings.futureBookingLimit);

  return (
    <FirstEditorFrame
      title="Advanced settings"
      listingId={listingId}
      skeleton={<StepSkeleton />}
      loading={loading}
      failure={failure}
      saveLabel="Done"
      saving={isSaving}
      onSave={save}
      onLeftPress={leave}
    >
      <View style={styles.settings}>
        <InstantBook />
        <Divider />
        <Selector
          selectorKey="advanceBookingNotice"
          title="Advance notice"
          subtitle="How much notice do you need for a booking?"
          options={advanceNoticeOptions}
          describe={describeStored.advanceBookingNotice}
        />
        <Divider />
        <Selector
          selectorKey="futureBookingLimit"
          title="Future Bookings"
          subtitle={`How far in the future can a guest book your ${arena}?`}
          options={futureBookingsOptions.filter(
            ({ value }) => savedLimit === MONTH_DAYS || value > MONTH_DAYS,
          )}
          describe={describeStored.futureBookingLimit}
        />
        <Divider />
        <Selector
          selectorKey="bookingBufferTime"
          title="Buffer time"
          subtitle="How much time do you need between bookings?"
          options={bufferTimeOptions}
          describe={describeStored.bookingBufferTime}
        />
        <Divider />
        <Selector
          selectorKey="minBookingLength"
          title="Minimum booking length"
          subtitle="What's the shortest booking you'll accept?"
          options={getMinBookingOptionsByType(listingType)}
          describe={describeStored.minBookingLength}
          extraComponent={
            <View style={styles.tip}>
              <Lightbulb />
              <View style={styles.words}>
                <Text weight="bold">Don't miss out on bookings!</Text>
                <Text preset="subheadline">25% of bookings are under 2 hours!</Text>
              </View>
            </View>
          }
        />
      </View>
    </FirstEditorFrame>
  );
}

const styles = StyleSheet.create({
  settings: { gap: presets[4] },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
});
