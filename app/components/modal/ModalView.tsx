import { type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { backButton } from '@/platform/backButton';
import { backdropShade } from './backdropShade';
import { ModalWindow } from './ModalWindow';
import { usePresence } from './usePresence';

export type ModalViewProps = {
  isVisible: boolean;
  onBackdropPress?(): void;
  /** For the back button and Escape; by default `onBackdropPress`. With neither, they do nothing. */
  onRequestClose?(): void;
  /** How the content comes in; it leaves the way it came. "none" is for content that moves by itself. */
  animation?: 'fade' | 'slideUp' | 'slideDown' | 'none';
  /** In milliseconds, each way. */
  duration?: number;
  backdropColor?: string;
  /** What a screen reader calls the backdrop. */
  backdropLabel?: string;
  /** The backdrop does not wait for the content to leave. */
  dropsBackdropAtOnce?: boolean;
  /** For the frame around the children, which fills the window and centres them. */
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

/**
 * An overlay above the whole app, which holds the focus and the back button while it shows. It goes with
 * its screen, at once, and comes back with it.
 */
export function ModalView({
  isVisible,
  onBackdropPress,
  onRequestClose = onBackdropPress,
  animation = 'fade',
  duration = 220,
  backdropColor = backdropShade,
  backdropLabel = 'Dismiss',
  dropsBackdropAtOnce = false,
  style,
  accessibilityLabel,
  testID,
  children,
}: ModalViewProps) {
  const { height } = useWindowDimensions();
  const isScreenFocused = useIsScreenFocused();
  const isShown = isVisible && isScreenFocused;
  const { isPresent, hasArrived, progress } = usePresence(isShown, isScreenFocused ? duration : 0);

  const requestClose = () => {
    if (isShown) onRequestClose?.();
  };

  // On the phone the modal's own window takes the press; a browser's back comes this way.
  const handleBack = useEffectEvent(() => {
    requestClose();
    return true;
  });
  useEffect(() => (isPresent ? backButton.onPress(() => handleBack()) : undefined), [isPresent]);

  if (!isPresent) return null;

  const slideFrom = (offset: number) => ({
    transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] }) }],
  });
  const motion = {
    fade: { opacity: progress },
    slideUp: slideFrom(height),
    slideDown: slideFrom(-height),
    none: null,
  }[animation];

  return (
    <ModalWindow aria-label={accessibilityLabel} onRequestClose={requestClose}>
      {/* Before the backdrop, so that the focus starts in the content. */}
      <Animated.View testID={testID} style={[styles.frame, !isShown && styles.leaving, style, motion]}>
        {children}
      </Animated.View>
      {(isShown || !dropsBackdropAtOnce) && (
        <Animated.View style={[styles.backdrop, { backgroundColor: backdropColor, opacity: progress }]}>
          {/* Not at once: the second half of a double tap would close what the first has opened. */}
          {isShown && hasArrived && onBackdropPress && (
            <Pressable
              role="button"
              aria-label={backdropLabel}
              tabIndex={-1}
              onPress={() => onBackdropPress()}
              style={styles.backdropTarget}
            />
          )}
        </Animated.View>
      )}
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  leaving: { pointerEvents: 'none' },
  backdrop: { ...StyleSheet.absoluteFill },
  backdropTarget: { flex: 1, cursor: 'auto' },
});
