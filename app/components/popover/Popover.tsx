/*
 * Draws a bubble with a tail above its children, opened and closed by a parent through the ref's
 * handle. `show` measures the control in the window, opens the bubble and may start a timer that
 * calls `hide`. The measured anchor goes through `placeBubble`, which keeps the bubble within the
 * window, while `usePresence` tells how long to keep it drawn after `isOpen` has turned false. All
 * three handle methods share one timer, which is cleared before each change.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { usePresence } from '@/components/modal/usePresence';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useAnnouncement } from '@/components/useAnnouncement';
import { type Anchor, placeBubble } from './placeBubble';

const FADE = 150;
/**
 * Height of the tail, half its width, and the gap left under the strip, so the tail exactly fills
 * that gap.
 */
const TAIL = 7;

export type PopoverHandle = {
  /** For good, or for some milliseconds, counted anew each time. */
  show(duration?: number): void;
  hide(): void;
  toggle(duration?: number): void;
};

type PopoverProps = {
  ref?: Ref<PopoverHandle>;
  /** Drawn on a dark ground. */
  content: ReactNode;
  /** What a screen reader says, where the content is no plain text. */
  accessibilityLabel?: string;
  /** By default as wide as its content. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  /** What it is anchored to. */
  children: ReactNode;
};

/** A word above a control, which takes no touches and so never stands in the way. */
export function Popover({ ref, content, accessibilityLabel, width, style, children }: PopoverProps) {
  // The host sets `collapsable={false}` so that Android keeps a native view to measure.
  const host = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const window = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  // Empty until the first measurement arrives. Later openings start from the previous place until
  // they are measured anew.
  const [anchor, setAnchor] = useState<Anchor>();
  const { isPresent, progress } = usePresence(isOpen, FADE);
  // Content that is not a string is announced only if it comes with a label.
  useAnnouncement(
    isOpen ? (accessibilityLabel ?? (typeof content === 'string' ? content : undefined)) : undefined,
  );
  // A timer still running at unmount would otherwise call `hide` on a popover that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const hide = () => {
    clearTimeout(timer.current);
    setOpen(false);
  };
  // The old timer goes first, or it would cut the new showing short. A duration of 0 counts as
  // none and leaves the bubble open.
  const show = (duration?: number) => {
    clearTimeout(timer.current);
    // Measured at each call, since scrolling may have moved the control. The place is not followed
    // while the bubble is open.
    host.current?.measureInWindow((x, _, anchorWidth) => setAnchor({ x, width: anchorWidth }));
    setOpen(true);
    if (duration) timer.current = setTimeout(hide, duration);
  };
  // Without a dependency list the handle is renewed at each draw, so `toggle` reads the current
  // `isOpen`. With an empty list it would see `false` for good and never close.
  useImperativeHandle(ref, () => ({
    show,
    hide,
    toggle: (duration) => (isOpen ? hide() : show(duration)),
  }));

  return (
    <View ref={host} collapsable={false} style={[style, isPresent && styles.raised]}>
      {children}
      {isPresent && (
        <Animated.View style={[styles.overlay, { opacity: progress }]}>
          <View style={[styles.strip, anchor && placeBubble(anchor, window.width, horizontalSpacing.medium)]}>
            <View role="alert" style={[styles.bubble, { width }]}>
              {typeof content === 'string' ? (
                <Text preset="subheadline-small" color="white" weight="semibold">
                  {content}
                </Text>
              ) : (
                content
              )}
            </View>
          </View>
          <View style={styles.tail} />
        </Animated.View>
      )}
    </View>
  );
}

const GROUND = colors['blackAlpha-90'];

/**
 * The overlay covers the host, so the tail's `left: '50%'` is the middle of the control even where
 * the strip is shifted. The tail has no size but its borders: 7 + 7 wide and 7 high, with clear
 * sides, which leaves a triangle pointing down.
 */
const styles = StyleSheet.create({
  raised: { zIndex: 1 },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  strip: { position: 'absolute', bottom: '100%', alignItems: 'center', marginBottom: TAIL },
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[2],
    borderRadius: radius.sm,
    backgroundColor: GROUND,
  },
  tail: {
    position: 'absolute',
    bottom: '100%',
    left: '50%',
    marginLeft: -TAIL,
    borderTopWidth: TAIL,
    borderLeftWidth: TAIL,
    borderRightWidth: TAIL,
    borderTopColor: GROUND,
    borderLeftColor: colors.transparent,
    borderRightColor: colors.transparent,
  },
});
