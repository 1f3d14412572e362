/*
 * Settles first which state the screen is in: failed, loading or showing its body. Those flags
 * decide whether there is a footer, which feeds the insets, and whether the bold title scrolls
 * with the body or stays in the header. The header then stands above a keyboard-avoiding area,
 * with dots over a hidden body or a veil over a visible one. Two flags outlive a render: whether
 * content has been shown once, and whether the body is scrolled.
 */
import { type ColorToken, colors } from 'korvane';
import { useState } from 'react';
import { processColor, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { frameHeights } from '@/components/frames/frameHeights';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { outOfReach } from '@/components/frames/outOfReach';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoaderType } from '@/components/loader/LoaderType';
import { FailedPageContext } from '@/components/loader/LoadFailure';
import { SpinnerPage } from '@/components/loader/SpinnerPage';
import { horizontalSpacing } from '@/components/theme/spacing';
import { NavRow } from './NavRow';
import type { ScreenLayoutProps } from './ScreenLayoutProps';
import { BoldBlock } from './titles';
import { FOOTER_GAP, useFrameInsets } from './useFrameInsets';

/** The frame of most screens: a navigation header, a body that may be loading or have failed, and a footer. */
export function ScreenLayout({
  children,
  preset = 'scroll',
  hideHeader = false,
  addHorizontalSpacing = false,
  scrollViewRef,
  keyboardAwareScrollViewProps: { contentContainerStyle, ...scrollProps } = {},
  keyboardAvoidingEnabled = true,
  safeAreaProps,
  overrideStyle,
  backgroundColor: background = 'background-primary',
  barStyle,
  footer: ownFooter,
  ignorePaddingBottom,
  paddingBottomInstead,
  androidBottomSpacerStyle,
  loaderType,
  loadingTransparent = false,
  error,
  errorComponent,
  testID,
  ...header
}: ScreenLayoutProps) {
  // An `error` without an `errorComponent` changes nothing, and a failure wins over loading.
  const hasFailed = !!error && !!errorComponent;
  const loading = !!header.loading && !hasFailed;
  const [hasLoaded, setHasLoaded] = useState(false);
  // Set while rendering, so React renders again before painting; the `!hasLoaded` test stops the
  // loop. It is never reset, so a later save counts as a repeat load.
  if (!hasLoaded && !header.loading && !hasFailed) setHasLoaded(true);
  // With no `loaderType`, the first load leaves the body unmounted and later ones keep it.
  // `LoadingOverContent` mounts it from the start.
  const keepsBody = loaderType === undefined ? hasLoaded : loaderType === LoaderType.LoadingOverContent;
  const hasBody = !hasFailed && (!loading || keepsBody);
  // The veil needs a mounted body to show through; without one, `loadingTransparent` falls back to
  // the dots.
  const isVeiled = loading && hasBody && loadingTransparent;
  const showsDots = loading && !isVeiled;
  // Falsy without a body, so the insets reserve no footer gap.
  const footer = hasBody && ownFooter;

  const { isInSheet, sheetFitsContent } = useEnclosingSheet();
  const insets = useFrameInsets({ preset, safeAreaProps, footer, ignorePaddingBottom, paddingBottomInstead });
  const height = sheetFitsContent ? frameHeights.fit : frameHeights.fill;
  const margins = addHorizontalSpacing && styles.margins;
  // A token's name is looked up; anything else passes through as a literal colour.
  const backgroundColor = colors[background as ColorToken] ?? background;
  const isDark = isDarkColor(backgroundColor);

  // Placed in the scrolling body or the header, and repeated on the cover while the dots hide a
  // scrolling body.
  const boldBlock = !hideHeader && header.headerPreset === 'largeBold' && <BoldBlock {...header} />;
  // Pinned, a long question would leave no room to answer it above the keyboard. A header that is dressed as
  // one block stays together all the same.
  const isHeaderDressed = header.showDivider || !!header.navHeaderStyle;
  const titleScrolls = hasBody && preset === 'scroll' && !isHeaderDressed;

  const [isScrolled, setIsScrolled] = useState(false);
  // After a failure, say, the scroll body is gone and no event would clear the flag.
  if (isScrolled && !titleScrolls) setIsScrolled(false);

  const body =
    preset === 'scroll' ? (
      <ScrollBody
        handleRef={scrollViewRef}
        showsVerticalScrollIndicator={false}
        {...scrollProps}
        onScroll={(event) => {
          // An iOS bounce past the top gives a negative offset, say -20, which counts as not
          // scrolled.
          setIsScrolled(titleScrolls && event.nativeEvent.contentOffset.y > 0);
          // This handler stands after the spread and replaces the caller's, so it has to pass the
          // event on.
          scrollProps.onScroll?.(event);
        }}
        style={[height, scrollProps.style]}
        contentContainerStyle={[styles.growing, { paddingBottom: insets.endSpace }]}
      >
        {titleScrolls && boldBlock}
        <View style={[styles.growing, margins, contentContainerStyle]}>{children}</View>
      </ScrollBody>
    ) : (
      <View style={[height, margins]}>{children}</View>
    );

  return (
    <View testID={testID} style={[height, { backgroundColor }, insets.padding, overrideStyle]}>
      {!isInSheet && <ScreenStatusBar barStyle={barStyle ?? (isDark ? 'light-content' : 'dark-content')} />}
      {!hideHeader && (
        <View {...outOfReach(isVeiled)} style={[header.showDivider && styles.divider, header.navHeaderStyle]}>
          <NavRow {...header} loading={loading} />
          {!titleScrolls && boldBlock}
          {isScrolled && !showsDots && <View style={[styles.edge, isDark && styles.edgeOnDark]} />}
        </View>
      )}
      <View style={height}>
        <KeyboardAvoider
          enabled={keyboardAvoidingEnabled && !isInSheet}
          offset={(footer ? FOOTER_GAP : 0) - insets.bottomSpace}
          {...outOfReach(loading)}
          style={[height, showsDots && styles.unseen]}
        >
          {/* A view of its own, for a footer that places itself at the bottom of its parent. */}
          <View style={height}>
            {hasFailed && (
              <View style={[styles.growing, styles.failure, margins]}>
                <FailedPageContext value={!sheetFitsContent}>{errorComponent}</FailedPageContext>
              </View>
            )}
            {hasBody && body}
            {!!footer && <SafeAreaInsetsContext value={insets.footerInsets}>{footer}</SafeAreaInsetsContext>}
          </View>
          <View style={[{ height: insets.bottomSpace }, !paddingBottomInstead && androidBottomSpacerStyle]} />
        </KeyboardAvoider>
        {showsDots && (
          <View style={sheetFitsContent && !hasBody ? styles.standIn : styles.cover}>
            {titleScrolls && boldBlock}
            <View style={styles.waiting}>
              <DotsLoader dotColor={isDark ? colors.white : undefined} />
            </View>
          </View>
        )}
      </View>
      {isVeiled && <SpinnerPage spinning transparent style={styles.cover} />}
    </View>
  );
}

/** Whether white shows better on the colour than ink does. A see-through one counts as light. */
function isDarkColor(color: string) {
  // Platform colours come back as objects and unreadable ones as null or undefined; neither is a
  // number, so both count as light.
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  // `>>>` copes with Android, where opaque colours arrive as negative numbers.
  const channel = (shift: number) => (argb >>> shift) & 0xff;
  // Brightness is weighted by channel: opaque pure blue gives 0.114 * 255, about 29, and is dark;
  // pure green gives about 150 and is light.
  return channel(24) > 127 && 0.299 * channel(16) + 0.587 * channel(8) + 0.114 * channel(0) < 128;
}

/**
 * `standIn` gives a content-sized sheet some height while it has no body, as the absolute `cover`
 * adds none. `edge` is absolute too, so its appearing does not move the body.
 */
const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  failure: { justifyContent: 'center' },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  divider: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  // A line between the header and a body that has scrolled under it.
  edge: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 1,
    backgroundColor: colors['blackAlpha-8'],
  },
  edgeOnDark: { backgroundColor: colors['whiteAlpha-12'] },
  // Android flattens the cover away, as it paints nothing, and presses would reach the hidden buttons.
  unseen: { opacity: 0, pointerEvents: 'none' },
  cover: { ...StyleSheet.absoluteFill },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  standIn: { height: 160 },
});
