/*
 * Lays a partner programme's seal over its parent. The hook looks up the programme by listing
 * type, and nothing is drawn unless one with a `listingHeroIcon` is found. The seal takes no
 * touches, so what lies beneath can still be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale } from '@/components';
import { PartnershipIcon } from './PartnershipIcon';
import { useActivePartnerships } from './useActivePartnerships';

const SIZE = moderateScale(50);

type Props = {
  listingTypeId?: number;
  /** Clears what else lies along the photo's upper edge. */
  extraTop?: boolean;
};

/** A programme's seal, in the top left corner of its parent. */
export function PartnershipBadge({ listingTypeId, extraTop }: Props) {
  const { partnershipForListingTypeId: partnership } = useActivePartnerships(false, listingTypeId);
  if (!partnership?.listingHeroIcon) return null;

  // `size` applies to a vector drawing and `incomingImageWidth` to a photo, so both are passed to
  // cover either kind.
  return (
    <View testID="partnership-badge" style={[styles.badge, extraTop && styles.lower]}>
      <PartnershipIcon
        iconUrl={partnership.listingHeroIcon}
        size={SIZE}
        incomingImageWidth={SIZE}
        incomingAspectRatio={1}
      />
    </View>
  );
}

/**
 * `lower` comes after `badge` in the style list, so its doubled `top` wins.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: horizontalSpacing.medium,
    left: horizontalSpacing.small,
    zIndex: 1,
    pointerEvents: 'none',
  },
  lower: { top: horizontalSpacing.medium * 2 },
});
