/*
 * Lists help articles as rows of links that open in the app's web view. The titles are fixed, but
 * their wording is adapted to the type of the selected listing when they are drawn. The addresses
 * come from the constants.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import {
  ZENDESK_CONNECT_WITH_COMMUNITY,
  ZENDESK_FANS_FEATURE,
  ZENDESK_MARKETING_TIPS,
} from '@/core/constants';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';

/**
 * Two entries share one address, so the rows are keyed by title, and titles must stay unique. They
 * are written for a pool, and wordForSpace puts in the word that fits the listing's type.
 */
const GUIDES: [title: string, url: string][] = [
  ['Utilizing the fans feature', ZENDESK_FANS_FEATURE],
  ['Creating a social media account for your listing Instagram', ZENDESK_MARKETING_TIPS],
  ['Connect with your community online-Facebook and Nextdoor', ZENDESK_CONNECT_WITH_COMMUNITY],
  ['Marketing your pool', ZENDESK_MARKETING_TIPS],
];

/** Articles of the help centre. */
export function MarketingGuides() {
  const { navigate } = useAppNavigation();
  // Both the store and this hook are read on each render, so selecting another listing rewords the
  // titles.
  const listingType = useListingType(useHostAnalyticsStore((state) => state.selectedListingId));

  return (
    <View>
      <Text role="heading" preset="title-3" style={styles.heading}>
        {'Better marketing,\nbetter earnings'}
      </Text>
      {GUIDES.map(([title, url], index) => (
        <Touchable
          key={title}
          role="link"
          onPress={() => navigate('WebViewComponent', { url })}
          style={[styles.row, index > 0 && styles.separated]}
        >
          <Text color="secondary" style={styles.title}>
            {wordForSpace(title, listingType)}
          </Text>
          <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The line is drawn above every row but the first, which gives three lines for four guides. The
 * height of 56 is only a minimum, so a title that wraps makes its row taller.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: presets[2] },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[2],
  },
  separated: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  title: { flex: 1 },
});
