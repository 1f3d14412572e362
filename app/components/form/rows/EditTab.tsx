/*
 * Draws a row with a title, a subtitle and any children in a column, and beside it a pill-shaped
 * button when there is an action. The row keeps no state: a press gives a light haptic tick and
 * then calls the owner, who does the opening. The row, the button and the content under the title
 * each take a style of their own from the caller.
 */
import { colors, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';

/**
 * Serves both as the least height of the pill and as the height told to the touchable around it,
 * so the two stay in step.
 */
const PILL_HEIGHT = moderateScale(36);

type EditTabProps = {
  title: string;
  /** What is chosen now. */
  subtitle?: string;
  /**
   * Stand under the subtitle, within the same 80% width.
   */
  children?: ReactNode;
  /** Without it the row has no button. */
  onPress?: (() => void) | null;
  /**
   * Also begins the button's spoken name: "Change" with the title "Guests" gives "Change, Guests".
   */
  ctaTitle?: string;
  /** Leaves out the line above. */
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  ctaContainerStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** One item of something under review, with the button that opens its editing. */
export function EditTab({
  title,
  subtitle,
  children,
  onPress,
  ctaTitle = 'Change',
  noBorder = false,
  style,
  ctaContainerStyle,
  contentContainerStyle,
}: EditTabProps) {
  return (
    <View style={[styles.row, !noBorder && styles.separated, style]}>
      <View style={styles.column}>
        <Text weight="semibold">{title}</Text>
        <View style={[styles.content, contentContainerStyle]}>
          {!!subtitle && (
            <Text preset="subheadline" color="secondary">
              {subtitle}
            </Text>
          )}
          {children}
        </View>
      </View>
      {onPress && (
        <Touchable
          // Several rows stand together, and their buttons all read alike.
          aria-label={`${ctaTitle}, ${title}`}
          drawnHeight={PILL_HEIGHT}
          pressedOpacity={0.5}
          style={ctaContainerStyle}
          onPress={() => {
            // Comes first, so that the tick does not wait for what the owner does in the callback;
            // the test holds to this order.
            haptics.trigger('impactLight', TIC_OPTIONS);
            onPress();
          }}
        >
          <View style={styles.pill}>
            <Text preset="subheadline" weight="semibold" color="blue">
              {ctaTitle}
            </Text>
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: verticalSpacing.large },
  separated: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  column: { flex: 1 },
  content: { maxWidth: '80%', marginBottom: verticalSpacing.large },
  pill: {
    minHeight: PILL_HEIGHT,
    minWidth: moderateScale(60),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: horizontalSpacing.medium,
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
});
