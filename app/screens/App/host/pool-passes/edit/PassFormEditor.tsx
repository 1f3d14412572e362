/*
 * Lets a host change the terms of one pass, then save, launch or pause it. The pass is copied once
 * into `stored` and from there into `form`, which the sections change through `change`; the price
 * and the projected revenue are worked out anew from `form` on each render. The three actions send
 * the same mutation with different terms or state, and share one busy flag that holds the form and
 * the buttons. Where a request fails without a clear refusal, the server's own copy decides
 * whether the save counts.
 */
import {
  Button,
  colors,
  interpolate,
  PassDetailsSection,
  ProjectedRevenue,
  poolPassesDetails,
  presets,
  Tag,
} from 'korvane';
import pluralize from 'pluralize';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ScreenLayout, type SheetHandle, useAppNavigation } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';
import { PassState } from '@/core/enums/passes';
import { askServer } from '@/core/graphql/askServer';
import type { SavePassFormV3MutationVariables } from '@/core/graphql/generated';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { describeMembers } from '@/domain/passes/host/describeMembers';
import { toPassSelectionCardType } from '@/domain/passes/kinds/passKindRules';
import { findPriceRow } from '@/domain/pricing/findPriceRow';
import {
  type PassForm,
  readPassFormV3Query,
  savePassFormV3Mutation,
} from '@/screens/App/host/pool-passes/passFormDocuments';
import { normalizeFormFromPass } from './normalizeFormFromPass';
import { PassEditFooter } from './PassEditFooter';
import { PassPricingSection } from './PassPricingSection';
import { PassRulesSection } from './PassRulesSection';
import { PausePoolPassBottomSheet } from './PausePoolPassBottomSheet';
import type { PassListing } from './usePassForm';

/**
 * At a monthly price of 40, these give revenues of 40, 200 and 400.
 */
const PROJECTED_HOLDERS = [1, 5, 10];

type Props = {
  pass: PassForm;
  listing: PassListing;
  /**
   * Called after a save or a pause. A launch calls `onLaunched` instead.
   */
  onLaunched(): void;
  onClose(): void;
};

/** The terms of a pass, as a form. A pause saves none of the changes. */
export function PassFormEditor({ pass, listing, onLaunched, onClose }: Props) {
  const { name, passHolderCount, state, type } = pass;
  // Taken once, so a refreshed `pass` can't overwrite what the host is changing. The party is cut
  // to what the listing takes now: a pass for 15 on a listing for 10 starts at 10.
  const [stored] = useState(() => ({
    ...normalizeFormFromPass(pass),
    maxGuests: Math.min(pass.maxGuests, listing.maxGuests),
  }));
  // `stored` stays as it was when the editor opened; a pause sends it, and the party is compared
  // with it.
  const [form, setForm] = useState(stored);
  const pauseSheet = useRef<SheetHandle>(null);
  const savePassForm = useSavePassForm();

  // Builds on the current form rather than the rendered one, so two changes before the next render
  // are both kept.
  const change = (changes: Partial<typeof form>) => setForm((current) => ({ ...current, ...changes }));
  const identity = { listingId: listing.id, type };
  // False while the terms equal those of `pass`, so members are mentioned only where something
  // changes for them. The comparison is with `pass` and not `stored`, so a party cut to the limit
  // counts as a change too. The state is the same on both sides, and a launch alone is no change
  // of terms.
  const members = !holds(pass, { ...identity, ...form, state }) && describeMembers(passHolderCount);

  function close(text1: string, text2?: string) {
    onClose();
    showToast({ type: ToastTypes.SUCCESS, text1, text2 });
  }

  const [save, isSaving] = useEditorSave({
    listingId: listing.id,
    save: () => savePassForm({ ...identity, ...form, state }, 'Your pass was not saved.'),
    // Without a change `members` is false, which becomes a toast with no second line.
    leave: () => close('Pass saved', members || undefined),
  });
  const [launch, isLaunching] = useEditorSave({
    listingId: listing.id,
    // The changes on screen go along with the launch, so they need no save beforehand.
    save: () =>
      savePassForm({ ...identity, ...form, state: PassState.ACTIVE }, 'Your pass is not on sale yet.'),
    // The success toast appears only where there are members to mention, as `onLaunched` takes
    // over from here.
    close() {
      onLaunched();
      if (members) showToast({ type: ToastTypes.SUCCESS, text1: 'Pass saved', text2: members });
    },
  });
  const [pause, isPausing] = useEditorSave({
    listingId: listing.id,
    // The input carries all the terms, so a pause has to send some: those the editor opened with,
    // including a party that was cut to the limit.
    save: () =>
      savePassForm({ ...identity, ...stored, state: PassState.INACTIVE }, 'Your pass was not paused.'),
    leave: () => close('Pass paused'),
  });
  const isBusy = isSaving || isLaunching || isPausing;

  // The pass may have been on sale at its price for long. Another party pays what the listing asks today.
  const isOtherParty = form.maxGuests !== stored.maxGuests;
  // A pass opened for 5 is priced by the tier for 10 once 10 is chosen, and by its own hourly
  // price again when the host goes back to 5.
  const tier = isOtherParty ? findPriceRow(listing.priceTiers, form.maxGuests) : undefined;
  // Without a tier for the party, or a price in it, the pass's own hourly price stands in.
  const hourlyPrice = tier?.listing_price?.price ?? pass.hourlyPrice;
  const price = passPrice({ ...form, hourlyPrice });
  const { formatCurrency } = Localization(listing.countryCode);
  const monthlyPrice = formatCurrency(price);
  // Multiplies the price after rounding, so each revenue is an exact multiple of the monthly price
  // shown.
  const projections = PROJECTED_HOLDERS.map((passholders) => ({
    passholders,
    revenue: formatCurrency(passholders * price),
  }));

  // The pause button in the footer only opens the sheet; the pause is sent when the host confirms
  // it there.
  return (
    <ScreenLayout
      title={name}
      titleWeightOverride="bold"
      right={<PassStateTag state={state} />}
      backgroundColor="background-secondary"
      footer={
        <PassEditFooter
          state={state}
          saving={isBusy}
          onSave={save}
          onLaunch={launch}
          onPause={() => pauseSheet.current?.present()}
        />
      }
    >
      {/* What is changed during a save would be lost. */}
      <View style={[styles.sections, isBusy && styles.held]}>
        {passHolderCount > 0 && <PassholdersSection count={passHolderCount} listingId={listing.id} />}
        <PassPricingSection
          form={form}
          price={monthlyPrice}
          listingType={listing.type}
          seasonEnd={pass.defaultPassExpiration}
          onChange={change}
        />
        <PassRulesSection
          type={type}
          form={form}
          parties={guestOptions(listing.maxGuests, pass.maxGuests)}
          onChange={change}
        />
        <ProjectedRevenue variant="mobile" monthlyPrice={monthlyPrice} projections={projections} />
      </View>
      <PausePoolPassBottomSheet
        ref={pauseSheet}
        passName={name}
        cardType={toPassSelectionCardType(type)}
        onPause={pause}
        onNevermind={() => {}}
      />
    </ScreenLayout>
  );
}

type Input = SavePassFormV3MutationVariables['input'];

/** Says whether the pass is saved. Where it isn't, the host has been told `words` and the reason. */
function useSavePassForm() {
  const client = useApolloClient();
  const [savePass] = useMutation(savePassFormV3Mutation, ownErrors);

  return async (input: Input, words: string) => {
    const answer = await savePass({ variables: { input } });
    // A refusal is a definite no. After any other error, the pass may or may not have been saved.
    if (answer.error && !isServerRefusal(answer.error)) {
      // The answer may have been lost on its way.
      const { listingId } = input;
      // Asks for the listing's forms as they now stand. If the one of this type has every term
      // that was sent, the save went through and only its answer failed to arrive. If this request
      // brings nothing either, the host is told of the failure below.
      const forms = await askServer(client, readPassFormV3Query, { input: { listingId } });
      if (forms?.readPassFormV3.some((form) => holds(form, input))) return true;
    }
    // Reached after a success too: `tellRefusal` is given each answer, and its result is turned
    // round to say whether the pass is saved.
    return !tellRefusal(answer, { words });
  };
}

/**
 * The terms with a single value, which `===` can compare. The days are a list and are compared
 * apart. A term left out of both would count neither as a change nor in the check after a lost
 * answer.
 */
const TERMS = ['state', 'timeType', 'hoursPerMonth', 'discount', 'maxGuests', 'expirationType'] as const;

/**
 * The order of the days doesn't matter: weekdays and weekends equal weekends and weekdays. Equal
 * lengths with each day found in the other list are enough, as long as no day is repeated.
 */
const holds = (form: PassForm, input: Input) =>
  form.type === input.type &&
  TERMS.every((term) => form[term] === input[term]) &&
  form.dayTypes.length === input.dayTypes.length &&
  form.dayTypes.every((day) => input.dayTypes.includes(day));

type PricedTerms = Pick<PassForm, 'discount' | 'hourlyPrice' | 'hoursPerMonth'>;

/** What guests will pay the host for a month, rounded as the server rounds it. */
function passPrice({ hourlyPrice, hoursPerMonth, discount }: PricedTerms): number {
  // Counts in whole cents, so fractions of floating point don't add up. For 9.99 an hour, 7 hours
  // and 15% off: 999 * 7 = 6993 cents, the discount of 1048.95 rounds to 1049, and 5944 cents make
  // 59.44.
  const cents = Math.round(hourlyPrice * 100) * hoursPerMonth;
  return (cents - Math.round((cents * discount) / 100)) / 100;
}

/** None for a pass that was never launched. */
function PassStateTag({ state }: { state: PassState }) {
  if (state === PassState.DRAFT) return null;
  return state === PassState.ACTIVE ? (
    <Tag label={poolPassesDetails.statusActive} style={styles.active} labelStyles={styles.activeLabel} />
  ) : (
    <Tag label={poolPassesDetails.statusInactive} style={styles.inactive} />
  );
}

const { cta, label, title } = poolPassesDetails.passholders;

type PassholdersSectionProps = { count: number; listingId: number };

function PassholdersSection({ count, listingId }: PassholdersSectionProps) {
  const { navigate } = useAppNavigation();

  // `pluralize` with `true` puts the number before the word: "guest" and 3 would give "3 guests".
  return (
    <PassDetailsSection
      icon="users"
      title={interpolate(title, { passholders: pluralize(label, count, true) })}
      variant="mobile"
    >
      <Button
        variant="secondary"
        buttonStyle="capsule"
        fullWidth
        onPress={() =>
          navigate('ManageGuests', {
            initialFilter: ManageGuestsFilter.PassHolders,
            listingId: String(listingId),
          })
        }
      >
        {cta}
      </Button>
    </PassDetailsSection>
  );
}

const PARTIES = [5, 10, 15];

/** The sizes of party that a pass can be for, within the listing's limit. The stored one is among them. */
function guestOptions(limit: number, stored: number): number[] {
  // For a limit of 8 and a stored party of 12, the sizes become 5, 8, 8 and 8, and the set leaves
  // 5 and 8. For a limit of 12 and a stored 7, the result is 5, 7, 10 and 12.
  const offered = PARTIES.map((party) => Math.min(party, limit));
  // Sorted as numbers, since the default order compares text and would put 10 before 5.
  return [...new Set([...offered, Math.min(stored, limit)])].sort((a, b) => a - b);
}

/**
 * `held` stops touches on the sections only; the footer's buttons are disabled by their own flag.
 */
const styles = StyleSheet.create({
  sections: {
    gap: presets[3],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  held: { pointerEvents: 'none' },
  active: { backgroundColor: colors['background-success-subtle'] },
  activeLabel: { color: colors['text-success-on-success'] },
  inactive: { backgroundColor: colors['background-quaternary'] },
});
