import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, type SheetHandle } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { type BundleHours, getHourBundles, type HourBundle, isOnSale } from '@/domain/passes/hourBundles';
import { NoPassesByTheDay } from '@/domain/passes/NoPassesByTheDay';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { ActivatingMembershipOverlay } from '@/screens/App/host/memberships/ActivatingMembershipOverlay';
import { MembershipRules } from '@/screens/App/host/memberships/MembershipRules';
import { MembershipScreenDescription } from '@/screens/App/host/memberships/MembershipScreenDescription';
import { useMembers } from '@/screens/App/host/memberships/members/useMembers';
import { MembershipDiscounts } from '@/screens/App/host/memberships/tiers/MembershipDiscounts';
import {
  DEFAULT_MEMBERSHIP_DISCOUNTS,
  type TierDiscounts,
  toTierEntries,
} from '@/screens/App/host/memberships/tiers/tierDiscounts';
import { useSaveTiers } from '@/screens/App/host/memberships/useSaveTiers';
import { AvailabilityDiscounts } from './AvailabilityDiscounts';
import { HostMembershipDynamicSheet } from './HostMembershipDynamicSheet';
import { HostMembershipMembersCount } from './HostMembershipMembersCount';
import { type Outcome, SaveResultSheet } from './SaveResultSheet';
import { TierList } from './TierList';

type Props = { title: string; listingID: number; initialBundles: readonly HourBundle[] };

function readDiscounts(bundles: readonly HourBundle[]): TierDiscounts {
  const stored = bundles.flatMap(({ hoursPerMonth, discount }) =>
    discount ? [[hoursPerMonth, discount] as const] : [],
  );
  return { ...DEFAULT_MEMBERSHIP_DISCOUNTS, ...Object.fromEntries(stored) };
}

/** Which bundles of hours are on sale, at what discount and for which days. */
export function ManageTiers({ title, listingID, initialBundles }: Props) {
  const initialHours = initialBundles.filter(isOnSale).map(({ hoursPerMonth }) => hoursPerMonth);
  const initialDiscounts = readDiscounts(initialBundles);
  const selectedDiscounts = useRef<readonly BundleHours[]>(initialHours);
  const discounts = useRef(initialDiscounts);
  const [bundles, setBundles] = useState(initialBundles);

  const shown = initialBundles.find(isOnSale) ?? initialBundles[0];
  const [weekends, setWeekends] = useState(shown?.enabledForWeekends ?? false);
  const [holidays, setHolidays] = useState(shown?.enabledForHolidays ?? false);

  const { pricingScheme } = usePricingDetails({ listingId: String(listingID), forHost: true });
  const { members = [] } = useMembers(listingID, 'Active');
  const confirmation = useRef<SheetHandle>(null);
  const result = useRef<SheetHandle>(null);
  const [leaving, setLeaving] = useState<HourBundle[]>([]);
  const [outcome, setOutcome] = useState<Outcome>();

  const findLeaving = () =>
    bundles.filter((bundle) => isOnSale(bundle) && !selectedDiscounts.current.includes(bundle.hoursPerMonth));

  const saveTiers = useSaveTiers(listingID, 'Error updating Passes');
  const [save, isSaving] = useEditorSave({
    listingId: listingID,
    async save() {
      const switchedOff = findLeaving();
      const saved = await saveTiers({
        tiers: toTierEntries(discounts.current, selectedDiscounts.current),
        enabledForWeekends: weekends,
        enabledForHolidays: holidays,
      });
      if (!saved) return false;
      setBundles(getHourBundles(saved.items));
      setOutcome({ offSale: switchedOff, affectedMembers: saved.numberOfAffectedGuests });
      return true;
    },
    leave: () => result.current?.present(),
  });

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

  if (pricingSchemeUtils.isDailyPricing(pricingScheme) && !bundles.some(isOnSale))
    return (
      <ScreenLayout headerPreset="largeBold" title={title} addHorizontalSpacing>
        <HostMembershipMembersCount listingID={listingID} passholders={members} />
        <NoPassesByTheDay listingId={listingID} />
      </ScreenLayout>
    );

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
            <MembershipDiscounts
              selectedDiscountsRef={selectedDiscounts}
              discountsRef={discounts}
              initialDiscounts={initialDiscounts}
              initialHours={initialHours}
              listingID={listingID}
            />
            <AvailabilityDiscounts
              weekendEnabled={weekends}
              holidayEnabled={holidays}
              enabledForWeekends={setWeekends}
              enabledForHolidays={setHolidays}
            />
            <MembershipRules weekendEnabled={weekends} holidayEnabled={holidays} />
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

const styles = StyleSheet.create({ screen: { flex: 1 }, body: { gap: presets[4] } });
