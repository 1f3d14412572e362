/*
 * Draws one entry of the photo guide as a card: an icon, a title, an optional description and
 * optional bullet lines. The title, the description and the bullets' subtitles pass through
 * wordFor with the listing type, so one set of texts serves every kind of space. The bullets' own
 * titles are shown as they are given.
 */
import { Card, colors, Icon, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { type GuideItemWords, wordFor } from './guideItems';

/**
 * Details default to an empty list, so the map below needs no check. Their titles serve as React
 * keys and must differ within one item.
 */
export function GuideItem({ icon, title, description, details = [] }: GuideItemWords) {
  const listingType = useOnboardingListingType();
  // The !! before a text turns an empty string into false. Otherwise the empty string itself would
  // be rendered, and React Native accepts strings only inside a text element.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <View style={styles.box}>
          <Icon name={icon} width={30} color="accent-600" />
        </View>
        <View style={styles.words}>
          <Typography weight="semibold">{wordFor(title, listingType)}</Typography>
          {!!description && (
            <Typography size="sm" color="secondary">
              {wordFor(description, listingType)}
            </Typography>
          )}
        </View>
      </View>
      {details.map((detail) => (
        <View key={detail.title} style={styles.detail}>
          <Typography size="sm">•</Typography>
          <Typography size="sm" style={styles.line}>
            {detail.title}
            {!!detail.subtitle && (
              <Typography size="sm" color="secondary">
                {` ${wordFor(detail.subtitle, listingType)}`}
              </Typography>
            )}
          </Typography>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  box: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, gap: 2 },
  detail: { flexDirection: 'row', gap: presets[2] },
  line: { flex: 1 },
});
