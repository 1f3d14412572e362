/*
 * Draws one stage as a row: a box with an icon, beside a title and a description. The variant
 * looks up the icon and the copy, and the flags then pick the form. A full row also names the step
 * inside the box. A compact row drops that name and, unless it is selected, the description too,
 * and its box becomes a faint circle.
 */
import { StyleSheet, View } from 'react-native';
import { listYourPool } from '../copy/onboarding/listYourPool';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { Disc } from '../layout/Disc';
import { presets } from '../presets';
import { Typography, type TypographyProps } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

export const CheckpointVariant = { STEP1: 'STEP1', STEP2: 'STEP2', STEP3: 'STEP3' } as const;

/**
 * Each key equals its value, so `keyof` also gives the type of the values.
 */
export type CheckpointVariant = keyof typeof CheckpointVariant;

const CHECKPOINTS: Record<CheckpointVariant, { icon: IconName; copy: Record<CopyKey, string> }> = {
  STEP1: { icon: 'pool', copy: listYourPool.step1 },
  STEP2: { icon: 'photo', copy: listYourPool.step2 },
  STEP3: { icon: 'currency-circle-dollar', copy: listYourPool.step3 },
};

type CopyKey = 'step' | 'title' | 'description';

type CheckpointProps = {
  variant: CheckpointVariant;
  /**
   * Has an effect only in the full form.
   */
  showIconBackground?: boolean;
  selected?: boolean;
  compact?: boolean;
  /**
   * A check mark takes the icon's place, even over an `icon` given by the caller.
   */
  completed?: boolean;
  /** In place of the variant's own. */
  icon?: IconName;
  /**
   * An empty string counts as given, so it blanks the variant's own text.
   */
  description?: string;
  testID?: string;
};

/** One of the three stretches of listing a space. Its words are white: it stands on a deep colour. */
export function Checkpoint({
  variant,
  showIconBackground = true,
  selected = false,
  compact = false,
  completed = false,
  icon,
  description,
  testID,
}: CheckpointProps) {
  const { icon: ownIcon, copy } = CHECKPOINTS[variant];
  // A compact row that is selected keeps its description and the box's 24-point corners, and its
  // box has no fill of its own.
  const isFaint = compact && !selected;

  return (
    <View testID={testID} style={[styles.row, selected && styles.selected]}>
      <View
        style={[
          styles.box,
          compact && styles.compactBox,
          !compact && showIconBackground && styles.filled,
          isFaint && styles.faint,
        ]}
      >
        {completed ? <CompletedCheckIcon /> : <Icon name={icon ?? ownIcon} width={36} color="white" />}
        {!compact && (
          <Line weight="semibold" letterSpacing={0.5} numberOfLines={1} maxFontSizeMultiplier={1.3}>
            {copy.step}
          </Line>
        )}
      </View>
      <View style={styles.content}>
        <Line weight="semibold" letterSpacing={0.5}>
          {copy.title}
        </Line>
        {!isFaint && <Line weight="light">{description ?? copy.description}</Line>}
      </View>
    </View>
  );
}

/**
 * The disc's 24 points and a margin of 6 on both sides make 36, the width of the icon that it
 * replaces.
 */
function CompletedCheckIcon() {
  return (
    <Disc side={24} style={styles.check}>
      <Icon name="check" width={16} color="accent-800" accessibilityLabel="Completed" />
    </Disc>
  );
}

function Line(props: TypographyProps) {
  return <Typography size="lg" lineHeight="font/leading/6" color="white" {...props} />;
}

const ROUND_BOX = 64;

/**
 * The faint fill appends a two-digit hex alpha to the token, 77/255 or about 30%, so `accent-500`
 * has to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 27, paddingVertical: presets[3] },
  selected: {
    paddingLeft: 8,
    paddingRight: 20,
    paddingVertical: 30,
    borderRadius: 36,
    backgroundColor: colors['accent-600'],
  },
  box: {
    width: 92,
    paddingVertical: presets[3],
    gap: presets[2],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
  },
  filled: { backgroundColor: colors['background-accent'] },
  compactBox: { width: ROUND_BOX, height: ROUND_BOX, paddingVertical: 0 },
  faint: { borderRadius: radius.full, backgroundColor: `${colors['accent-500']}4D` },
  content: { flex: 1, gap: presets[2] },
  // As high as the picture that it replaces, so that the box keeps its height.
  check: { margin: 6, backgroundColor: colors.white },
});
