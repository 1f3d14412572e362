import { useNavigation } from '@react-navigation/native';
import { presets, type TextColor } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, palette, ScreenLayout, type ScreenScrollHandle } from '@/components';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';

const FIELD_CLEARANCE = { extraScrollHeight: SEARCH_FOOTER_HEIGHT };

type Props = {
  titleColor?: TextColor;
  /** A `SearchFooter`. */
  footer: ReactNode;
  scrollViewRef?: Ref<ScreenScrollHandle>;
  /** One `SearchPanel` a question. */
  children: ReactNode;
};

/** The screen on which a search is put together. */
export function SearchForm({ titleColor, footer, scrollViewRef, children }: Props) {
  const navigation = useNavigation();

  return (
    <ScreenLayout
      title="Find a space"
      titleColorOverride={titleColor}
      leftType="close"
      onLeftPress={navigation.goBack}
      backgroundColor={palette.grayBackground}
      scrollViewRef={scrollViewRef}
      keyboardAwareScrollViewProps={FIELD_CLEARANCE}
      ignorePaddingBottom
      androidBottomSpacerStyle={styles.footerEdge}
      footer={footer}
    >
      <View style={styles.panels}>{children}</View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  panels: {
    gap: presets[2],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.medium,
    paddingBottom: SEARCH_FOOTER_HEIGHT,
  },
  footerEdge: { backgroundColor: palette.white },
});
