/*
 * Draws the save button of a settings form and carries a press through in a fixed order: lock the
 * form, save, report the success, refresh the listing, go back. A save that fails unlocks the form
 * and ends there, so the host stays on it. The button can't be pressed while a save runs or while
 * there is no answer to save.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, MIN_TARGET, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { moderateScale } from '@/components/theme/scaling';
import { verticalSpacing } from '@/components/theme/spacing';
import type { ListingType } from '@/core/enums/listing';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useLogDynamicEvents } from '@/domain/listing-settings/analytics/useLogDynamicEvents';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { type SettingsFormSave, useSaveSettings } from './useSaveSettings';

type Props = SettingsFormSave & {
  label: string;
  listingType?: ListingType;
  /** Called first of all when the settings are saved. */
  afterSave?(): void;
  /** Called with true while the settings must not be changed, and with false should the save fail. */
  onLock?(isLocked: boolean): void;
};

/** Saves the form of a live listing, and leaves it. */
export function SaveDetailsButton({ label, listingType, afterSave, onLock, ...form }: Props) {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { save, hasAnswer } = useSaveSettings(form);
  // A form may load its settings under one category and save them under another. The events go by
  // the saved one where it is given.
  const { logDynamicEvents } = useLogDynamicEvents({
    category: form.savedCategory ?? form.category,
    listingId: form.listingId ?? undefined,
    listingType,
  });

  const [submit, isSaving] = useSubmit(async () => {
    onLock?.(true);
    // Begun before the save, so that a sign-out during the wait is known by the time the listing
    // would be refreshed.
    const hasSignedOut = watchSession();
    const saved = await save();
    if (!saved) {
      onLock?.(false);
      return;
    }
    // A successful save does not unlock the form: a change made during the refresh below would not
    // be part of what was saved.
    afterSave?.();
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Successfully saved' });
    logDynamicEvents({ updatedProperties: saved.properties, settings: saved.settings });
    // Going back waits for the refresh, while the toast and the events do not. Without a listing,
    // or after a sign-out, there is no refresh and the form is left directly.
    if (form.listingId && !hasSignedOut()) await refreshHostListing(client, form.listingId);
    navigation.goBack();
  });

  return (
    <Touchable
      aria-label={label}
      aria-busy={isSaving}
      disabled={isSaving || !hasAnswer}
      onPress={submit}
      style={[styles.button, !hasAnswer && styles.off]}
    >
      {/* Hidden rather than gone, so that the button keeps its height. */}
      <Text preset="headline" weight="bold" color="white" style={isSaving && styles.hidden}>
        {label}
      </Text>
      {isSaving && <ActivityIndicator color={colors.white} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
}

/**
 * Only a missing answer fades the button. A running save leaves its colour as it is and swaps the
 * label for the spinner.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    paddingVertical: verticalSpacing.medium,
    borderRadius: moderateScale(8),
    backgroundColor: colors['background-accent'],
  },
  off: { opacity: 0.4 },
  hidden: { opacity: 0 },
});
