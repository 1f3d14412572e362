/*
 * Draws a centred invitation to join a waitlist: picture, title, text and button.
 * useSubscriptionInfo supplies the space type, use case and partnerships, and can hide the whole
 * of it; colour, words and picture are looked up from those. The props pass straight through to
 * NotifyButton, so the state of joining belongs to the caller.
 */
import { Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { getWaitlistColor } from './getWaitlistColor';
import { NotifyButton, type WaitlistOffer } from './NotifyButton';
import { useSubscriptionInfo } from './useSubscriptionInfo';
import {
  Backdrop,
  categoryDrawings,
  findFilterIcon,
  findPartnerIcon,
  SpacesDrawing,
} from './waitlistPictures';
import { getDisplayName, getEmptyWords } from './waitlistWords';

export function EmptySpaceTypeSubscription(offer: WaitlistOffer) {
  const { spaceType, waitlistedUseCase, partnerships, hide } = useSubscriptionInfo();
  // Must stay below the hook, which has to run on every render whether or not anything is drawn.
  if (hide) return null;

  const color = getWaitlistColor(spaceType);
  const { title, text } = getEmptyWords(spaceType, waitlistedUseCase);
  // The picture is picked in order: partner icon, the category's own drawing, a filter icon on a
  // backdrop, then the general drawing of spaces.
  const partnerIcon = findPartnerIcon(spaceType, partnerships);
  const NamedDrawing = categoryDrawings.get(getDisplayName(spaceType));
  // Not looked up when there is a drawing, because the icon would be laid on top of it.
  const FilterIcon = NamedDrawing ? undefined : findFilterIcon(spaceType);
  const Scene = NamedDrawing ?? (FilterIcon ? Backdrop : SpacesDrawing);

  return (
    <View style={styles.page}>
      <View aria-hidden style={[styles.picture, NamedDrawing && styles.gap]}>
        {partnerIcon ? (
          <PartnershipIcon iconUrl={partnerIcon} size={moderateScale(100)} isCategoryIcon />
        ) : (
          <>
            <Scene color={color} style={StyleSheet.absoluteFill} />
            {FilterIcon && <FilterIcon color={color} width={60} height={60} />}
          </>
        )}
      </View>
      <Text role="heading" preset="title-4" weight="bold" style={styles.centred}>
        {title}
      </Text>
      <Spacer height={2} />
      <Text color="secondary" style={styles.centred}>
        {text}
      </Text>
      <Spacer height={4} />
      <NotifyButton {...offer} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    paddingHorizontal: horizontalSpacing.large,
    paddingVertical: verticalSpacing.medium,
  },
  picture: { width: 200, height: 150, alignItems: 'center', justifyContent: 'center' },
  gap: { marginBottom: verticalSpacing.large },
  centred: { textAlign: 'center' },
});
