/*
 * Adds up to two messages about a listing: one on its off-season dates, chosen by status, and one
 * on stealth mode. Each needs both its facts and a callback, so a caller that leaves out a
 * callback also leaves out that message. Nothing is changed here; the links only call back.
 */
import { colors, presets, Row, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ListingStatusInput } from '@/core/enums/listing';
import type { ListingStatusKey } from '@/domain/listing-availability/settingsConstants';
import { stringifyDate } from './stringifyDate';
import type { ListingForStatus } from './useListingStatus';

export type NoticeActions = { onCancelSchedule?(): void; onChangeDate?(): void; onExitStealth?(): void };

type Props = NoticeActions & { listing: ListingForStatus; status: ListingStatusKey; arena: string };

/**
 * The children sit under the text in the same column, which takes the width left beside the icon
 * so that long text wraps.
 */
const Notice = ({ text, children }: { text: string; children: ReactNode }) => (
  <Row style={styles.notice}>
    <LagunexSvg icon="OutlinedInfo" width={24} height={24} color={colors['icon-secondary']} />
    <View style={styles.words}>
      <Text preset="subheadline">{text}</Text>
      {children}
    </View>
  </Row>
);

/** What else there is to know of a listing's status, and how to end it. */
export function StatusNotices({
  listing,
  status,
  arena,
  onCancelSchedule,
  onChangeDate,
  onExitStealth,
}: Props) {
  const { pause_start, pause_end, stealth_mode } = listing;
  // Both ends are required, since the schedule text names both; a null or empty one counts as no
  // dates. The end is formatted before any check, so stringifyDate must accept a missing value.
  const hasDates = !!pause_start && !!pause_end;
  const end = stringifyDate(pause_end);

  // The two dated notices exclude each other, as status has one value. An active listing with both
  // dates and stealth mode on shows the schedule and the stealth block; one with status 'paused'
  // gets no dated notice even if both dates are set.
  return (
    <>
      {onCancelSchedule && hasDates && status === ListingStatusInput.ACTIVE && (
        <Notice
          text={`Your listing is scheduled to go off season from ${stringifyDate(pause_start)} to ${end}`}
        >
          <Button
            preset="linkInline2"
            text="Cancel scheduled status change"
            textStyle={styles.underlined}
            style={styles.link}
            onPress={onCancelSchedule}
          />
        </Notice>
      )}
      {onChangeDate && hasDates && status === 'offseason' && (
        <Notice text={`Your listing is scheduled to go active on ${end}`}>
          <Button preset="linkInline" text="Change date" style={styles.link} onPress={onChangeDate} />
        </Notice>
      )}
      {onExitStealth && stealth_mode && (
        <View style={styles.stealth}>
          <Text preset="headline" weight="semibold" color="text-accent">
            You're in stealth mode
          </Text>
          <Text preset="subheadline">
            {`This means that your ${arena} is not visible to the public, only to verified guests with bookings and people you personally shared your listing with.`}
          </Text>
          <Button
            preset="linkInline2"
            text="Exit stealth mode"
            textStyle={styles.underlined}
            style={styles.link}
            onPress={onExitStealth}
          />
        </View>
      )}
    </>
  );
}

/**
 * The link's alignSelf keeps it as wide as its text; the columns would otherwise stretch it.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'flex-start', gap: presets[2], paddingHorizontal: presets[2] },
  words: { flex: 1, gap: presets[2] },
  stealth: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  link: { alignSelf: 'flex-start' },
  underlined: { textAlign: 'left', textDecorationLine: 'underline' },
});
