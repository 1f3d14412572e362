/*
 * Draws a card in the waitlist colour with an icon, a title, a text and the button for joining.
 * useSubscriptionInfo decides whether it shows and for which space type; helpers turn that into
 * the picture and the text, while the title comes from the caller.
 */
import { colors, presets, Spacer, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { getWaitlistColor } from './getWaitlistColor';
import { NotifyButton, type WaitlistOffer } from './NotifyButton';
import { useSubscriptionInfo } from './useSubscriptionInfo';
import { categoryIcons, findFilterIcon, findPartnerIcon } from './waitlistPictures';
import { getFooterText, getShortName } from './waitlistWords';

const PARTNER_ICON_SIZE = moderateScale(100);

/**
 * title is split off so that the rest is just the waitlist offer. It is spread onto the button
 * without a color, which gives the white outline that stands out on this filled card.
 */
export function ListFooterSpaceTypeSubscription({ title, ...offer }: WaitlistOffer & { title: string }) {
  const { spaceType, waitlistedUseCase, partnerships, hide } = useSubscriptionInfo();
  if (hide) return null;

  const partnerIcon = findPartnerIcon(spaceType, partnerships);
  // The keys looked up end in "Icon", so a short name of "Pool" asks for "PoolIcon". A miss goes
  // on to the filter icon, and if that is missing too the card has no picture.
  const Icon = categoryIcons.get(`${getShortName(spaceType)}Icon`) ?? findFilterIcon(spaceType);

  return (
    <View style={[styles.card, { backgroundColor: getWaitlistColor(spaceType) }]}>
      {partnerIcon ? (
        <View style={styles.partnerIcon}>
          <PartnershipIcon iconUrl={partnerIcon} size={PARTNER_ICON_SIZE} isCategoryIcon />
        </View>
      ) : (
        Icon && <Icon aria-hidden color={colors.white} width={30} height={30} />
      )}
      <Text role="heading" weight="semibold" color="white" style={styles.centred}>
        {title}
      </Text>
      <Text preset="subheadline" color="white" style={styles.centred}>
        {getFooterText(spaceType, waitlistedUseCase)}
      </Text>
      <Spacer />
      <NotifyButton {...offer} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: presets[2],
    marginHorizontal: horizontalSpacing.midLarge,
    marginBottom: verticalSpacing.large,
    padding: horizontalSpacing.midLarge,
    borderRadius: moderateScale(20),
  },
  // Holds the row's height while the icon loads.
  partnerIcon: { minHeight: PARTNER_ICON_SIZE },
  centred: { textAlign: 'center' },
});
