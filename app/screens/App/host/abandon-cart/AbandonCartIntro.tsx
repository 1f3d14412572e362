/*
 * Introduces abandoned cart promos to a host and leads on to the form. The listing is settled when
 * the screen opens; it drives the query for the number of abandoned checkouts and is passed to the
 * form, so both screens deal with the same one. The count is an extra: the text reads correctly
 * without it, and only a missing listing replaces the page with an error.
 */
import { Button, evenLines, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, moderateScale, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  GetAbandonCartFansCountQuery,
  GetAbandonCartFansCountQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { usePromotedListingId } from './usePromotedListingId';

/**
 * Takes no params, so the listing always comes from the host's current selection.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    AbandonCartIntro: undefined;
  }
}

/**
 * Shown in this order. The titles serve as React keys and must therefore differ from each other.
 */
const STEPS: { icon: IconName; title: string; caption: string }[] = [
  {
    icon: 'AbandonCartBasket',
    title: "You'll set an auto message & discount",
    caption:
      "This is to incentivize guests who didn't convert. You will also be able to set when your promo will expire.",
  },
  {
    icon: 'AbandonCartMoney',
    title: 'Triggers after guest leaves checkout',
    caption:
      'Your auto message and promo code will send via email 4 hours after a guest exits the final checkout screen.',
  },
  {
    icon: 'AbandonCartMsg',
    title: 'Convert potential guests',
    caption:
      'Guests often abandon their carts at checkout due to high prices. A small nudge could increase conversions.',
  },
];

/** Keeps the count's place while it loads, so that the lines do not break anew. */
const ROOM_FOR_COUNT = '\u2007 ';

/** What it means to write to guests who leave the checkout. */
export function AbandonCartIntro() {
  const { navigate } = useAppNavigation();
  const listingId = usePromotedListingId();
  // A count from the cache is shown at once and then refreshed, so it may change while the page is
  // open. Without a listing the id would be NaN, and skip keeps such a request from being made.
  const { data, loading } = useQuery(getAbandonCartFansCount, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    fetchPolicy: 'cache-and-network',
    context: ownErrors.context,
  });
  // Loading, a failed request and a missing pool all come down to 0, which leaves the number out
  // of the sentence.
  const leftCarts = data?.myPool?.abandoned_carts ?? 0;

  // The event needs a listing id and is left out without one. The id is handed over explicitly, so
  // the form does not pick a listing of its own should the selection have changed since.
  function start() {
    if (listingId) SegmentService.client?.hostPressedAbandonCartDiscountGetStarted({ id: listingId });
    navigate('AbandonCartForm', { listingId });
  }

  // The room for the count and the count itself never appear together, as the first needs data to
  // be absent and the second needs a number from it. With 12 carts the line reads "bookings from
  // 12 potential guests", with none "bookings from potential guests". During a refresh the earlier
  // number stays in place.
  return (
    <ScreenLayout
      leftType="close"
      addHorizontalSpacing
      error={!listingId}
      errorComponent={<NoListingChosen />}
      footer={
        <LinedFooter>
          <Button fullWidth size="xl" buttonStyle="capsule" onPress={start}>
            Get started
          </Button>
        </LinedFooter>
      }
    >
      <View style={styles.page}>
        <View style={styles.heading}>
          <Text role="heading" preset="title-2" style={[styles.words, evenLines]}>
            Boost bookings with abandon cart promos.
          </Text>
          <LagunexSvg icon="AbandonCartCta" width={moderateScale(52)} height={moderateScale(60)} />
        </View>
        <Text color="secondary">
          Sending automated promos can encourage bookings from {loading && !data && ROOM_FOR_COUNT}
          {leftCarts > 0 && (
            <Text weight="bold" color="red">
              {leftCarts}{' '}
            </Text>
          )}
          potential guests who abandoned checkout.
        </Text>
        <Text role="heading" preset="headline" style={styles.question}>
          How it works:
        </Text>
        {STEPS.map(({ icon, title, caption }) => (
          <View key={title} style={styles.step}>
            <LagunexSvg icon={icon} width={moderateScale(35)} height={moderateScale(35)} />
            <View style={styles.words}>
              <Text weight="bold">{title}</Text>
              <Text preset="subheadline" color="secondary">
                {caption}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </ScreenLayout>
  );
}

/**
 * Can stand below the component that uses it, because the component first runs after the whole
 * module has been evaluated.
 */
const getAbandonCartFansCount: TypedDocumentNode<
  GetAbandonCartFansCountQuery,
  GetAbandonCartFansCountQueryVariables
> = gql`
  query getAbandonCartFansCount($id: Int!) {
    myPool(id: $id) {
      __typename
      id
      abandoned_carts
    }
  }
`;

/**
 * The flex in words makes the text take the width that the icon beside it leaves, and wrap there
 * instead of running off the row.
 */
const styles = StyleSheet.create({
  page: { gap: presets[3] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
  question: { marginTop: presets[3] },
  step: { flexDirection: 'row', gap: presets[3] },
});
