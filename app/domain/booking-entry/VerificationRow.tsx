/*
 * Draws one step of verification as a row with an icon, its words and a sign at the end. Two
 * things shape it independently: `isVerified` sets the colours and the sign, and `action` decides
 * whether the row can be pressed.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, moderateScale } from '@/components';

/**
 * A minimum, so that a subtitle or larger text can make the row taller.
 */
const MIN_HEIGHT = 80;

type Verification = {
  icon: IconName;
  iconColor?: string;
  /** Before scaling; the icon's own size by default. */
  iconSize?: number;
  title: string;
  subtitle?: string;
  isVerified?: boolean;
  /**
   * Without it the row is a plain view that does not react to touch.
   */
  action?(): void;
};

/** A step of getting verified: one to take, or one that is done. */
export function VerificationRow({ verification }: { verification: Verification }) {
  const {
    icon,
    iconColor = colors['accent-500'],
    iconSize,
    title,
    subtitle,
    isVerified,
    action,
  } = verification;
  // Undefined spreads to no props at all, which leaves the icon its own size. A size of 0 counts
  // as none given.
  const size = iconSize ? { width: moderateScale(iconSize), height: moderateScale(iconSize) } : undefined;
  // The check goes before the arrow: a verified row with an action shows the check. With neither,
  // this is undefined and nothing is drawn at the end.
  const trailingIcon = isVerified ? 'CheckFilled' : action && 'ChevronRight';

  const content = (
    <>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} color={iconColor} {...size} />
      </View>
      <View style={styles.words}>
        <Text weight="semibold">{title}</Text>
        {subtitle && (
          <Text preset="subheadline-small" color="secondary">
            {subtitle}
          </Text>
        )}
      </View>
      {trailingIcon && (
        <LagunexSvg
          icon={trailingIcon}
          color={colors['accent-500']}
          aria-label={isVerified ? 'Verified' : undefined}
        />
      )}
    </>
  );

  // Chosen by `isVerified` alone, so a verified row that has an action looks done and can still be
  // pressed.
  const style = [styles.row, isVerified ? styles.done : styles.open];
  if (!action) return <View style={style}>{content}</View>;
  return (
    <Touchable onPress={action} style={style}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: MIN_HEIGHT,
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  open: { borderColor: colors['border-tertiary'], backgroundColor: colors.white, boxShadow: shadows.card },
  done: { borderColor: colors['accent-100'], backgroundColor: colors['accent-100'] },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
});
