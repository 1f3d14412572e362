/*
 * Stacks a scrolling body, a footer and a loading cover inside two nested keyboard avoiders.
 * Outside a sheet exactly one of the two is enabled: the outer one moves body and footer together,
 * the inner one only the body. The cover is a sibling of the inner avoider, so `outOfReach` can
 * hide the body from assistive tools and leave the loader readable. Two facts about sheets stay
 * apart: the `insideSheet` prop sets height, top inset and status bar, while the surrounding
 * context switches keyboard handling off.
 */
import { colors, Spacer, Text } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { frameHeights } from '@/components/frames/frameHeights';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { outOfReach } from '@/components/frames/outOfReach';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { type ScreenScrollHandle, ScrollBody } from '@/components/frames/ScrollBody';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { dismissOnDrag } from './dismissOnDrag';
import { Header, type HeaderProps } from './Header';

/**
 * Whatever `ScreenLayout` does not take out by name goes on to `Header`, so a new prop of the
 * frame must be destructured there too.
 */
type ScreenLayoutProps = HeaderProps & {
  children?: ReactNode;
  /** No safe-area inset at the top, and only as high as its content unless `forceFlex`. */
  insideSheet?: boolean;
  /**
   * Matters only with `insideSheet`, since any other frame fills its space already.
   */
  forceFlex?: boolean;
  /**
   * The header sits inside the scrolling body, so when shown it scrolls away with the content.
   */
  hideHeader?: boolean;
  /**
   * Only for the children, as the header brings its own margins.
   */
  addHorizontalSpacing?: boolean;
  /** Covers the frame with a loader, and takes the footer away. */
  loading?: boolean;
  /**
   * Shows only while loading. Left empty, it takes its spacer away too, and the dots stand alone.
   */
  loadingText?: string;
  footer?: ReactNode;
  /** Pads the footer by the bottom safe-area inset. */
  applyBottom?: boolean;
  /** The footer rises with the keyboard. */
  useKeyboardAvoidingView?: boolean;
  disableScroll?: boolean;
  disableBounce?: boolean;
  scrollViewRef?: Ref<ScreenScrollHandle>;
};

/** The plain frame of a screen or of a sheet's content: a header, a scrolling body and a footer. */
export function ScreenLayout({
  children,
  insideSheet = false,
  forceFlex = false,
  hideHeader = false,
  addHorizontalSpacing = false,
  loading = false,
  loadingText,
  footer,
  applyBottom = false,
  useKeyboardAvoidingView: footerRises = false,
  disableScroll = false,
  disableBounce = false,
  scrollViewRef,
  ...header
}: ScreenLayoutProps) {
  const insets = useSafeAreaInsets();
  const { isInSheet } = useEnclosingSheet();
  const height = insideSheet && !forceFlex ? frameHeights.fit : frameHeights.fill;
  // The footer goes while loading, and the avoider's offset must go with it, because the padding
  // it allows for is no longer drawn.
  const showsFooter = !!footer && !loading;
  // With `applyBottom` and a bottom inset of 34, the footer is padded by 34 and the outer avoider
  // gets an offset of -34. Without `applyBottom` both are 0.
  const footerInset = applyBottom ? insets.bottom : 0;

  return (
    <KeyboardAvoider
      enabled={!isInSheet && footerRises}
      offset={showsFooter ? -footerInset : 0}
      style={[height, !insideSheet && { paddingTop: insets.top }]}
    >
      <KeyboardAvoider enabled={!isInSheet && !footerRises} {...outOfReach(loading)} style={height}>
        <ScrollBody
          handleRef={scrollViewRef}
          scrollEnabled={!disableScroll}
          bounces={!disableBounce}
          keyboardDismissMode={dismissOnDrag}
          contentContainerStyle={{ paddingBottom: insets.bottom }}
          style={height}
        >
          {!insideSheet && <ScreenStatusBar barStyle="dark-content" />}
          {!hideHeader && <Header {...header} />}
          <View style={addHorizontalSpacing && styles.margins}>{children}</View>
        </ScrollBody>
      </KeyboardAvoider>
      {showsFooter && <View style={{ paddingBottom: footerInset }}>{footer}</View>}
      {loading && (
        <View style={styles.overlay}>
          {!!loadingText && (
            <>
              <Text preset="subheadline" color="secondary" style={styles.loadingText}>
                {loadingText}
              </Text>
              <Spacer height={3} />
            </>
          )}
          <DotsLoader />
        </View>
      )}
    </KeyboardAvoider>
  );
}

/**
 * The overlay needs its solid background: the body stays mounted beneath it and would show
 * through.
 */
const styles = StyleSheet.create({
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
  },
  loadingText: { textAlign: 'center' },
});
