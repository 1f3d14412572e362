/*
 * Shows a switch for instant booking and a guest maximum that can be set by slider or by typing.
 * Both write straight to the draft in the listing settings store, so nothing reaches the server
 * until the screen around it saves. An information button presents a sheet that explains the
 * setting, and that sheet keeps its state outside the store.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '@/components/controls/Switch';
import { SliderWithInput } from '@/components/form/SliderWithInput';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useListingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';
import { EditorSheetHeader } from '@/domain/listing-editors/EditorSheetHeader';
import { instantGuestsOf } from './instantGuestsOf';

/**
 * Sizes the icon and tells the touchable how high it is drawn. The width of the touch area is set
 * apart from it, by MIN_TARGET.
 */
const ICON = 22;
/**
 * Names the button, the sheet and its header, so a screen reader hears the same words before and
 * after the press.
 */
const QUESTION = 'What is instant book?';

/** Whether guests can book without the host's approval, and up to how many of them. */
export function InstantBook() {
  // Selects the whole draft, so a change to another booking rule renders this component too.
  const { isInstantBook, ...settings } = useListingSettingsStore((state) => state.customSettings);
  const setCustomSettings = useListingSettingsStore((state) => state.setCustomSettings);
  const information = useRef<SheetHandle>(null);
  // The save uses the same function, so the number shown is the one that is sent. With a limit of
  // 10, a stored 15 shows as 10, and a stored 0 shows the starting maximum. Showing it writes
  // nothing; the store changes only when the host does something.
  const guests = instantGuestsOf(settings);
  // Shared by the slider and the field. The slider passes a list, and an empty one falls back to
  // the number already shown.
  const keepGuests = (count: number) => setCustomSettings('maxInstantGuestCount', count);

  // The slider starts at 1 when the limit is above 1, and otherwise at 0. A limit of 8 gives 1 to
  // 8; a limit of 1 gives 0 to 1, as a slider from 1 to 1 would have no range. The maximum stays
  // editable while the switch is off.
  return (
    <View style={styles.setting}>
      <View style={styles.row}>
        <View style={styles.heading}>
          <View style={styles.row}>
            <Text role="heading" preset="headline" weight="bold" style={styles.title}>
              Instant book
            </Text>
            <Touchable
              aria-label={QUESTION}
              drawnHeight={ICON}
              onPress={() => information.current?.present()}
              style={styles.information}
            >
              <LagunexSvg icon="OutlinedInfo" width={ICON} height={ICON} color={colors['icon-secondary']} />
            </Touchable>
          </View>
          <Text preset="subheadline" color="secondary">
            Enable instant bookings?
          </Text>
        </View>
        <Switch
          accessibilityLabel="Enable instant bookings"
          value={isInstantBook}
          onToggle={(isOn) => setCustomSettings('isInstantBook', isOn)}
        />
      </View>
      <View style={styles.maximum}>
        <Text preset="subheadline" weight="semibold">
          Instant book guest maximum
        </Text>
        <SliderWithInput
          label={guests === 1 ? 'Guest' : 'Guests'}
          values={[guests]}
          inputDefaultValue={guests}
          min={settings.maxGuests > 1 ? 1 : 0}
          max={settings.maxGuests}
          onValuesChange={([count = guests]) => keepGuests(count)}
          onInputChange={keepGuests}
        />
      </View>
      <BottomSheet isModal forwardRef={information} backdropBehavior="close" accessibilityLabel={QUESTION}>
        <EditorSheetHeader title={QUESTION} onClose={() => information.current?.dismiss()} />
        <View style={styles.answer}>
          <Text>
            When you enable instant book, you won’t have to go through the hassle of approving every request.
          </Text>
          <Text>
            Control the types of request you’ll allow to be instantly booked by setting a guest maximum and
            time window.
          </Text>
        </View>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  setting: { gap: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  information: { width: MIN_TARGET },
  heading: { flex: 1, gap: presets[1] },
  title: { flexShrink: 1 },
  maximum: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  answer: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[5] },
});
