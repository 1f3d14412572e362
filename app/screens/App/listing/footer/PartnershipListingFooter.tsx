import { colors, presets, radius, Text, Touchable } from 'korvane';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingText, moderateScale } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { isActivePartnership, type Partnership } from '@/domain/partnerships/Partnership';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { getPartnershipByListingTypeId } from '@/domain/partnerships/partnershipDocuments';

const LOGO_SIZE = moderateScale(60);

type Props = {
  isPartnershipListing?: boolean;
  listingTypeId?: number;
  onJoin(): void;
  /** As it is shown. */
  priceToShow?: string;
};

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
  const { data, loading } = useQuery(getPartnershipByListingTypeId, {
    variables: { listingTypeId: listingTypeId ?? 0 },
    fetchPolicy: 'network-only',
    skip: !isPartnershipListing || !listingTypeId,
    notifyOnNetworkStatusChange: true,
  });
  const partnership = data?.getPartnershipByListingTypeId;
  if (!isPartnershipListing || !isActivePartnership(partnership)) return null;

  const isOpen = partnership.hasExplicitAvailability;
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
  sponsor: { flexShrink: 0 },
  button: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    paddingVertical: presets[2],
    paddingHorizontal: presets[3] + presets[1],
    borderRadius: radius.full,
  },
  caption: { textAlign: 'center' },
});
