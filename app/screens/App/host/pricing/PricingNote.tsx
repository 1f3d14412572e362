/*
 * Shows which pricing scheme applies, with an icon, a title and a sentence that ends in a link to
 * change it. The words come from NOTES by scheme, and fillCopy swaps the mark in the sentence for
 * the link. Both the link and the card around it call onChange; the component has no state and
 * leaves the rest to its caller.
 */
import { colors, Icon, managePricing, presets, radius, Typography } from 'korvane';
import { Pressable, StyleSheet, View } from 'react-native';
import type { PricingScheme } from '@/core/enums/listing';
import { SegmentedText } from '@/domain/hosting/SegmentedText';
import { fillCopy } from './fillCopy';
import { getMethodIcon } from './pricingMethods';

const { tiered, perGuest, daily } = managePricing.changeScheme;

/**
 * Record requires an entry for each scheme, so the lookup by scheme can't come back empty. A
 * description without {{changeCta}} would show no link at all.
 */
const NOTES: Record<PricingScheme, { title: string; description: string; changeCta: string }> = {
  TIERED: tiered,
  PER_GUEST: perGuest,
  DAILY: daily,
  DAILY_TIERED: {
    title: "You're using full day pricing",
    description:
      'Each group size has its own price for a full day. To charge by the hour or set one price for everyone, you can {{changeCta}}',
    changeCta: 'change your pricing method.',
  },
};

/** Says how guests are charged now, and leads to the other ways. */
export function PricingNote({ scheme, onChange }: { scheme: PricingScheme; onChange(): void }) {
  const { title, description, changeCta } = NOTES[scheme];

  // The card is hidden from focus and from screen readers as a control, so that they meet the link
  // rather than two controls for the same action.
  return (
    // The link is lower than a fingertip, so the whole note takes presses for it.
    <Pressable accessible={false} tabIndex={-1} onPress={onChange} style={styles.note}>
      <Icon name={getMethodIcon(scheme)} width={28} color="accent-600" />
      <View style={styles.words}>
        <Typography weight="bold">{title}</Typography>
        <SegmentedText
          segments={fillCopy(description, {
            changeCta: {
              text: changeCta,
              underline: true,
              highlightTextColor: 'text-accent',
              onPress: onChange,
            },
          })}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
    cursor: 'auto',
  },
  words: { flex: 1, gap: presets[1] },
});
