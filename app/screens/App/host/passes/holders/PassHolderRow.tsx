import { millisecondsInDay } from 'date-fns/constants';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, UserAvatar, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { formatDate } from '@/domain/passes/upsell/formatDate';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getHolderAttributes } from './getHolderAttributes';
import { HolderStatePill } from './HolderStatePill';

type Props = PassSetupParams & {
  passHolder: PassHolder;
  totalPassHolderCount?: number;
  /** On the holder's own page: with how long the pass lasts. */
  viewOnly?: boolean;
};

const countDaysLeft = ({ end }: Pick<GuestPass, 'end'>) =>
  Math.max(1, Math.round((Date.parse(end) - Date.now()) / millisecondsInDay));

export function PassHolderRow({ passHolder, viewOnly = false, ...params }: Props) {
  const navigation = useAppNavigation();
  const { userId, firstName, lastName, imgUrl, memberSince, guestPass } = passHolder;
  const period = [guestPass.start, guestPass.end].map((day) => formatDate(day, 'MMMM d')).join(' – ');

  const person = (
    <>
      <UserAvatar user={{ id: userId, firstname: firstName, img_url: imgUrl }} />
      <View style={styles.words}>
        <Text weight="bold">{`${firstName} ${lastName}`}</Text>
        <Text preset="subheadline" color="secondary">
          {viewOnly ? `Member since ${formatDate(memberSince, 'MMM d, yyyy')}` : period}
        </Text>
      </View>
      <HolderStatePill guestPass={guestPass} />
    </>
  );

  if (!viewOnly) {
    return (
      <Touchable
        onPress={() => {
          SegmentService.client?.hostPressedPassholder(getHolderAttributes(guestPass));
          navigation.navigate('PassHolderSummary', { ...params, passHolder });
        }}
        style={[styles.person, styles.listed]}
      >
        {person}
      </Touchable>
    );
  }

  return (
    <View style={styles.holder}>
      <View style={styles.person}>{person}</View>
      <View style={styles.period}>
        <View style={styles.words}>
          <Text preset="subheadline" color="secondary">
            Active period
          </Text>
          <Text weight="bold">{period}</Text>
        </View>
        <Text preset="subheadline" weight="bold" color="blue">
          {`${pluralize('day', countDaysLeft(guestPass), true)} left`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  listed: {
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
  holder: { gap: presets[3] },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
});
