/*
 * Provides the scrolling frame of a guide page: an opening, the page's content and blank space at
 * the bottom. It announces the title to screen readers when it changes. useReachedEnd gathers
 * sizes and scroll position from three events and calls back when the end comes into view, even on
 * a page too short to scroll.
 */
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import {
  AccessibilityInfo,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { GuidePageProps } from '../GuideLayout';
import { useFooterHeight } from '../useFooterHeight';
import { GuideHeading } from './GuideHeading';

export type OpeningProps = { title: string; intro: string };

type Props = GuidePageProps & OpeningProps & { Opening?: ComponentType<OpeningProps>; children: ReactNode };

export function GuidePage({
  variant,
  onReachedPageEnd,
  title,
  intro,
  Opening = PlainOpening,
  children,
}: Props) {
  const { height } = useFooterHeight();
  const reachedEnd = useReachedEnd(onReachedPageEnd);

  useEffect(() => {
    // A screen reader stays on "Next", and would not notice that the page is another.
    AccessibilityInfo.announceForAccessibility(title);
  }, [title]);

  return (
    <ScrollView
      {...reachedEnd}
      nestedScrollEnabled
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        variant !== 'mobile' && styles.wide,
        { paddingBottom: height + BLANK_END },
      ]}
    >
      <Opening title={title} intro={intro} />
      {children}
    </ScrollView>
  );
}

const PlainOpening = ({ title, intro }: OpeningProps) => (
  <View style={styles.opening}>
    <GuideHeading size="xl">{title}</GuideHeading>
    <Typography size="lg" color="text-secondary">
      {intro}
    </Typography>
  </View>
);

/** The blank space below the last lines: a reader who has not scrolled into it has still seen everything. */
const BLANK_END = presets[4];

/** Props for a scroll view. A page that fits the screen is at its end once both are laid out. */
function useReachedEnd(onReachedEnd?: () => void) {
  // A ref, because scrolling should not cause renders and the events arrive separately, each with
  // one of the measurements.
  const extent = useRef({ view: 0, content: 0, offset: 0, isAtEnd: false });

  const measure = (change: { view?: number; content?: number; offset?: number }) => {
    // Object.assign updates the ref in place and returns it; `wasAtEnd` is copied out before the
    // next lines overwrite it.
    const { view, content, offset, isAtEnd: wasAtEnd } = Object.assign(extent.current, change);
    // Until both sizes are known, a content of 0 would count as the end. If BLANK_END were 16, a
    // view of 600 over content of 1000 would reach it at offset 384.
    const isAtEnd = view > 0 && content > 0 && offset + view >= content - BLANK_END;
    extent.current.isAtEnd = isAtEnd;
    // Fires only on the change from not at the end to at it. Scrolling away resets the flag, so
    // coming back fires again.
    if (isAtEnd && !wasAtEnd) onReachedEnd?.();
  };

  return {
    scrollEventThrottle: 100,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ view: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      measure({ offset: nativeEvent.contentOffset.y }),
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors['background-primary'] },
  content: { gap: presets[6], paddingTop: presets[4], paddingHorizontal: presets[4] },
  wide: { width: '100%', maxWidth: 680 + 2 * presets[4], alignSelf: 'center' },
  opening: { gap: 12 },
});
