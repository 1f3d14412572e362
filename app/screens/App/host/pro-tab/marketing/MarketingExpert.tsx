/*
 * Lists the videos of the marketing content in a titled block that scrolls sideways. The heading
 * and the text come from the given content, or from the library's copy where that has none.
 * Whether the screen is in focus is passed to the videos, and without cards the row is empty.
 */
import { HorizontalScroll, MarketingExpertVideo, proTabMarketing, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { ProMarketing } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabBlock } from '@/screens/App/host/pro-tab/ProTabBlock';

const copy = proTabMarketing.marketing.marketLikeAnExpert;

type Props = { marketExpertInfo: NonNullable<ProMarketing['marketContent']> };

/** What others have posted, to learn from. */
export function MarketingExpert({ marketExpertInfo }: Props) {
  // One flag for the whole row, so that the videos turn active and inactive together as the screen
  // gains or loses focus.
  const isFocused = useIsScreenFocused();
  // Only null and undefined give way to the library's copy.
  const { icon, title, description, cards } = marketExpertInfo;

  return (
    <ProTabBlock icon={icon} fallbackIcon="third-party/instagram-logo" title={title ?? copy.title}>
      <Typography color="text-secondary" style={styles.description}>
        {description ?? copy.description}
      </Typography>
      <HorizontalScroll contentContainerStyle={styles.videos} {...mouseDragProps}>
        {cards?.map(({ thumbnail, media }) => (
          <MarketingExpertVideo
            key={`${thumbnail} ${media}`}
            thumbnail={{ uri: thumbnail ?? '' }}
            video={{ uri: media ?? '' }}
            active={isFocused}
          />
        ))}
      </HorizontalScroll>
    </ProTabBlock>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: horizontalSpacing.midLarge },
  videos: { gap: 20, paddingHorizontal: horizontalSpacing.midLarge },
});
