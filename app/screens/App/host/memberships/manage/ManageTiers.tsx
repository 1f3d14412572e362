/*
 * Lets a host change the tiers on sale, their discounts and the days they hold for, then save it
 * all at once. What is stored arrives as `bundles`, and the host's changes lie on top of it until
 * a save succeeds. A save that would take a tier off sale asks for confirmation first, others go
 * straight to the server. The result sheet then reports what came off sale and how many members
 * are affected. After a failure the changes stay, ready for another try.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, ScreenLayout, type SheetHandle, useAppNavigation } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useChanges } from '@/domain/listing-editors/useChanges';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { describeMembers } from '@/domain/passes/host/describeMembers';
import { type HourBundle, isOnSale } from '@/domain/passes/host/hourBundles';
import { NoPassesByTheDay } from '@/domain/passes/host/NoPassesByTheDay';
import { OtherPasses } from '@/domain/passes/host/OtherPasses';
import { PassesRow } from '@/domain/passes/host/PassesRow';
import { hostPassesV2, type PassHolder } from '@/domain/passes/hostPassDocuments';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { ActivatingMembershipOverlay } from '@/screens/App/host/memberships/ActivatingMembershipOverlay';
import { MembershipRules } from '@/screens/App/host/memberships/MembershipRules';
import { MembershipScreenDescription } from '@/screens/App/host/memberships/MembershipScreenDescription';
import { useMembers } from '@/screens/App/host/memberships/members/useMembers';
import { MembershipDiscounts } from '@/screens/App/host/memberships/tiers/MembershipDiscounts';
import {
  DEFAULT_MEMBERSHIP_DISCOUNTS,
  nameTier,
  type TierDiscounts,
  toTierEntries,
} from '@/screens/App/host/memberships/tiers/tierDiscounts';
import { useTierChoice } from '@/screens/App/host/memberships/tiers/useTierChoice';
import { useSaveTiers } from '@/screens/App/host/memberships/useSaveTiers';
import { AvailabilityDiscounts } from './AvailabilityDiscounts';
import { HostMembershipDynamicSheet } from './HostMembershipDynamicSheet';

type Props = { title: string; listingID: number; bundles: readonly HourBundle[] };

/** Which bundles of hours are on sale, at what discount and for which days. */
export function ManageTiers({ title, listingID, bundles }: Props) {
  // Starts from what is on sale. Tiers that aren't stay unticked, so that a save doesn't launch
  // them unasked.
  const choice = useTierChoice({
    initialHours: bundles.filter(isOnSale).map(({ hoursPerMonth }) => hoursPerMonth),
    initialDiscounts: readDiscounts(bundles),
  });
  // Holds just the switches the host has moved. Those left alone are absent, which `readDays`
  // tells apart from false.
  const days = useChanges<{ weekends: boolean; holidays: boolean }>();
  const weekends = readDays(bundles, 'enabledForWeekends', days.changes.weekends);
  const holidays = readDays(bundles, 'enabledForHolidays', days.changes.holidays);

  const { pricingScheme } = usePricingDetails({ listingId: String(listingID), forHost: true });
  // Empty until the members are loaded, and the row then shows no number.
  const { members = [] } = useMembers(listingID, 'Active');
  const confirmation = useRef<SheetHandle>(null);
  const result = useRef<SheetHandle>(null);
  // Kept as state so that the confirmation goes on naming the tiers that were leaving when it was
  // opened.
  const [leaving, setLeaving] = useState<HourBundle[]>([]);
  const [outcome, setOutcome] = useState<Outcome>();

  // What is on sale but no longer ticked. With 8 and 12 hours on sale and only 12 ticked, it finds
  // the 8 hours.
  const findLeaving = () =>
    bundles.filter((bundle) => isOnSale(bundle) && !choice.selected.includes(bundle.hoursPerMonth));

  const saveTiers = useSaveTiers(listingID, 'Error updating Passes');
  const [save, isSaving] = useEditorSave({
    listingId: listingID,
    async save() {
      // Worked out before the request, because afterwards the bundles may already be shown as off
      // sale and the list would come out empty.
      const switchedOff = findLeaving();
      const saved = await saveTiers({
        tiers: toTierEntries(choice.discounts, choice.selected),
        enabledForWeekends: weekends.common,
        enabledForHolidays: holidays.common,
      });
      // Leaves before the changes are dropped, so that a second attempt sends the same tiers and
      // switches again.
      if (!saved) return false;
      // The stored values take over from here. If the choices lived on, a later save would send
      // them again and undo what was changed elsewhere in the meantime.
      choice.end(listingID);
      void days.end(hostPassesV2, { input: { listingId: listingID } });
      // Set before `leave` opens the result sheet, which reads its words from here.
      setOutcome({ offSale: switchedOff, affectedMembers: saved.numberOfAffectedGuests });
      return true;
    },
    leave: () => result.current?.present(),
  });

  // With nothing to take off sale it saves at once. Otherwise it just asks, and `confirm` does the
  // saving.
  function handleSave() {
    const switchedOff = findLeaving();
    setLeaving(switchedOff);
    if (switchedOff.length > 0) confirmation.current?.present();
    else save();
  }

  function confirm() {
    confirmation.current?.dismiss();
    save();
  }

  // Without an hourly price there is nothing to sell, but members are still listed. While a bundle
  // is on sale the editor stays, so that the host can take it off. This return has to stand below
  // the hooks, which must run at each render.
  if (pricingSchemeUtils.isDailyPricing(pricingScheme) && !bundles.some(isOnSale))
    return (
      <ScreenLayout headerPreset="largeBold" title={title} addHorizontalSpacing>
        <View style={styles.body}>
          <HostMembershipMembersCount listingID={listingID} passholders={members} />
          <OtherPasses listingId={listingID} family="bundles" />
        </View>
        <NoPassesByTheDay listingId={listingID} />
      </ScreenLayout>
    );

  // Nothing is left to load, as the bundles come in as a prop. Where the terms are unknown, both
  // the switch and the rules say yes. Where the passes differ, the switch is on but the rules say
  // no, so as not to promise days that some passes exclude.
  return (
    <View style={styles.screen}>
      <View {...outOfReach(isSaving)} style={styles.screen}>
        <FirstEditorFrame
          title={title}
          subtitle={<MembershipScreenDescription />}
          listingId={String(listingID)}
          skeleton={null}
          loading={false}
          saveLabel="Save changes"
          onSave={handleSave}
        >
          <View style={styles.body}>
            <HostMembershipMembersCount listingID={listingID} passholders={members} />
            <OtherPasses listingId={listingID} family="bundles" />
            <MembershipDiscounts {...choice} bundles={bundles} listingID={listingID} />
            <AvailabilityDiscounts
              weekendEnabled={weekends.common ?? true}
              holidayEnabled={holidays.common ?? true}
              weekendsDiffer={weekends.differ}
              holidaysDiffer={holidays.differ}
              enabledForWeekends={(isOn) => days.change({ weekends: isOn })}
              enabledForHolidays={(isOn) => days.change({ holidays: isOn })}
            />
            <MembershipRules
              weekendEnabled={weekends.common ?? !weekends.differ}
              holidayEnabled={holidays.common ?? !holidays.differ}
            />
          </View>
        </FirstEditorFrame>
      </View>
      {isSaving && <ActivatingMembershipOverlay customText="Updating your Passes" />}
      <HostMembershipDynamicSheet
        sheetRef={confirmation}
        icon="PassesColoredUpdated"
        title={`Take ${leaving.length === 1 ? 'this Pass' : 'these Passes'} off sale?`}
        extraRender={() => <TierList tiers={leaving} />}
        description="Members keep what they bought until their month ends. It won’t renew."
        buttonCta="Take off sale"
        customOnPress={confirm}
        secondaryButtonCta="Not now"
        secondaryButtonOnPress={() => confirmation.current?.dismiss()}
      />
      <SaveResultSheet sheetRef={result} outcome={outcome} />
    </View>
  );
}

/**
 * Gives a discount for each tier, the stored one where it can be used and the default elsewhere. A
 * tier that is off sale at 0 falls back on its default, while one on sale at 0 keeps it, since
 * that is what holds now.
 */
function readDiscounts(bundles: readonly HourBundle[]): TierDiscounts {
  const stored = bundles.flatMap((bundle) => {
    const { hoursPerMonth, discount } = bundle;
    // Without a discount, nothing can be put on sale.
    const isKept = discount != null && (discount > 0 || isOnSale(bundle));
    return isKept ? [[hoursPerMonth, discount] as const] : [];
  });
  // The order matters: stored discounts come last and so override the defaults.
  return { ...DEFAULT_MEMBERSHIP_DISCOUNTS, ...Object.fromEntries(stored) };
}

/**
 * A save sets these days for all passes at once. So `common` is undefined, and nothing is sent, where the passes on sale
 * differ or the server doesn't tell, until the host moves the switch. It is on then, as for a pass that is launched.
 */
function readDays(
  bundles: readonly HourBundle[],
  term: 'enabledForHolidays' | 'enabledForWeekends',
  moved: boolean | undefined,
) {
  // A moved switch settles it for all passes, whatever is stored.
  if (moved !== undefined) return { common: moved, differ: false };
  // Passes that are off sale have no say as long as others are sold. If none is, the first bundle
  // stands in for them, and without bundles `first` is undefined and nothing is sent.
  const sold = bundles.filter(isOnSale);
  const [first, ...others] = (sold.length > 0 ? sold : bundles.slice(0, 1)).map((bundle) => bundle[term]);
  const isCommon = others.every((other) => other === first);
  // True and false together give no common value and `differ` true. Null throughout becomes
  // undefined with `differ` false. True beside null isn't called a difference either, since no
  // pass is known to forbid the days.
  return {
    common: isCommon ? (first ?? undefined) : undefined,
    differ: !isCommon && [first, ...others].includes(false),
  };
}

type Outcome = {
  /** What the save has taken off sale. */
  offSale: readonly HourBundle[];
  /** How many members hold a pass that has new terms, or is no longer sold. */
  affectedMembers: number;
};

/**
 * Stands in until the first save, because the result sheet is mounted along with the screen.
 */
const NOTHING: Outcome = { offSale: [], affectedMembers: 0 };

type SaveResultSheetProps = { sheetRef: RefObject<SheetHandle | null>; outcome: Outcome | undefined };

/** Says exactly what a save has done. */
function SaveResultSheet({
  sheetRef,
  outcome: { offSale, affectedMembers } = NOTHING,
}: SaveResultSheetProps) {
  // Taking something off sale decides the title and the first sentence, even if discounts were
  // changed in the same save.
  const isOff = offSale.length > 0;
  const news = isOff
    ? `Guests can no longer buy ${offSale.length === 1 ? 'it' : 'them'}.`
    : 'Guests see your changes right away.';

  // The sentence about members is joined on if there is one. Filtering first avoids a stray space
  // when there isn't.
  return (
    <HostMembershipDynamicSheet
      sheetRef={sheetRef}
      icon="CheckOutlined"
      iconCentered
      title={isOff ? 'Off sale' : 'Your Passes are updated'}
      extraRender={() => isOff && <TierList tiers={offSale} />}
      description={[news, describeMembers(affectedMembers)].filter(Boolean).join(' ')}
      buttonCta="Okay"
    />
  );
}

type HostMembershipMembersCountProps = { listingID: number; passholders: readonly PassHolder[] };

/** Leads to the people who hold one of the listing's bundles. */
function HostMembershipMembersCount({ listingID, passholders }: HostMembershipMembersCountProps) {
  const navigation = useAppNavigation();

  // The number is left out for an empty list, which is also what the row gets while the members
  // load.
  return (
    <PassesRow
      icon="TabProfile"
      label={passholders.length > 0 ? `Members (${passholders.length})` : 'Members'}
      onPress={() => navigation.navigate('MembershipMembers', { listingID })}
    />
  );
}

/** Names the passes that a sheet is about. */
const TierList = ({ tiers }: { tiers: readonly HourBundle[] }) => (
  <View style={styles.box}>
    {tiers.map(({ hoursPerMonth }) => (
      <View key={hoursPerMonth} style={styles.tier}>
        <LagunexSvg icon="PassesColored" />
        <Text weight="semibold">{nameTier(hoursPerMonth)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { gap: presets[4] },
  box: {
    gap: 12,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  tier: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
