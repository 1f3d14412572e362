/*
 * Lays out the panels of a search in a scrolling screen with a footer, and hands them `reveal`
 * through a context, so that a panel can bring itself into sight. The scroll view's events keep
 * `viewport` up to date, and `reveal` reads it to work out the new offset.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, type TextColor } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ScreenLayout, type ScreenScrollHandle } from '@/components';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';
import { type PanelFrame, RevealPanelContext } from './RevealPanelContext';

const GAP = presets[2];

type Props = {
  titleColor?: TextColor;
  /** A `SearchFooter`. */
  footer: ReactNode;
  /** One `SearchPanel` a question. */
  children: ReactNode;
};

/** The screen on which a search is put together. */
export function SearchForm({ titleColor, footer, children }: Props) {
  const navigation = useNavigation();
  const scroll = useRef<ScreenScrollHandle>(null);
  // A ref, because scrolling changes it constantly and nothing drawn depends on it. It holds zeros
  // until the first layout event.
  const viewport = useRef({ top: 0, height: 0 });

  /** Scrolls no further than it takes to show all of the panel, or its beginning if it is too high. */
  function reveal({ y, height }: PanelFrame) {
    // This offset leaves one gap above the panel; the next one puts the panel's bottom edge just
    // above the footer.
    const highest = y - GAP;
    const lowest = y + height + SEARCH_FOOTER_HEIGHT - viewport.current.height;
    const { top } = viewport.current;
    // If the gap were 8, the footer 80 and the viewport 600 high at offset 0, a panel at 500 with
    // a height of 300 would scroll to 280. At a height of 700 it would stop at 492, to keep its
    // beginning in sight.
    const wanted = Math.min(highest, Math.max(top, lowest));
    if (wanted !== top) scroll.current?.scrollToPosition(0, wanted);
  }

  return (
    <ScreenLayout
      title="Find a space"
      titleColorOverride={titleColor}
      leftType="close"
      onLeftPress={navigation.goBack}
      backgroundColor={colors['background-secondary']}
      scrollViewRef={scroll}
      keyboardAwareScrollViewProps={{
        extraScrollHeight: SEARCH_FOOTER_HEIGHT,
        onScroll: ({ nativeEvent }) => {
          viewport.current.top = nativeEvent.contentOffset.y;
        },
        onLayout: ({ nativeEvent }) => {
          viewport.current.height = nativeEvent.layout.height;
        },
      }}
      ignorePaddingBottom
      androidBottomSpacerStyle={styles.footerEdge}
      footer={footer}
    >
      <RevealPanelContext value={reveal}>
        <View style={styles.panels}>{children}</View>
      </RevealPanelContext>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  panels: {
    gap: GAP,
    paddingTop: GAP,
    paddingHorizontal: horizontalSpacing.medium,
    paddingBottom: SEARCH_FOOTER_HEIGHT,
  },
  footerEdge: { backgroundColor: colors.white },
});
