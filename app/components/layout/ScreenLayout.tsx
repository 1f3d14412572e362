import { BottomSheetScrollView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { colors, Spacer, Text } from 'korvane';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { Platform, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Header, type HeaderProps } from './Header';
import { KeyboardAvoider } from './KeyboardAvoider';

export type ScreenScrollHandle = {
  scrollToPosition(x: number, y: number, animated?: boolean): void;
  scrollToEnd(animated?: boolean): void;
};

export type ScreenLayoutProps = HeaderProps & {
  children?: ReactNode;
  /** No safe-area inset at the top, and only as high as its content unless `forceFlex`. */
  insideSheet?: boolean;
  forceFlex?: boolean;
  hideHeader?: boolean;
  addHorizontalSpacing?: boolean;
  /** Covers the frame with a loader, and takes the footer away. */
  loading?: boolean;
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

// A browser takes any scroll for a drag, also the one that brings a focused field into sight.
const KEYBOARD_DISMISS_MODE = Platform.OS === 'web' ? 'none' : 'on-drag';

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
  const sheet = useBottomSheetInternal(true);
  const scroll = useRef<ScrollView>(null);

  useImperativeHandle(
    scrollViewRef,
    () => ({
      scrollToPosition: (x, y, animated = true) => scroll.current?.scrollTo({ x, y, animated }),
      scrollToEnd: (animated = true) => scroll.current?.scrollToEnd({ animated }),
    }),
    [],
  );

  // The sheet's scroll view shares a drag with the sheet, but would also set the height of one that has none.
  const Scroll =
    sheet && !sheet.enableDynamicSizing
      ? (BottomSheetScrollView as unknown as typeof ScrollView)
      : ScrollView;
  const height = insideSheet && !forceFlex ? styles.fit : styles.fill;
  const showsFooter = !!footer && !loading;
  const footerInset = applyBottom ? insets.bottom : 0;
  // A sheet makes room for the keyboard by itself.
  const avoidsKeyboard = !sheet;

  return (
    <KeyboardAvoider
      enabled={avoidsKeyboard && footerRises}
      offset={showsFooter ? -footerInset : 0}
      style={[height, !insideSheet && { paddingTop: insets.top }]}
    >
      <KeyboardAvoider enabled={avoidsKeyboard && !footerRises} aria-hidden={loading} style={height}>
        <Scroll
          ref={scroll}
          scrollEnabled={!disableScroll}
          bounces={!disableBounce}
          overScrollMode={disableBounce ? 'never' : 'auto'}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={KEYBOARD_DISMISS_MODE}
          contentContainerStyle={{ paddingBottom: insets.bottom }}
          style={height}
        >
          {!insideSheet && <StatusBar barStyle="dark-content" />}
          {!hideHeader && <Header {...header} />}
          <View style={addHorizontalSpacing && styles.margins}>{children}</View>
        </Scroll>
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fit: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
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
