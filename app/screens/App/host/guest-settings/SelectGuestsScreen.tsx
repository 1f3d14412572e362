/*
 * Lets a host set how many guests may come, and whether children, infants and pets may.
 * `useGuestLimits` supplies the values: `limits` feeds the fields and the save, `change` takes the
 * edits, and `stored` is what the new limit is compared with afterwards. `useEditorSave` gets
 * `save`, which reports whether the listing was stored, and `close`, which picks the next screen.
 * A host who has raised the limit goes on to the prices, and any other goes back.
 */
import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { colors, presets, Text } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { GenericWave } from '@/components/decor/GenericWave';
import { SliderWithInput } from '@/components/form/SliderWithInput';
import { DropdownSelector } from '@/components/picker/DropdownSelector';
import { horizontalSpacing } from '@/components/theme/spacing';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { PetsRules } from '@/core/enums/listing';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackListingGuests } from '@/domain/hosting/tracking/trackListingGuests';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { GuestLimitsSkeleton } from '@/domain/listing-guests/GuestLimitsSkeleton';
import { saveListingMaxGuests } from '@/domain/listing-guests/guestDocuments';
import { listingUtils } from '@/domain/listings/listingUtils';
import { ruleIds } from '@/domain/listings/ruleIds';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';
import EarnMore from './earn-more.svg';
import { GuestsInfo } from './GuestsInfo';
import { ToggleRow } from './ToggleRow';
import { useGuestLimits } from './useGuestLimits';

/**
 * Both may be missing: `useEditedListingId` then has to find the listing without help from the
 * route.
 */
type Params = { listingId?: string; enteredFrom?: EnteredFrom };

/**
 * `undefined` in the type allows opening the route without params, so they are read with `?.`
 * below.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Guests: Params | undefined;
  }
}

/** Shown for a listing that has no guest limit yet. */
const USUAL_MAX_GUESTS = 15;

export function SelectGuestsScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'Guests'>>();
  const listingId = useEditedListingId(params?.listingId);
  // The key gives another listing a fresh editor, without the edits of the one before.
  return <GuestLimits key={listingId} listingId={listingId} enteredFrom={params?.enteredFrom} />;
}

function GuestLimits({ listingId, enteredFrom }: Params) {
  const navigation = useNavigation();
  // `limits` is missing until the listing has loaded, and stays so if that fails. The code below
  // checks it before it draws or saves anything.
  const { stored, limits, change, mostGuests, loading, retry } = useGuestLimits(listingId);
  const [send] = useRepeatableMutation(saveListingMaxGuests);
  // `||` and not `??`, as 0 also means that no limit was set. With 0 stored, the slider stands at
  // 15 and 15 is saved, while the text field still gets the 0.
  const maxGuests = limits?.max_guests || USUAL_MAX_GUESTS;
  // Derived from the rule and not kept as a value of its own, so the toggle and the dropdown can't
  // disagree. Any rule but `NotAllowed` counts as yes.
  const petsAllowed = !!limits && limits.pets_rule !== PetsRules.NotAllowed;

  // Resolves to true once the listing is stored. False means that nothing was saved and the editor
  // has to stay open.
  async function save() {
    if (!limits) return false;
    // Closing the keyboard makes the field show the number that is saved, even if another one was half typed.
    Keyboard.dismiss();
    const { guests_children_allowed, guests_infants_allowed, pets_rule, listingType, rules } = limits;
    // `pet_allowed` and `pets_rule` come from the same rule, so the two fields agree in what is
    // sent. `Number` is needed because the loaded id isn't a number, as the mutation wants it.
    const data = {
      pool_id: Number(limits.id),
      max_number_guest: maxGuests,
      children_allowed: guests_children_allowed,
      infant_allowed: guests_infants_allowed,
      pet_allowed: petsAllowed,
      pets_rule,
    };
    const answer = await send({ variables: { data } });
    // `tellRefusal` is true for an answer that doesn't count as done. Returning here keeps the
    // step choice and tracks nothing, so both steps below belong to an accepted save.
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) return false;

    dropStepChoice(limits.id, 'guests');
    // `partiesAllowed` is turned round: the rule with the id `ruleIds.parties` forbids parties
    // while it is active. If it is inactive or absent, parties count as allowed.
    trackListingGuests({
      enteredFrom,
      listingId,
      listingType: listingType.name,
      // Stays 0 if the host has accepted the default number.
      maxGuestsAmount: limits.max_guests,
      childrenAllowed: guests_children_allowed,
      infantsAllowed: guests_infants_allowed,
      partiesAllowed: !rules.some(({ id, active }) => active && id === ruleIds.parties),
      petsRuleDetails: pets_rule,
    });
    return true;
  }

  /** If the host now allows larger parties, those may need prices, so the price editor comes next. */
  function close() {
    // Compares the number that was really saved, default included. From 20 to 50 leads to the
    // prices and from 20 to 12 goes back, while a listing with 0 that accepts 15 goes to the
    // prices too.
    if (!stored || maxGuests <= stored.max_guests) return navigation.goBack();
    // The scheme is read from the price that the listing had when it was loaded, since this editor
    // changes no prices.
    const prices = {
      listingId: stored.id,
      pricingScheme: getPricingScheme(stored.currentPoolPrice),
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      onDone: RootNavigation.goBack,
    };
    // The price editor takes the place of this one, so its `onDone` returns to the screen from
    // which the host came.
    navigation.dispatch(StackActions.replace('TieredPricing', prices));
  }

  const [submit, saving] = useEditorSave({ listingId, save, close });
  // Also runs before the listing has loaded, when the name passed is undefined.
  const arena = listingUtils.arenaForListingType(stored?.listingType.name);
  // `NotAllowed` isn't offered because the toggle covers it, and the dropdown is shown only while
  // pets are allowed. A rule that is neither of these two gives `selected` the index -1.
  const petChoices = [
    { value: PetsRules.InSpace, label: `Pets are allowed in the ${arena}` },
    { value: PetsRules.NotInSpace, label: `Pets are not allowed in the ${arena}` },
  ];

  // `failure` is set as long as `limits` is missing, even while `loading` is true. The slider gets
  // `maxGuests` with the default in it, but the text field gets the plain `max_guests`, so that a
  // limit which was never set doesn't look like one the host has typed.
  return (
    <FirstEditorFrame
      title="How many guests would you like to welcome?"
      listingId={listingId}
      loading={loading}
      skeleton={<GuestLimitsSkeleton />}
      failure={limits ? undefined : { message: "We couldn't load your guest settings.", onRetry: retry }}
      saveLabel="Save guest settings"
      saving={saving}
      onSave={submit}
    >
      {limits && (
        <>
          <SliderWithInput
            values={[maxGuests]}
            max={mostGuests}
            inputDefaultValue={limits.max_guests}
            label={maxGuests === 1 ? 'Guest' : 'Guests'}
            onValuesChange={([max_guests]) => change({ max_guests })}
            onInputChange={(max_guests) => change({ max_guests })}
          />
          <ToggleRow
            bordered
            text="Children allowed? (2-12)"
            value={limits.guests_children_allowed}
            onChange={(allowed) => change({ guests_children_allowed: allowed })}
          />
          <ToggleRow
            bordered
            text="Infants allowed? (under 2)"
            value={limits.guests_infants_allowed}
            onChange={(allowed) => change({ guests_infants_allowed: allowed })}
          />
          <ToggleRow
            text="Pets allowed?"
            value={petsAllowed}
            onChange={(allowed) => {
              // The toggle also reports a press on the answer that is already chosen. That must not reset where pets
              // may go.
              if (allowed !== petsAllowed)
                change({ pets_rule: allowed ? PetsRules.InSpace : PetsRules.NotAllowed });
            }}
          />
          {petsAllowed && (
            <DropdownSelector
              accessibilityLabel="Where pets are allowed"
              data={petChoices}
              selected={petChoices.findIndex(({ value }) => value === limits.pets_rule)}
              onSelect={(pets_rule) => change({ pets_rule })}
            />
          )}
          <View style={styles.banner}>
            <EarnMoreBanner />
          </View>
        </>
      )}
    </FirstEditorFrame>
  );
}

/** Advertises larger parties. */
const EarnMoreBanner = () => (
  <GenericWave waveInversed fillColor={colors['accent-500']} childrenStyle={styles.band}>
    <Text role="heading" preset="headline" weight="bold" color="white" style={styles.heading}>
      Earn more with more guests
    </Text>
    {/* Spans the three columns below, so that each of them has its part of the picture. */}
    <View style={styles.picture}>
      <EarnMore width="100%" height="100%" />
    </View>
    <View style={styles.columns}>
      <GuestsInfo name="Groups" quantity={10} suffix="$" />
      <GuestsInfo name="Gatherings" quantity={20} suffix="$$" />
      <GuestsInfo name="Events" quantity={40} suffix="$$$" />
    </View>
  </GenericWave>
);

/**
 * `marginTop: 'auto'` takes up the free height and so pushes the banner to the bottom of a short
 * form. The band's horizontal padding equals the margin that the banner cancels, which lines its
 * contents up with the fields above. The picture keeps its proportions: at a width of 330 it is 98
 * high.
 */
const styles = StyleSheet.create({
  // Cancels the frame's margins: the banner spans the screen and touches the button below.
  banner: {
    marginTop: 'auto',
    marginHorizontal: -horizontalSpacing.midLarge,
    marginBottom: -presets[4],
    paddingTop: presets[3],
  },
  band: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  heading: { textAlign: 'center' },
  picture: { aspectRatio: 330 / 98, marginVertical: presets[1] },
  columns: { flexDirection: 'row' },
});
