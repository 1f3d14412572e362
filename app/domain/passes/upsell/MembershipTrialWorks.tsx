/*
 * Draws a step of a trial's timeline, with a disc and a line on the left and the texts on the
 * right. The texts set the height of the row and the line fills what the disc leaves of it, so
 * longer texts make a longer line.
 */
import { colors, LinearGradient, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, LoadingText, moderateScale } from '@/components';
import type { TrialStep } from './upsellTexts';

const ICON = moderateScale(34);
const LINE = colors['accent-100'];
/**
 * Adding 00 as the alpha makes the same colour fully transparent, for the last step's line to fade
 * out. LINE must be a six-digit hex colour for this.
 */
const FADING = [LINE, `${LINE}00`] as const;

type Props = TrialStep & { small?: boolean; loading?: boolean };

/** One stop on the way from a trial to a pass. Stacked without gaps, their lines meet. */
export function MembershipTrialWorks({ icon, title, subTitle, description, isLast, small, loading }: Props) {
  // Affects the title and subtitle; the description keeps its size.
  const preset = small ? 'subheadline' : 'body';

  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.timeline}>
        <View style={styles.disc}>
          <LagunexSvg icon={icon} width={ICON * 0.6} height={ICON * 0.6} color={colors['accent-500']} />
        </View>
        <LinearGradient colors={isLast ? FADING : [LINE, LINE]} style={styles.line} />
      </View>
      <View style={styles.words}>
        <Text preset={preset} weight="bold" color="blue">
          {title}
        </Text>
        <Text preset={preset} weight="bold">
          {subTitle}
        </Text>
        <LoadingText preset="subheadline-small" color="secondary" loading={loading}>
          {description}
        </LoadingText>
      </View>
    </View>
  );
}

/**
 * The space between steps is padding inside words, since a margin on the row would interrupt the
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  timeline: { alignItems: 'center' },
  disc: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON / 2,
    backgroundColor: LINE,
  },
  line: { flex: 1, width: 4 },
  words: { flex: 1, gap: 2, paddingTop: 4, paddingBottom: presets[4] },
});
