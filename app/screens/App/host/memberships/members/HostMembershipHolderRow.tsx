/*
 * Draws one pass holder in one of two forms that share the avatar, the name and the column of
 * words. The summary form adds the date they joined and a button to write to them. The listed form
 * can be pressed, hands the whole member to the summary screen, and tells how the pass stands.
 * Dates in both go through the device clock and are written after a sample date.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button, horizontalSpacing, LagunexSvg, UserAvatar, useAppNavigation } from '@/components';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { GuestPassState } from '@/core/enums/passes';
import { describeFailure } from '@/domain/passes/guest-pass/membershipStatusMap';
import { useWriteToHolder } from '@/domain/passes/holders/useWriteToHolder';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';

type Props = {
  member: PassHolder;
  /** At the head of the member's own page, with the way to write to them. */
  isSummary: boolean;
};

/** A guest who holds a bundle of hours. */
export function HostMembershipHolderRow({ member, isSummary }: Props) {
  const navigation = useAppNavigation();
  const writeToHolder = useWriteToHolder();
  const { fontScale } = useWindowDimensions();
  // Grows with the reader's type size: at a font scale of 1.5 the column asks for at least 120, so
  // the button or the hours beside it wrap sooner.
  const words = [styles.words, { minWidth: LONG_NAME * fontScale }];
  const { userId, firstName, lastName, imgUrl, guestPass } = member;
  // When set, it replaces the usual line on the pass's standing and turns that line red.
  const problem = describeFailure(guestPass);
  const { hoursPerMonth } = guestPass.pass;
  const avatar = <UserAvatar user={{ id: userId, firstname: firstName, img_url: imgUrl }} />;
  const name = <Text weight="bold">{`${firstName} ${lastName}`}</Text>;

  // The spaces inside the date become no-break spaces, so a narrow column breaks the line before
  // the date and not in the middle of it.
  if (isSummary) {
    return (
      <View style={[styles.row, styles.tight]}>
        {avatar}
        <View style={words}>
          {name}
          <Text preset="subheadline-small" color="secondary">
            {`Member since ${writeDay(readDeviceClock(guestPass.createdAt), 'Jul 4, 2024').replaceAll(' ', '\u00A0')}`}
          </Text>
        </View>
        <Button preset="smallPrimary" text="Message" onPress={() => writeToHolder(member)} />
      </View>
    );
  }

  return (
    <Touchable
      onPress={() => navigation.navigate('MembershipMemberSummary', { member })}
      style={[styles.row, styles.listed]}
    >
      {avatar}
      <View style={words}>
        {name}
        <Text preset="subheadline" color="secondary" style={!!problem && styles.problem}>
          {problem ?? describeStanding(guestPass)}
        </Text>
      </View>
      {!!hoursPerMonth && (
        <View style={styles.hours}>
          <Text preset="subheadline" weight="bold">{`${hoursPerMonth} hs/mo`}</Text>
          <LagunexSvg icon="PassesColored" />
        </View>
      )}
    </Touchable>
  );
}

/** The width of a name at the usual size of type. In larger type, what stands beside it takes a line of its own. */
const LONG_NAME = 80;

/**
 * A canceled pass can still run for a while. As long as isActive holds it reads like "Canceled,
 * ends Jul 20", and after that just "Canceled". In every other state the line is the period.
 */
function describeStanding(guestPass: GuestPass) {
  if (guestPass.state !== GuestPassState.CANCELED) return formatPeriod(guestPass);
  return guestPass.isActive ? `Canceled, ends ${formatDay(guestPass.end)}` : 'Canceled';
}

/**
 * The second argument is a sample of the wanted form, here month and day without the year.
 */
const formatDay = (time: string) => writeDay(readDeviceClock(time), 'Jul 4');

/** "Mar 7 - Apr 6" */
export const formatPeriod = ({ start, end }: Pick<GuestPass, 'start' | 'end'>) =>
  `${formatDay(start)} - ${formatDay(end)}`;

/**
 * The automatic left margin keeps the hours at the right edge, even on a line of their own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[3] },
  tight: { gap: presets[2] + presets[1] },
  listed: {
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
  problem: { color: colors['red-500'] },
  hours: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: presets[2] },
});
