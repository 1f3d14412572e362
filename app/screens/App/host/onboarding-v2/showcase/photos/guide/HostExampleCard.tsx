/*
 * Shows one example listing as a card that unfolds into its photo galleries. The header toggles a
 * state that belongs to this card alone, so several cards can be open at once. While it is closed,
 * the galleries aren't mounted. Each gallery takes its heading from the shared guide texts and its
 * pictures from the listing, and leaves itself out if it has none.
 */
import { Card, colors, Icon, photoGuide, presets, radius, Touchable, Typography } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isValidImageUri } from '@/components/image/isValidImageUri';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import type { ExemplaryHostsForOnboardingQuery } from '@/core/graphql/generated';
import { HostGallery } from './HostGallery';

/**
 * The query answers with a union. Extract picks the member that has listings, and [number] takes
 * the type of one element, so the card's data follows the generated schema.
 */
type Answer = ExemplaryHostsForOnboardingQuery['exemplaryHostsForOnboarding'];
type ExemplaryListing = Extract<Answer, { listings: unknown }>['listings'][number];

const { items } = photoGuide.examples;

/** A listing with exemplary photos, collapsed at first. */
export function HostExampleCard({ data }: { data: ExemplaryListing }) {
  // Lost when the card unmounts, after which it is closed again.
  const [isOpen, setIsOpen] = useState(false);

  // The avatar is rendered only if its address passes the check. Without one, the words simply
  // move to the left edge of the header.
  return (
    <Card style={styles.card}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        {isValidImageUri(data.avatar, 'PhotoGuideSheet.avatar') && (
          <ResponsiveImage source={data.avatar} containerStyle={styles.avatar} />
        )}
        <View style={styles.words}>
          <Typography weight="semibold">{data.title}</Typography>
          <Typography size="sm" color="secondary">
            {`Hosted by ${data.hostName}`}
          </Typography>
        </View>
        <Icon name={isOpen ? 'caret-up' : 'caret-down'} width={18} color="secondary" />
      </Touchable>
      {isOpen && (
        <View style={styles.panel}>
          <HostGallery title={items.cover} gallery={data.coverPhoto} />
          <HostGallery title={items.accent} gallery={data.accentShots} />
          <HostGallery title={items.lounge} gallery={data.loungeAreas} />
          <HostGallery title={items.additional} gallery={data.additionalSpaces} />
          <HostGallery title={items.amenities} gallery={data.amenities} />
        </View>
      )}
    </Card>
  );
}

/**
 * The card has no padding of its own, so the header can be pressed right up to the edges and the
 * panel's background reaches them. The header and the panel bring their own padding.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[3], padding: presets[3] },
  avatar: { width: 50, height: 50, borderRadius: radius.full, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
  panel: { gap: presets[3], padding: presets[3], backgroundColor: colors['background-tertiary'] },
});
