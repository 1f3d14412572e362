/*
 * Edits the guest limit of an existing listing and the rules on who may come. The limit comes from
 * `useGuestCapacity` and the rules from `useGuestDemographics`, which load, fail and save
 * separately. The screen joins them: it is loading or failed as soon as one of them is, and a save
 * stores the rules before the limit. After that, `close` leads to the price editor if the new
 * limit needs prices, and otherwise back.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { presets, Typography } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { Screen } from '@/core/enums/manage';
import type { RootStackParamList } from '@/core/navigation/routes';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { GuestCapacitySelector } from '@/domain/listing-guests/GuestCapacitySelector';
import { GuestLimitsSkeleton } from '@/domain/listing-guests/GuestLimitsSkeleton';
import { GuestRules } from '@/domain/listing-guests/GuestRules';
import { useGuestCapacity } from '@/domain/listing-guests/useGuestCapacity';
import { useGuestDemographics } from '@/domain/listing-guests/useGuestDemographics';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import { valueAsBoolean } from '@/domain/listing-settings/valueAsBoolean';

/**
 * Adds this route to the app's typed routes, which is what lets `useRoute` and `navigate` check
 * its params.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageGuestSettings: { listingId: string; listingType?: string };
  }
}

export function ManageGuestSettings() {
  const { listingId } = useRoute<RouteProp<RootStackParamList, 'ManageGuestSettings'>>().params;
  // The key remounts the editor when the listing changes, so edits made for one listing can't end
  // up in another.
  return <GuestSettings key={listingId} listingId={listingId} />;
}

/** How many guests the host allows, and whether children and pets may come. */
function GuestSettings({ listingId }: { listingId: string }) {
  const navigation = useNavigation();
  const capacity = useGuestCapacity({ listingId, enteredFrom: EnteredFrom.HostExistingListingManagement });
  const rules = useGuestDemographics({ listingId });
  const { inputs, swimQuestion, petsAllowed, petsCanSwim, updateSettings } = rules;
  // Undefined if the listing has no such question.
  const petsQuestion = inputs.find(({ fieldName }) => fieldName === 'v2_pets');

  // The effect below depends on the id and not on the question object, so a new object with the
  // same id doesn't run it again.
  const swimId = swimQuestion?.id;
  // Pets that may not come can't swim either, so the effect withdraws that answer. If the host
  // turns pets off and on again, swimming therefore stays off: a listing that starts with
  // `InSpace` ends with `NotInSpace`.
  const isAbsentPetSwimming = !petsAllowed && petsCanSwim;
  useEffect(() => {
    if (swimId !== undefined && isAbsentPetSwimming) updateSettings({ [swimId]: false });
  }, [swimId, isAbsentPetSwimming, updateSettings]);

  // If these two answers haven't changed, the save leaves the stored pet rule alone, which may be more detailed.
  const hasChangedPets = petsAllowed !== wasYes(petsQuestion) || petsCanSwim !== wasYes(swimQuestion);
  // A listing without the swim question sends `undefined` for `petsCanSwim` instead of `false`,
  // which would claim an answer that the host was never asked for.
  const pets = hasChangedPets ? { petAllowed: petsAllowed, petsCanSwim: swimQuestion && petsCanSwim } : {};
  const [submit, saving] = useEditorSave({
    listingId,
    // In this order: the second save also sends the guest rules, as the first one has stored them.
    save: async () => (await rules.save()) && (await capacity.save(pets)),
    close() {
      if (!capacity.needsPrices) return navigation.goBack();
      // Replaces this editor instead of covering it, so going back from the prices leads to the
      // screen before it.
      navigation.dispatch(StackActions.replace('ManagePoolPricingV2', { listingId }));
    },
  });

  const { maxGuests } = capacity;
  const hasFailed = capacity.hasFailed || rules.status === 'failed';
  // Loads again just the half that failed, so the other half isn't requested a second time.
  function retry() {
    if (capacity.hasFailed) capacity.retry();
    if (rules.status === 'failed') rules.retry();
  }

  // The fields wait for `maxGuests`, which can be undefined. The last tier gives the selector its
  // upper bound, and without tiers that bound is undefined.
  return (
    <EditorFrame
      screen={Screen.GuestSettings}
      title="Guest settings"
      loading={capacity.loading || rules.status === 'loading'}
      skeleton={<GuestLimitsSkeleton isNumberLarge />}
      failure={hasFailed ? { message: "We couldn't load your guest settings.", onRetry: retry } : undefined}
      saving={saving}
      saveDisabled={!rules.hasAnswer}
      onSave={submit}
    >
      {maxGuests !== undefined && (
        <View style={styles.body}>
          <GuestCapacitySelector
            label="Max guests allowed"
            value={maxGuests}
            max={capacity.tiers.at(-1)?.maxGuestCount}
            onChange={capacity.setMaxGuests}
          />
          <Typography role="heading" size="lg" weight="semibold">
            {wordForSpace('Who’s allowed at your pool', capacity.listingType)}
          </Typography>
          <GuestRules rules={rules} />
        </View>
      )}
    </EditorFrame>
  );
}

/**
 * The default stands in for an answer that was never stored. The comparison with `true` makes any
 * other result, such as undefined, count as no.
 */
const wasYes = (input: ListingTypeProperty | undefined) =>
  valueAsBoolean(input?.value ?? input?.defaultValue) === true;

const styles = StyleSheet.create({ body: { gap: presets[4] } });
