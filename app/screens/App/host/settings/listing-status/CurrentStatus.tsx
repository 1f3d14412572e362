/*
 * Draws one status of a listing as a card, in two forms: a pressable option to change to, or the
 * current status with its heading and notices. The status key selects the texts and the colors,
 * and both forms share the same inner drawing. The notices below the current card depend on the
 * listing's dates and stealth flag, and each needs its handler from the parent as well. Dates are
 * written as days in the listing's own time zone.
 */
import { colors, presets, Row, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Checkbox } from '@/components/controls/Checkbox';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { TimeText } from '@/components/utils/time/readTime';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { ListingStatusInput } from '@/core/enums/listing';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';
import {
  type ListingStatusKey,
  type ListingStatusTexts,
  settingsConstants,
} from '@/domain/listing-availability/settingsConstants';
import { isListingPaused, isLiveOrPaused, isOnlyLive } from '@/domain/listings/ListingStatus';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { statusKeyOf } from './statusKeyOf';
import type { ListingForStatus } from './useListingStatus';

/**
 * A handler that is left out also hides the notice that its button belongs to.
 */
type NoticeActions = { onCancelSchedule?(): void; onChangeDate?(): void; onExitStealth?(): void };

type Props = NoticeActions & {
  listing: ListingForStatus;
  /** With this, the card offers a status to change to. Without it, the card shows the current one. */
  fixedStatus?: ListingStatusKey;
  /**
   * This decides the form of the card: with it, a pressable option with an empty checkbox; without
   * it, the current status with a ticked one. `fixedStatus` merely selects which status is
   * described.
   */
  action?(): void;
};

export function CurrentStatus({ listing, fixedStatus, action, ...noticeActions }: Props) {
  const status = fixedStatus ?? statusKeyOf(listing);
  const texts: ListingStatusTexts = settingsConstants.listingStatuses[status];
  // Unlisted and rejected listings get red, and other statuses the accent color. An off season is
  // therefore not drawn as a problem.
  const isOff = status === ListingStatusInput.UNLISTED || status === 'rejected';
  const arena = arenaForListingType(listing.listingType?.name);

  // Shared by both forms, so an option and the current status look alike inside. Each placeholder
  // is replaced once per text, and "{date}" becomes empty if the listing has no pause end.
  const drawCard = (title: string, text: string) => (
    <>
      <View style={styles.words}>
        <Text preset="headline" weight="bold">
          {title}
        </Text>
        <Text preset="subheadline" color="secondary">
          {wordForSpace(text, readListingType(listing))
            .replace('{space}', arena)
            .replace('{date}', stringifyDate(listing.pause_end, listing.time_zone))}
        </Text>
      </View>
      <Checkbox
        selected={!action}
        selectedColor={isOff ? colors['red-500'] : colors['accent-500']}
        style={styles.box}
      />
    </>
  );

  // Returning here keeps the notices away from the options, which describe a status that the
  // listing doesn't have yet.
  if (action)
    return (
      <Touchable onPress={action} style={[styles.card, styles.option]}>
        {drawCard(texts.label, texts.text)}
      </Touchable>
    );

  // The current status may have wording of its own, and falls back to the wording of the option if
  // it has none.
  return (
    <View style={styles.current}>
      <Text role="heading" preset="headline" weight="bold">
        Current
      </Text>
      <View style={[styles.card, isOff ? styles.off : styles.listed]}>
        {drawCard(texts.activeLabel ?? texts.label, texts.activeText ?? texts.text)}
      </View>
      <StatusNotices listing={listing} arena={arena} {...noticeActions} />
    </View>
  );
}

type StatusNoticesProps = NoticeActions & { listing: ListingForStatus; arena: string };

/** Notes on the current status, such as a planned off season, with the button that ends it. */
function StatusNotices({
  listing,
  arena,
  onCancelSchedule,
  onChangeDate,
  onExitStealth,
}: StatusNoticesProps) {
  const { pause_start, pause_end, stealth_mode, time_zone } = listing;
  // One date alone describes no period, so both notices about a schedule need the pair.
  const hasDates = !!pause_start && !!pause_end;
  const start = stringifyDate(pause_start, time_zone);
  const end = stringifyDate(pause_end, time_zone);

  // The first two notices read the same dates differently: for a live listing they are a planned
  // off season that can be called off, for a paused one the end is the day it opens again. The
  // stealth notice ignores the dates, so it can stand beside either of them.
  return (
    <>
      {onCancelSchedule && hasDates && isOnlyLive(listing) && (
        <Notice text={`Your listing is scheduled to go off season from ${start} to ${end}`}>
          <Button
            preset="linkInline2"
            text="Cancel scheduled status change"
            textStyle={styles.underlined}
            style={styles.link}
            onPress={onCancelSchedule}
          />
        </Notice>
      )}
      {onChangeDate && hasDates && isListingPaused(listing) && (
        <Notice text={`Your listing is scheduled to go active on ${end}`}>
          <Button preset="linkInline" text="Change date" style={styles.link} onPress={onChangeDate} />
        </Notice>
      )}
      {onExitStealth && stealth_mode && isLiveOrPaused(listing) && (
        <View style={styles.stealth}>
          <Text preset="headline" weight="semibold" color="text-accent">
            You're in stealth mode
          </Text>
          <Text preset="subheadline">
            {`This means that your ${arena} is not visible to the public, only to guests with bookings and people you personally shared your listing with.`}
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
 * The words take the width that the icon leaves, so a long text wraps beside it instead of pushing
 * it aside.
 */
const Notice = ({ text, children }: { text: string; children: ReactNode }) => (
  <Row style={styles.notice}>
    <LagunexSvg icon="OutlinedInfo" width={24} height={24} color={colors['icon-secondary']} />
    <View style={styles.noticeWords}>
      <Text preset="subheadline">{text}</Text>
      {children}
    </View>
  </Row>
);

/** "Sun, Jun 1, 2031", or an empty string. */
function stringifyDate(instant: TimeText, timeZone: Zone) {
  // The zone matters because one instant falls on different days: 2031-07-09T14:00:00Z is already
  // July 10 in Sydney. The date passed to writeDay is a sample of the format and is not shown
  // itself.
  const day = dayOfInstant(instant, timeZone);
  return day ? writeDay(day, 'Thu, Jul 4, 2024') : '';
}

/**
 * The option has a border in its own background color, so it takes up as much room as the outlined
 * current card. The "10" added to the red is a hexadecimal alpha of about 6%, which relies on the
 * color being written with six hex digits.
 */
const styles = StyleSheet.create({
  current: { gap: presets[3] },
  card: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderWidth: 2,
    borderRadius: radius.lg,
  },
  words: { flex: 1, gap: presets[1] },
  box: { alignSelf: 'center' },
  option: { borderColor: colors['background-secondary'], backgroundColor: colors['background-secondary'] },
  listed: { borderColor: colors['border-accent'], backgroundColor: colors['accent-100'] },
  off: { borderColor: colors['red-500'], backgroundColor: `${colors['red-500']}10` },
  notice: { alignItems: 'flex-start', gap: presets[2], paddingHorizontal: presets[2] },
  noticeWords: { flex: 1, gap: presets[2] },
  stealth: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-100'],
  },
  link: { alignSelf: 'flex-start' },
  underlined: { textAlign: 'left', textDecorationLine: 'underline' },
});
