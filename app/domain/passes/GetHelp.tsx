/*
 * Draws a small pill that opens a help article in the app's web view. The `isHost` flag picks the
 * article and also decides whether the press is reported to analytics.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ZENDESK_GUEST_PASSES_LINK, ZENDESK_HOST_PASSES_LINK } from '@/core/constants';

/**
 * Serves as drawn height, minimum height and, halved to 16, as the corner radius that keeps the
 * ends round.
 */
const HEIGHT = 32;

/** Stands in the header of the passes' screens, and opens the article on how passes work. */
export function GetHelp({ isHost }: { isHost: boolean }) {
  const navigation = useAppNavigation();

  function openArticle() {
    // Only a host's press is reported, and without an analytics client the article still opens.
    if (isHost) SegmentService.client?.hostPressedPassGetHelp({});
    navigation.navigate('WebViewComponent', {
      url: isHost ? ZENDESK_HOST_PASSES_LINK : ZENDESK_GUEST_PASSES_LINK,
    });
  }

  return (
    <Touchable drawnHeight={HEIGHT} onPress={openArticle} style={styles.pill}>
      <Text preset="subheadline-small" weight="bold" color="text-accent" maxFontSizeMultiplier={1.4}>
        Get help
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    minHeight: HEIGHT,
    paddingHorizontal: presets[3],
    borderRadius: HEIGHT / 2,
    backgroundColor: colors['accent-100'],
  },
});
