/*
 * Shows what a guest should know about a space: privacy, rules, cameras, deposit and
 * accessibility. The detail context gives the listing's id, its privacy and its accessibility; a
 * query by that id gives the rest. Nothing is drawn while the context loads or the query has no
 * answer yet, and a query that failed without data leaves a retry. With data, the component first
 * decides whether there is enough to say, and then draws the items that apply.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, unescapeContent } from '@/components';
import { GuestPressedSecurityDepositLearnMoreEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type {
  ListingAdditionalInfoQuery,
  ListingAdditionalInfoQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Localization } from '@/core/localization/Localization';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { InfoItem } from '@/domain/listings/InfoItem';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';
import { ListingRulesInfo } from '@/domain/listings/rules/ListingRulesInfo';
import { formatListingType } from '@/domain/listings/type-names/formatListingType';
import { DepositExplanation } from '@/domain/price-breakdown/deposit/DepositExplanation';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { describePrivacy } from './describePrivacy';
import { ItemAction } from './ItemAction';

/** The things to know before booking. */
export function ListingAdditionalInfo({ listingId }: { listingId: string }) {
  const context = ListingDetailContext.useListingDetailContext();
  // The query takes an Int, so "7" becomes 7. A missing listing gives NaN, which is falsy and so
  // holds back both the query and the reload below.
  const id = Number(context.listing?.id);
  // The cached answer may come first and the server's after it, so `data` can change while the
  // section is on screen.
  const { data, error, reload } = useQuery(listingAdditionalInfo, {
    variables: { id },
    // The link that opened the page may name no listing.
    skip: !id,
    // The host may have changed them since the guest's last visit.
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  // Runs when the guest comes back to the page; without an id there is nothing to load.
  useOnReturn(() => id && reload());
  const listing = data?.poolPublic;
  if (context.loading) return null;
  // An error counts only when there is no listing: with data at hand, the rules stay and the
  // failure is not shown. With neither data nor error, as during the first load or without an id,
  // nothing is drawn.
  if (!listing) {
    return (
      error && (
        <ThingsToKnow>
          <LoadFailure message="The rules of this space did not load." onRetry={reload} />
        </ThingsToKnow>
      )
    );
  }

  // The details may be missing altogether; the empty object then leaves all three undefined, and
  // their items out.
  const { privacy, isAdaFriendly, accessibilityInfo } = context.additionalDetails ?? {};
  const rules = listing.rule_settings ?? [];
  // In minor units, so it is divided by 100 before it is formatted: 250 becomes 2.5, in the
  // currency format of the listing's country. A missing amount counts as 0, which means no
  // deposit.
  const deposit = listing.security_deposit_minor ?? 0;
  // With a threshold of 30 the deposit shows for a space of 30 guests but not for one of 29. A
  // missing threshold counts as 0 and a missing maximum as no limit, so in either case a deposit
  // above 0 is still told of.
  const threshold = listing.security_deposit_min_guests;
  // The host may take fewer guests than when it was set up.
  const mayBeAsked = deposit > 0 && (threshold ?? 0) <= (listing.max_guests ?? Infinity);
  // Type and custom name go together into the wording: 'other' with "Treehouse" gives "in sight of
  // the Treehouse".
  const type = listing.listingType?.name;
  const customName = listing.custom_listing_type;

  // A deposit is told of at the booking too: alone, it does not bring the section.
  const hasMuchToSay =
    rules.some(({ active }) => active) ||
    !!listing.additional_rules ||
    listing.is_security_cameras ||
    isAdaFriendly ||
    !!(privacy?.value && privacy.description);
  // A privacy value without a description does not bring the section either, but it is listed once
  // something else does.
  if (!hasMuchToSay) return null;

  return (
    <ThingsToKnow>
      <View style={styles.items}>
        {!!privacy?.value && (
          <InfoItem
            title="Space privacy"
            subtitle={privacy.value}
            description={describePrivacy(privacy.description, type, customName)}
          />
        )}
        {(rules.length > 0 || !!listing.additional_rules) && <ListingRulesInfo listing={listing} />}
        {listing.is_security_cameras && (
          <InfoItem
            title="Safety & Security"
            subtitle="Security cameras"
            description={`Security camera/recording device in sight of the ${formatListingType(type, customName)}.`}
          />
        )}
        {mayBeAsked && (
          <View style={styles.apart}>
            <ListingSectionDivider />
            <DepositItem
              listingId={listingId}
              amount={Localization(listing.country_code).formatCurrency(deposit / 100)}
              threshold={threshold}
            />
          </View>
        )}
        {isAdaFriendly && (
          <InfoItem
            title="Accessibility"
            subtitle="Host says space is ADA friendly"
            description={unescapeContent(accessibilityInfo)}
          />
        )}
      </View>
    </ThingsToKnow>
  );
}

/**
 * Frames the loaded items and the failure alike, so a failed load keeps the divider and the title.
 */
const ThingsToKnow = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>
    <ListingSectionDivider />
    <ListingSectionTitle>Things to know</ListingSectionTitle>
    {children}
  </View>
);

/**
 * `RuleSetting` is defined outside this document, so its fragment has to be added after the query
 * that spreads it.
 */
const listingAdditionalInfo: TypedDocumentNode<
  ListingAdditionalInfoQuery,
  ListingAdditionalInfoQueryVariables
> = gql`
  query listingAdditionalInfo($id: Int!) {
    poolPublic(id: $id) {
      id
      country_code
      listingType { id name }
      custom_listing_type
      additional_rules
      is_security_cameras
      max_guests
      security_deposit_min_guests
      security_deposit_minor
      rule_settings { ...RuleSetting }
    }
  }
  ${ruleSettingFragment}
`;

type DepositItemProps = {
  listingId: string;
  /** As it is shown. */
  amount: string;
  /** The size of a party that pays it, where the server tells. */
  threshold?: number | null;
};

/**
 * A threshold of 30 reads "bookings with 30 or more guests". A missing one reads "large bookings",
 * so that no "null" ends up in the sentence.
 */
const DepositItem = (deposit: DepositItemProps) => (
  <DepositExplanation enteredFrom={EnteredFrom.PDP} {...deposit}>
    {(explain) => (
      <InfoItem
        title="Security Deposit"
        subtitle={`A ${deposit.amount} deposit is required for ${deposit.threshold ? `bookings with ${deposit.threshold} or more guests` : 'large bookings'}`}
      >
        <ItemAction onPress={explain}>Learn how security deposit work</ItemAction>
      </InfoItem>
    )}
  </DepositExplanation>
);

/**
 * `apart` takes back exactly the gap that `items` puts between its children, so the two values
 * must change together.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  items: { gap: presets[4] },
  // The divider brings its own room.
  apart: { marginTop: -presets[4] },
});
