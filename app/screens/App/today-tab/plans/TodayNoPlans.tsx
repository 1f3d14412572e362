/*
 * Tells the guest that a list of bookings is empty and links to the explore tab. The sentence
 * follows the kind of list, and two flags fit the spacing to the place where the notice stands.
 */
import { Spacer, Text, TextGroup } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ReservationsTab } from '@/domain/reservation-card/ReservationStatusPills';

/**
 * The `Record` type demands a sentence for each tab, so a new tab does not compile until it has
 * one here.
 */
const SENTENCES: Record<ReservationsTab, string> = {
  today: "Today's bookings will show up here!",
  upcoming: 'Upcoming bookings will show up here!',
  past: 'You can book your favorite places again here!',
};

type Props = {
  type?: ReservationsTab;
  /** For a block that is inset already. */
  removeSpacing?: boolean;
  /**
   * Counts only together with `removeSpacing`: the space at the bottom is drawn where that is set
   * and this is not.
   */
  removeSpacingBottom?: boolean;
};

/**
 * Without a `type` the notice speaks of today.
 */
export function TodayNoPlans({ type = 'today', removeSpacing = false, removeSpacingBottom = false }: Props) {
  const navigation = useAppNavigation();

  return (
    <View style={!removeSpacing && styles.inset}>
      <View style={styles.title}>
        <LagunexSvg icon="PalmTree" width={moderateScale(24)} height={moderateScale(24)} />
        <Spacer width={1} />
        <Text weight="semibold">No plans yet..</Text>
      </View>
      <Spacer height={2} />
      <TextGroup preset="subheadline" color="secondary">
        {`${SENTENCES[type]} Check out the explore tab and `}
        <Text
          role="link"
          onPress={() => navigation.navigate('GuestView', { screen: 'ExploreTab' })}
          style={styles.link}
        >
          discover nearby Lagunex's
        </Text>
        .
      </TextGroup>
      {removeSpacing && !removeSpacingBottom && <Spacer height={4} />}
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: horizontalSpacing.midLarge },
  title: { flexDirection: 'row', alignItems: 'center' },
  link: { textDecorationLine: 'underline' },
});
