/*
 * Builds the rows a guest reads before booking: programme, party size, check-in, cancellation,
 * restroom, parking and monthly passes. The listing and its details come from the page's context,
 * the rest from hooks and helpers that turn them into words. Nothing is drawn until listing, host
 * and details are all there; after that each optional row decides by its own data whether it
 * appears. All rows end in GuestInfoFrame, which becomes a button only when it is given onPress.
 * The parking row alone keeps a sheet of its own, while host and passes are opened by the parent.
 */
import { Image } from 'expo-image';
import { colors, Icon, presets, Text, type TextProps, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, horizontalSpacing, type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingParkingInfo, type ParkingDetails } from '@/domain/listings/ListingParkingInfo';
import { listingInfoConstants } from '@/domain/listings/listingInfoConstants';
import { restroomPolicy } from '@/domain/listings/listingPolicies';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { getPassCardsSrc } from '@/domain/passes/kinds/passKindRules';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import {
  cheapestPassByMonthlyPrice,
  formatPassMonthlyCost,
  maxListingPassBookingDiscountLabel,
} from '@/domain/passes/prices/listingPassPrices';
import { reportHostView } from '@/screens/App/listing/host/reportHostView';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { NewPill } from '@/screens/App/listing/passes/NewPill';
import { describeGuests } from './describeGuests';
import { describeParking } from './describeParking';

type Props = {
  onOpenHostProfile(): void;
  showMonthlyPoolPassesRow: boolean;
  /**
   * Without it the passes' row is left out, even when showMonthlyPoolPassesRow is true.
   */
  onPressMonthlyPoolPasses?(): void;
};

/** What a guest must know before booking, one row each. */
export function ListingGuestInfo({
  onOpenHostProfile,
  showMonthlyPoolPassesRow,
  onPressMonthlyPoolPasses,
}: Props) {
  const context = ListingDetailContext.useListingDetailContext();
  const { loading, additionalDetails, availablePassesV2 } = context;
  // A listing without an id counts as not arrived, so the hooks below get undefined rather than
  // half a listing.
  const listing = context.listing?.id ? context.listing : undefined;

  // This hook and the next two stand above the early return, since their number and order must be
  // the same on every render. They therefore have to cope with a listing that isn't there yet.
  const paysNoFee = useUserStore((state) => state.userPaysNoFeeAt(listing?.listingType.name));
  // Until the listing arrives the first argument is true and the id is NaN, as Number(undefined)
  // gives that.
  const { partnershipForListingTypeId: partnership } = useActivePartnerships(
    !listing,
    Number(listing?.listingType?.id),
  );
  // The fee status goes in because the policy is worded for this user, not for the listing alone.
  const cancellation = useCancellationPolicyDescription(
    listing?.cancellation_policy,
    listing?.country_code,
    null,
    null,
    paysNoFee,
  );
  // The rows below read the host and the details without further checks, so both must be there
  // from here on.
  if (loading || !listing?.user || !additionalDetails) return null;

  const { user: host, host_interaction_setting: greeting } = listing;
  // Two fallbacks: no setting at all looks up "default", and a setting the table doesn't know
  // gives "may greet you". The result ends the sentence that begins "Your host" and the first
  // name.
  const presence = listingInfoConstants.checkinStatus[greeting ?? 'default'] ?? 'may greet you';
  // May be empty, in which case the restroom's row is left out rather than shown blank.
  const restroom = restroomPolicy(additionalDetails);

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <View style={styles.rows}>
        {partnership && !!(partnership.pdpHighlightMsgTitle || partnership.pdpHighlightMsgBody) && (
          <GuestInfoRow icon="Sparkle" title={partnership.pdpHighlightMsgTitle}>
            {partnership.pdpHighlightMsgBody}
          </GuestInfoRow>
        )}
        {/* A draft's host may not have said yet. */}
        {!!listing.max_guests && (
          <GuestInfoRow
            icon="GuestsOutlined"
            title={`${pluralize('guest', listing.max_guests, true)} allowed`}
          >
            {describeGuests(listing, !!partnership)}
          </GuestInfoRow>
        )}
        <GuestInfoRow
          icon="Door"
          title={greeting === 'WillNotGreet' ? 'Private Check-in' : 'Check-in'}
          onPress={() => {
            // The view is reported before the parent's handler runs, so the event goes out from
            // this page whatever that handler opens.
            reportHostView(listing);
            onOpenHostProfile();
          }}
        >
          Your <RowLink>host {host.firstname}</RowLink> {presence}
        </GuestInfoRow>
        <GuestInfoRow icon="CalendarCheck" title={cancellation.title}>
          {cancellation.pdpDescription}
        </GuestInfoRow>
        {restroom && (
          <GuestInfoRow icon={restroom.icon} title={restroom.title}>
            {restroom.subtitle}
          </GuestInfoRow>
        )}
        <ParkingRow listingId={listing.id} details={additionalDetails} />
        {showMonthlyPoolPassesRow && !!availablePassesV2?.length && onPressMonthlyPoolPasses && (
          <MonthlyPassesRow
            passes={availablePassesV2}
            countryCode={listing.country_code}
            onPress={onPressMonthlyPoolPasses}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Has three outcomes: nothing when there is nothing to say of parking, a plain row when the
 * summary says it all, and a row that opens a sheet when hasMore is set. The ref is created first
 * because a hook may not follow a return.
 */
function ParkingRow({ listingId, details }: { listingId: string; details: ParkingDetails }) {
  const sheet = useRef<SheetHandle>(null);
  const parking = describeParking(details);
  if (!parking) return null;
  const { title, subtitle, hasMore } = parking;
  // No onPress is passed here, so the row isn't announced as a button that would lead nowhere.
  if (!hasMore) {
    return (
      <GuestInfoRow icon="Car" title={title}>
        {subtitle}
      </GuestInfoRow>
    );
  }

  // Shared by the whole row, not just its underlined words. The optional calls let a press pass
  // quietly while there is no analytics client or the sheet isn't mounted.
  function openDetails() {
    SegmentService.client?.guestPressedSeeParkingDetails({ listingId });
    sheet.current?.present();
  }

  // The sheet stands beside the row, not in it, so presses inside the sheet don't reach the row's
  // handler. The no-break space keeps "See details." on one line.
  return (
    <>
      <GuestInfoRow icon="Car" title={title} onPress={openDetails}>
        {subtitle} <RowLink>{'See\u00A0details.'}</RowLink>
      </GuestInfoRow>
      <CustomSheet
        isModal
        canClose
        useScrollView
        enableDynamicResize
        addHorizontalSpacing
        sheetRef={sheet}
        accessibilityLabel="Parking"
      >
        <ListingParkingInfo listing={details} />
      </CustomSheet>
    </>
  );
}

type MonthlyPassesRowProps = { passes: readonly ListingPass[]; countryCode?: string | null; onPress(): void };

/** Leads to the host's monthly passes. */
function MonthlyPassesRow({ passes, countryCode, onPress }: MonthlyPassesRowProps) {
  // The cheapest pass supplies both the picture and the "Starting at" price, so the two belong
  // together. Without one there is no price to begin from, and the row is dropped.
  const cheapest = cheapestPassByMonthlyPrice(passes);
  if (!cheapest) return null;
  // Taken over all the passes, so the discount named may belong to another pass than the price
  // above it. When there is none, its line is left out.
  const saving = maxListingPassBookingDiscountLabel(passes);

  return (
    <GuestInfoFrame
      icon={
        <Image
          aria-hidden
          source={getPassCardsSrc(cheapest.type)}
          contentFit="contain"
          style={styles.cards}
        />
      }
      accessory={<Icon name="caret-right" width={18} color="secondary" style={styles.caret} />}
      onPress={onPress}
    >
      <View style={styles.title}>
        <Text weight="semibold" style={styles.words}>
          Monthly passes offered!
        </Text>
        <NewPill />
      </View>
      <Text preset="subheadline" color="secondary">
        Starting at {formatPassMonthlyCost(cheapest, countryCode)}
      </Text>
      {saving && (
        <Text preset="caption" weight="semibold" color="accent-500">
          {saving}
        </Text>
      )}
    </GuestInfoFrame>
  );
}

type GuestInfoRowProps = {
  icon: IconName;
  /**
   * An empty or missing title leaves just the line beneath, as a programme's highlight may have
   * only a body.
   */
  title?: string | null;
  /** The line under the title. */
  children?: ReactNode;
  onPress?(): void;
};

/**
 * Gives the plain rows one look: a 24-point icon, then title and text. The passes' row goes to the
 * frame directly, since it needs a picture, a pill and a caret.
 */
function GuestInfoRow({ icon, title, children, onPress }: GuestInfoRowProps) {
  return (
    <GuestInfoFrame
      icon={<LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />}
      onPress={onPress}
    >
      {!!title && <Text weight="semibold">{title}</Text>}
      {!!children && (
        <Text preset="subheadline" color="secondary">
          {children}
        </Text>
      )}
    </GuestInfoFrame>
  );
}

/** The words of a row that say what a press on it opens. */
function RowLink(props: TextProps) {
  // The order matters: preset and weight come before the spread, so a caller may change them,
  // while style comes after it and replaces any that is passed. The underline thus can't be lost.
  return <Text preset="subheadline" weight="medium" {...props} style={{ textDecorationLine: 'underline' }} />;
}

/** Above and below a row: half of what parts two of them. */
const ROW_PADDING = 10;

type GuestInfoFrameProps = {
  icon: ReactNode;
  children: ReactNode;
  /** At the right end. */
  accessory?: ReactNode;
  /** A press anywhere on the row: its underlined words alone would be too small for a finger. */
  onPress?(): void;
};

/** An icon and words beside it. */
function GuestInfoFrame({ icon, children, accessory, onPress }: GuestInfoFrameProps) {
  // Built once for both branches, so a row looks the same whether or not it can be pressed.
  const content = (
    <>
      {icon}
      <View style={styles.rowWords}>{children}</View>
      {accessory}
    </>
  );
  // A plain View takes no presses and isn't read out as a button.
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable pressedOpacity={0.85} onPress={onPress} style={styles.row}>
      {content}
    </Touchable>
  );
}

/**
 * In a row, rowWords takes all the width that is left, which pushes the accessory to the right
 * end. The passes' title uses words instead, which only shrinks, so the pill stays next to the
 * text.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  // The outer rows' padding reaches into the dividers' room.
  rows: { marginVertical: -ROW_PADDING },
  cards: { width: 24, height: 24 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2], rowGap: 2 },
  words: { flexShrink: 1 },
  caret: { alignSelf: 'center' },
  row: { flexDirection: 'row', gap: presets[3], paddingVertical: ROW_PADDING },
  rowWords: { flex: 1 },
});
