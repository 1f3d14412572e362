/*
 * Wraps a control and, while `visible` is set and there is a message, lays a bubble over its top
 * edge. One value, `hint`, decides both what is drawn and what goes to `useAnnouncement`, so the
 * two cannot differ. The bubble is placed absolutely and takes no room, so the control does not
 * move when it appears.
 */
import { colors, shadows, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { useAnnouncement } from '@/components/useAnnouncement';

type LockTooltipProps = {
  visible?: boolean;
  message?: string;
  style?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Says, in a bubble above a control, why that control is locked. */
export function LockTooltip({ visible, message, style, bubbleStyle, children }: LockTooltipProps) {
  // An empty message counts as none: the `!!` below turns it into `false`, where a bare empty
  // string would end up as a child of the View.
  const hint = visible ? message : undefined;
  useAnnouncement(hint);

  return (
    <View style={[styles.host, style]}>
      {children}
      {!!hint && (
        <View role="alert" style={[styles.bubble, bubbleStyle]}>
          <Typography variant="body" size="sm" color="white" style={styles.message}>
            {hint}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * `bottom: '100%'` rests the bubble on the host's top edge, and `pointerEvents: 'none'` lets
 * touches through to what it covers.
 */
const styles = StyleSheet.create({
  host: { width: '100%', overflow: 'visible', zIndex: 1 },
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    zIndex: 10,
    marginBottom: verticalSpacing.small,
    paddingHorizontal: horizontalSpacing.small,
    paddingVertical: verticalSpacing.small,
    borderRadius: 10,
    backgroundColor: colors['blackAlpha-full'],
    boxShadow: shadows.floating,
    pointerEvents: 'none',
  },
  message: { textAlign: 'center' },
});
