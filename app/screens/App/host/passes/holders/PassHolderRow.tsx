import { millisecondsInDay } from 'date-fns/constants';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, UserAvatar, useAppNavigation } from '@/components';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getHolderAttributes } from './getHolderAttributes';
import { HolderStatePill } from './HolderStatePill';

type Props = PassSetupParams & {
  passHolder: PassHolder;
  totalPassHolderCount?: number;
  /** On the holder's own page: with how long the pass lasts. */
  viewOnly?: boolean;
};

/** In whole days, of which the last one counts to its end. */
function describeTimeLeft({ end }: Pick<GuestPass, 'end'>) {
  const left = Date.parse(end) - Date.now();
  const days = Math.max(1, Math.round(left / millisecondsInDay));
  return left > 0 ? `${pluralize('day', days, true)} left` : undefined;
}

export function PassHolderRow({ passHolder, viewOnly = false, ...params }: Props) {
  const navigation = useAppNavigation();
  const { fontScale } = useWindowDimensions();
  const { userId, firstName, lastName, imgUrl, memberSince, guestPass } = passHolder;
  const timeLeft = viewOnly && describeTimeLeft(guestPass);
  const period = [guestPass.start, guestPass.end]
    .map((day) => writeDay(readDeviceClock(day), 'July 4'))
    .join(' – ');

  const person = (
    <>
      <UserAvatar user={{ id: userId, firstname: firstName, img_url: imgUrl }} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text
            weight="bold"
            style={[styles.name, { minWidth: LONG_NAME * fontScale }]}
          >{`${firstName} ${lastName}`}</Text>
          <HolderStatePill guestPass={guestPass} />
        </View>
        <Text preset="subheadline" color="secondary">
          {viewOnly ? `Member since ${writeDay(readDeviceClock(memberSince), 'Jul 4, 2024')}` : period}
        </Text>
      </View>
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
        <View style={[styles.words, { minWidth: LONG_DATE * fontScale }]}>
          <Text preset="subheadline" color="secondary">
            Active period
          </Text>
          <Text weight="bold">{period}</Text>
        </View>
        {!!timeLeft && (
          <Text preset="subheadline" weight="bold" color="blue">
            {timeLeft}
          </Text>
        )}
      </View>
    </View>
  );
}

/** In points, at the usual size of type. In a larger one, what stands beside them takes a line of its own. */
const LONG_NAME = 80;
const LONG_DATE = 100;

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  listed: {
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2], rowGap: 2 },
  name: { flex: 1 },
  holder: { gap: presets[3] },
  period: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: presets[3],
    rowGap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
});
