/*
 * Shows a guest which terms of a pass differ between the one held and the one a renewal buys, and
 * asks whether to turn auto-renewal on. `usePassUpdates` turns the two passes into sentences, and
 * `LINES` decides their order and icons. The switch only reports the wish through
 * `onAutoRenewEnabled`; nothing is saved here. The amenities line has no details of its own and
 * opens a sheet with those of the new pass.
 */
import { colors, presets, radius, Text, ThumbToggle, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, type SheetHandle } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { IncludedAmenitiesSheet } from '@/domain/passes/amenities/IncludedAmenitiesSheet';
import { PassTypeCard } from '@/domain/passes/kinds/PassTypeCard';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { type ComparedPass, type PassUpdates, usePassUpdates } from './usePassUpdates';

type Props = {
  /** What the guest holds. */
  oldPass: ComparedPass;
  /** What a renewal buys. */
  newPass: ComparedPass & Pick<HostPassV2, 'type' | 'listingId'>;
  /** The switch stays off until the caller, who carries it out, shows something else. */
  onAutoRenewEnabled(isEnabled: true): void;
};

/**
 * The order here is the order on screen. The type rejects a key that `PassUpdates` lacks, but not
 * a missing one: a new kind of change needs its own entry, or it is never shown.
 */
const LINES: [keyof PassUpdates, IconName][] = [
  ['price', 'DollarCircleTemplate'],
  ['monthlyHours', 'PassTicketStar'],
  ['addedDays', 'CalendarWithDots'],
  ['removedDays', 'CalendarWithDots'],
  ['hours', 'ClockThin'],
  ['length', 'Timer'],
  ['guestCount', 'ProfileUser'],
  ['amenities', 'Gift'],
];

/** What the host changed in a pass, before the guest lets it renew. */
export function ReviewPassModalContent({ oldPass, newPass, onAutoRenewEnabled }: Props) {
  // Shared by the "View all" link, which presents the sheet, and the `IncludedAmenitiesSheet` at
  // the end of the content.
  const amenitiesSheet = useRef<SheetHandle>(null);
  const updates = usePassUpdates(oldPass, newPass);

  // Terms without a sentence are filtered out, so a pass with only a new price gets one line. The
  // switch is held at `false`, so a press calls back with `true` and the switch itself doesn't
  // move.
  return (
    <View style={styles.content}>
      <PassTypeCard type={newPass.type} isLarge />
      <CentredText role="heading" preset="title-3" weight="bold">
        Your host changed the terms of the Pass
      </CentredText>
      <CentredText preset="subheadline" color="secondary">
        We’ve disabled auto-renewal to protect you from surprise changes. Please review the new Pass terms and
        enable auto-renew if you’d like
      </CentredText>
      <View style={styles.lines}>
        {LINES.filter(([change]) => updates[change]).map(([change, icon]) => (
          <View key={change} style={styles.line}>
            <LagunexSvg icon={icon} width={20} height={20} color={colors['icon-secondary']} />
            <Text preset="subheadline" color="secondary" style={styles.text}>
              {updates[change]}
            </Text>
            {change === 'amenities' && (
              <Touchable
                aria-label="View all amenities"
                drawnHeight={20}
                onPress={() => amenitiesSheet.current?.present()}
              >
                <Text preset="subheadline" weight="bold" color="blue">
                  View all
                </Text>
              </Touchable>
            )}
          </View>
        ))}
      </View>
      <View style={styles.question}>
        <Text preset="subheadline" color="secondary">
          Do you want to enable auto-renew?
        </Text>
        <View style={styles.line}>
          <Text weight="semibold" style={styles.text}>
            Pass Renewal
          </Text>
          <ThumbToggle
            accessibilityLabel="Pass Renewal"
            value={false}
            onValueChange={() => onAutoRenewEnabled(true)}
          />
        </View>
      </View>
      <IncludedAmenitiesSheet sheetRef={amenitiesSheet} pass={newPass} />
    </View>
  );
}

/**
 * `line` serves both the changes and the switch row: `text` takes the free width there and pushes
 * the link or the switch to the far edge.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: presets[3] },
  lines: { alignSelf: 'stretch', gap: presets[2] + presets[1] },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  text: { flex: 1 },
  question: {
    alignSelf: 'stretch',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
});
