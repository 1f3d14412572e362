/*
 * Draws a heading with an icon and a list of tips for a host who is about to close for a season.
 * `isModal` chooses between two headings with their subtitles, and `listingType` between two lists
 * that are made once, when the module loads. Each tip becomes an `IconRow`. It keeps no state and
 * takes no callbacks.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { IconRow } from './IconRow';

/**
 * The order here is the order on screen, and titles double as React keys, so no two tips may share
 * one. `as const` keeps each `icon` a literal type instead of a plain string. The filter below
 * asks whether the key `isForSummer` is there, not what it holds: a tip with `isForSummer: false`
 * would be left out too. Of these four tips it keeps three.
 */
const TIPS = [
  {
    icon: 'TabExploreNew',
    title: 'Stay open, stand out.',
    description:
      'Staying open longer and opening up earlier = better placement and more reviews when demand spikes.',
  },
  {
    icon: 'PriceTag',
    title: 'Lower your rates',
    description: 'Attract off-season bookings with special pricing.',
  },
  {
    icon: 'CalendarCheckOffSeason',
    title: 'If you have it, flaunt it.',
    description:
      'Searches for hot tubs, indoor pools, saunas, and cozy amenities rise up 600% when weather gets cooler!',
  },
  {
    icon: 'Plant',
    title: 'Plan ahead',
    description:
      "If you need to close up for winter, open your summer calendar early to lock in next season's guests, graduation parties & summer celebrations.",
    isForSummer: true,
  },
] as const;

/** A Nivlo closes in summer. */
const TIPS_FOR_ALL = TIPS.filter((tip) => !('isForSummer' in tip));

/**
 * Without a `listingType` the full list is shown, the summer tip included.
 */
type Props = { isModal?: boolean; listingType?: ListingTypeName };

/** What a host should know before they close for a season. The buttons are the caller's. */
export const OffSeasonTips = ({ isModal = false, listingType }: Props) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <LagunexSvg icon="OffSeason" width={150} height={123} />
      <CentredText role="heading" preset="title-3" weight="bold">
        {isModal ? 'Are you going off season soon?' : 'Ready to go off-season?'}
      </CentredText>
      <CentredText preset="subheadline" color="secondary">
        {isModal
          ? 'Set your off season dates to keep your ranking high and ensure a smooth transition into the off season'
          : 'Here’s a few tips to consider before continuing:'}
      </CentredText>
    </View>
    {(listingType === ListingType.nivlo ? TIPS_FOR_ALL : TIPS).map(({ icon, title, description }) => (
      <IconRow key={title} icon={icon}>
        <Text preset="body" weight="medium">
          {title}
        </Text>
        <Text preset="subheadline" color="secondary">
          {description}
        </Text>
      </IconRow>
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: presets[4], width: '100%', paddingHorizontal: horizontalSpacing.midLarge },
  heading: { alignItems: 'center', gap: presets[2] },
});
