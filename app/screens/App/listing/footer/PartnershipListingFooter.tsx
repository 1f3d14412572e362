/*
 * Fetches the partner programme of a listing type and shows the footer from which a guest joins
 * it. The listing props decide whether the query runs at all, and its answer decides between a
 * placeholder, a row with a retry, and the footer itself. In the footer, the programme's
 * availability settles the words and whether a press reaches onJoin. The price arrives as finished
 * text and is only placed here.
 */
import { Button, colors, presets, radius, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingText, moderateScale, SkeletonLoader } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { isActivePartnership, type Partnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { getPartnershipByListingTypeId } from '@/domain/partnerships/partnershipDocuments';

/**
 * The loader and the icon that replaces it are both given this size, so that the row need not
 * shift between them.
 */
const LOGO_SIZE = moderateScale(60);
/**
 * The placeholder has this height and the button at least this one, so a caption of two lines can
 * still make the button grow.
 */
const BUTTON_HEIGHT = 52;

type Props = {
  isPartnershipListing?: boolean;
  listingTypeId?: number;
  onJoin(): void;
  /** As it is shown. */
  priceToShow?: string;
};

/**
 * An empty submitCaption falls back as well, hence || and not ??. With "Request a spot", "$95" and
 * isPriced the result is "Request a spot • $95*", whose asterisk points to the note under the row.
 * Without a price, or with isPriced false, the caption stands alone.
 */
function captionOf({ hasExplicitAvailability, submitCaption, isPriced }: Partnership, price?: string) {
  const caption = hasExplicitAvailability ? submitCaption || 'Join waitlist' : 'Sold out';
  return price && isPriced ? `${caption} • ${price}*` : caption;
}

/** A partner's programme is joined, not booked. */
export const PartnershipListingFooter = memo(function PartnershipListingFooter({
  isPartnershipListing = false,
  listingTypeId,
  onJoin,
  priceToShow,
}: Props) {
  // Hooks must run on every render, so the query stands above the early returns and is held back
  // by skip instead. The 0 merely fills the variable while there is no id, since an id of 0 is
  // skipped too.
  const { data, loading, reload } = useQuery(getPartnershipByListingTypeId, {
    variables: { listingTypeId: listingTypeId ?? 0 },
    fetchPolicy: 'network-only',
    skip: !isPartnershipListing || !listingTypeId,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const partnership = data?.getPartnershipByListingTypeId;
  if (!isPartnershipListing || !listingTypeId) return null;
  // The loading check sits inside this branch on purpose: a programme that is already there stays
  // up while it is asked for again, with loaders in place of its sponsor. Below this branch the
  // programme is known to be there.
  if (!isActivePartnership(partnership)) {
    if (loading) return <SkeletonLoader height={BUTTON_HEIGHT} style={styles.awaited} />;
    return (
      <View style={styles.row}>
        <Text color="secondary" style={styles.failure}>
          We couldn't load how to book this space.
        </Text>
        <Button variant="secondary" buttonStyle="capsule" onPress={reload}>
          Try again
        </Button>
      </View>
    );
  }

  const isOpen = partnership.hasExplicitAvailability;
  // The partner's own colour goes first, with spots left or not. Without one, or with an empty
  // one, the accent colour stands for open and the neutral one for full.
  const background = partnership.colorTheme || (isOpen ? colors['accent-500'] : colors['neutralLight-500']);
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <View style={styles.sponsor}>
          <LoadingText preset="subheadline" weight="bold" color="secondary" loading={loading}>
            Powered by
          </LoadingText>
          {loading ? (
            <LoadingText loading loaderWidth={LOGO_SIZE}>
              ...
            </LoadingText>
          ) : (
            <PartnershipIcon iconUrl={partnership.sponsoredBy} size={LOGO_SIZE} />
          )}
        </View>
        <Touchable
          disabled={!isOpen}
          onPress={onJoin}
          style={[styles.button, { backgroundColor: background }]}
        >
          <Text preset="subheadline-small" weight="bold" color="white" style={styles.caption}>
            {captionOf(partnership, priceToShow)}
          </Text>
        </Touchable>
      </View>
      {!!priceToShow && (
        <Text preset="caption" color="secondary">
          * Any reservation not approved will not be charged
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  footer: { gap: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  awaited: { borderRadius: radius.full },
  failure: { flex: 1 },
  sponsor: { flexShrink: 0 },
  button: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: BUTTON_HEIGHT,
    paddingVertical: presets[2],
    paddingHorizontal: presets[3] + presets[1],
    borderRadius: radius.full,
  },
  caption: { textAlign: 'center' },
});
