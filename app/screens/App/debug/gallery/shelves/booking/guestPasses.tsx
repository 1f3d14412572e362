/*
 * Shows the parts that present a guest pass: its state, hours, terms, amenities and renewal. Most
 * of the demos draw on one pass, which guestPass wraps with a payment state and renewed turns into
 * new terms for the review. The lines of terms come from usePassPills, called in two small
 * components so that guest and host modes can stand side by side with their own arguments.
 * Callbacks that have nothing to do in the gallery share one empty function.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { CustomSheet } from '@/components';
import { GuestPassState } from '@/core/enums/passes';
import type { OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import { PassAmenitiesSheet } from '@/domain/passes/amenities/PassAmenitiesSheet';
import { PassAmenity } from '@/domain/passes/amenities/PassAmenity';
import { GetHelp } from '@/domain/passes/GetHelp';
import { MembershipStatusCard } from '@/domain/passes/guest-pass/MembershipStatusCard';
import { PassAndListingInfo } from '@/domain/passes/guest-pass/PassAndListingInfo';
import { PassHours } from '@/domain/passes/guest-pass/PassHours';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { ListingOwnedPassCard } from '@/domain/passes/pills/ListingOwnedPassCard';
import { ListingPassPill } from '@/domain/passes/pills/ListingPassPill';
import { PassDetailPill } from '@/domain/passes/pills/PassDetailPill';
import { usePassPills } from '@/domain/passes/pills/usePassPills';
import { AllDays } from '@/domain/passes/terms/AllDays';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { ReviewPassModalContent } from '@/screens/App/passes/guest-passes/review/ReviewPassModalContent';

/**
 * The title doubles as the amenity's name, and prices are per hour. A price of 0 stands for a free
 * amenity, as with the towels, so the listing mixes free and paid ones.
 */
const amenity = (id: string, title: string, price_amount: number, description: string): OfferedAmenity => ({
  id,
  title,
  price_amount,
  price_type: 'PerHour',
  description,
  amenity: { name: title },
});
/**
 * Kept apart from the list because PassAmenity also shows it alone. Its id and title are repeated
 * in passAmenities and passAmenityNames of the pass, so they have to change together.
 */
const GRILL = amenity('1', 'Grill', 25, 'Gas, with tongs and a brush');
const listing = {
  enabled_premium_amenities: [
    GRILL,
    amenity('2', 'Towels', 0, 'One for each guest'),
    amenity('3', 'Heated pool', 15, ''),
    amenity('4', 'Wi-Fi', 0, ''),
  ],
};

/**
 * The const assertion keeps 'Money' and 'USD' as literal types instead of widening them to string,
 * which a field typed by exact names would refuse.
 */
const money = (amount: number) => ({ __typename: 'Money', amount, currencyCode: 'USD' }) as const;
/**
 * With satisfies, the fields are checked against HostPassV2 but the constant keeps its own type,
 * so what is present here does not turn optional where pass is used. The end of a slice is
 * exclusive: eligibleDays holds the entries of AllDays at index 1 to 5.
 */
const pass = {
  name: 'Early Bird Pass',
  type: 'EARLY_BIRD',
  totalHours: 8,
  hoursPerMonth: 8,
  eligibleDays: AllDays.slice(1, 6),
  availableTimes: [{ __typename: 'PassTimes', from: '06:00', to: '11:30' }],
  maxDurationMinutes: 240,
  maxGuests: 5,
  passAmenities: ['1'],
  passAmenityNames: ['Grill'],
  price: money(9000),
  fullPrice: money(9900),
  listingId: 2,
  listing: {
    __typename: 'PassListing',
    title: 'Saltwater Garden Pool',
    coverImageUrl: null,
    rating: 4.9,
    ownerId: '2',
    listingType: { __typename: 'PassListingType', id: '1', name: 'pool', label: 'Pool' },
  },
} satisfies Partial<HostPassV2>;
/**
 * The overrides follow the spread so that they win. The slice now lets in index 6 as well, the
 * hours shrink from 06:00-11:30 to 07:00-11:00, the longest stay from 240 to 180 minutes and the
 * guests from 5 to 4, and amenity '3' joins. Fields without an override, such as price, stay
 * equal, so the review is given changed and unchanged terms.
 */
const renewed = {
  ...pass,
  fullPrice: money(11000),
  eligibleDays: AllDays.slice(1, 7),
  availableTimes: [{ __typename: 'PassTimes', from: '07:00', to: '11:00' }],
  maxDurationMinutes: 180,
  maxGuests: 4,
  passAmenities: ['1', '3'],
} satisfies Partial<HostPassV2>;

/**
 * The const assertion keeps 'PAID' a literal and makes the fields read-only, so the demos spread
 * this into a new object to add hours or replace the state.
 */
const guestPass = {
  pass,
  isActive: true,
  state: 'PAID',
  end: '2031-08-05T12:00:00Z',
  renewAvailable: true,
} as const;

export const guestPasses: Exhibit[] = [
  {
    name: 'PassAndListingInfo',
    from: '@/domain/passes/guest-pass/PassAndListingInfo',
    use: "A guest's pass, how it stands, and the listing that it is for.",
    Demo: () => (
      <View style={styles.card}>
        <PassAndListingInfo
          guestPass={{ ...guestPass, autoRenewState: 'ENABLED' }}
          hideFinalBorder
          onManageTapped={ignore}
        />
      </View>
    ),
  },
  {
    name: 'PassHours',
    from: '@/domain/passes/guest-pass/PassHours',
    use: 'What is left of a pass, and whether it can be used now.',
    // Of the 8 hours, the first pass has 5 left and the last has none. The middle one is full but
    // inactive after a failed payment; its fields override those of guestPass because they follow
    // the spread.
    Demo: () => (
      <View style={[styles.card, styles.padded]}>
        <PassHours guestPass={{ ...guestPass, hoursLeft: 5 }} />
        <PassHours guestPass={{ ...guestPass, hoursLeft: 8, isActive: false, state: 'PAYMENT_FAILED' }} />
        <PassHours guestPass={{ ...guestPass, hoursLeft: 0 }} />
      </View>
    ),
  },
  {
    name: 'MembershipStatusCard',
    from: '@/domain/passes/guest-pass/MembershipStatusCard',
    use: "The badge of a pass's state. membershipStatusMap also has its button.",
    // The row of badges is made from the values of GuestPassState, so a new state shows up without
    // an edit here. The discontinued badge is written by hand because it is a flag next to the
    // status and not a state of its own.
    Demo: () => (
      <>
        <Specimen caption="in the corner of a card">
          <View style={[styles.card, styles.picture]}>
            <MembershipStatusCard status="PAID" />
          </View>
        </Specimen>
        <Specimen caption="isManage" row>
          {Object.values(GuestPassState).map((status) => (
            <MembershipStatusCard key={status} status={status} isManage />
          ))}
          <MembershipStatusCard status="PAID" membershipDiscontinued isManage />
        </Specimen>
      </>
    ),
  },
  {
    name: 'ListingOwnedPassCard',
    from: '@/domain/passes/pills/ListingOwnedPassCard',
    use: 'What a guest gets with a pass, and at the checkout for how long.',
    Demo: () => (
      <ListingOwnedPassCard
        pass={pass}
        listing={listing}
        isCheckout
        month={{ end: '2031-08-02', hasThirtyDays: true }}
      />
    ),
  },
  {
    name: 'usePassPills',
    from: '@/domain/passes/pills/usePassPills',
    use: "A pass's terms line by line, as icon rows for guests (ListingPassPill) or chips for hosts (PassDetailPill).",
    Demo: () => (
      <>
        <Specimen caption="mode guest, hasIconContainer">
          <GuestPills />
        </Specimen>
        <Specimen caption="mode host, at the step Guests" row>
          <SetUpPills currentStep={PassSetupStep.Guests} />
        </Specimen>
        <Specimen caption="isEdit" row>
          <SetUpPills currentStep={PassSetupStep.Hours} isEdit />
        </Specimen>
      </>
    ),
  },
  {
    name: 'PassAmenity',
    from: '@/domain/passes/amenities/PassAmenity',
    use: 'An amenity that comes with a pass, or that its host may put into it.',
    // WithValue holds the selection and gives it to the child function with a setter, so the first
    // card starts selected and a press flips it. The second card is view only and gets no handler.
    Demo: () => (
      <>
        <WithValue initial={true}>
          {(isSelected, setSelected) => (
            <PassAmenity amenity={GRILL} isSelected={isSelected} onPress={() => setSelected(!isSelected)} />
          )}
        </WithValue>
        <PassAmenity amenity={GRILL} isViewOnly hidePrice />
      </>
    ),
  },
  {
    name: 'PassAmenitiesSheet',
    from: '@/domain/passes/amenities/PassAmenitiesSheet',
    use: "The body of a sheet with a pass's amenities, which it loads.",
    // WithSheet hands a ref to the child function, and the sheet has to take it, as it is the only
    // link between the two here. Listing 2 is also the one that the demo pass names.
    Demo: () => (
      <WithSheet label="Amenities included">
        {(sheet) => (
          <CustomSheet isModal canClose sheetRef={sheet} snapPoints={['75%']}>
            <PassAmenitiesSheet listingId={2} includeFree hidePrice />
          </CustomSheet>
        )}
      </WithSheet>
    ),
  },
  {
    name: 'ReviewPassModalContent',
    from: '@/screens/App/passes/guest-passes/review/ReviewPassModalContent',
    use: 'What the host changed in a pass, before the guest lets it renew.',
    Demo: () => <ReviewPassModalContent oldPass={pass} newPass={renewed} onAutoRenewEnabled={ignore} />,
  },
  {
    name: 'GetHelp',
    from: '@/domain/passes/GetHelp',
    use: "Leads from the header of a passes' screen to the help centre.",
    Demo: () => (
      <Specimen row>
        <GetHelp isHost={false} />
      </Specimen>
    ),
  },
];

function ignore() {}

/**
 * Returns the list without a wrapper, so the surrounding Specimen lays out the rows. The text is
 * the key, which requires that no two guest pills read the same.
 */
function GuestPills() {
  const pills = usePassPills({
    currentStep: PassSetupStep.None,
    isEdit: true,
    skipEmpty: true,
    mode: 'guest',
    pass,
  });
  return pills.map((pill) => (
    <ListingPassPill
      key={pill.text}
      pill={pill}
      alwaysShowViewAll
      hasIconContainer
      iconColor={colors['accent-500']}
      onPresentAmenitiesSheet={ignore}
    />
  ));
}

/**
 * Asks for empty terms too, unlike the guest rows, which skip them. The key joins text and status,
 * so two pills may share a text as long as their statuses differ.
 */
function SetUpPills({ currentStep, isEdit = false }: { currentStep: PassSetupStep; isEdit?: boolean }) {
  const pills = usePassPills({ currentStep, isEdit, skipEmpty: false, mode: 'host', pass });
  return pills.map(({ text, status }) => <PassDetailPill key={text + status} text={text} status={status} />);
}

/**
 * padded and picture follow card in a style array, where later entries win, so the accent
 * background of picture replaces the white.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  padded: { gap: presets[2], paddingVertical: presets[3] },
  picture: { height: 80, backgroundColor: colors['accent-100'] },
});
