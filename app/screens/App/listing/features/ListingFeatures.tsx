import { presets, Text } from 'korvane';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { horizontalSpacing, shortenContent, unescapeContent } from '@/components';
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { formatListingTypeArena } from '@/domain/listings/type-names/formatListingTypeArena';
import { ListingSectionDivider } from '@/screens/App/listing/ListingSectionDivider';
import { ListingSectionTitle } from '@/screens/App/listing/ListingSectionTitle';
import { getFeatureLists } from './getFeatureLists';
import { hasListingCharacteristics } from './hasListingCharacteristics';
import { ListingCharacteristics } from './ListingCharacteristics';
import { ListingDescription } from './ListingDescription';
import { ListingDynamicFeatures } from './ListingDynamicFeatures';

/** The space itself: its facts, its host's words, and what there is to find. */
export function ListingFeatures() {
  const { listing, additionalDetails, loading } = ListingDetailContext.useListingDetailContext();
  if (loading || !listing?.id) return null;

  const hasCharacteristics = hasListingCharacteristics(additionalDetails);
  const hasDescription = !!unescapeContent(listing.description).trim();
  if (!hasCharacteristics && !hasDescription && !showFeatures(additionalDetails)) return null;

  return (
    <View style={styles.section}>
      <ListingSectionDivider />
      <ListingSectionTitle>
        About this {formatListingTypeArena(listing.listingType?.name)}
      </ListingSectionTitle>
      <View style={styles.content}>
        {hasCharacteristics && <ListingCharacteristics />}
        {hasDescription && <DescriptionBlock description={listing.description} />}
        <ListingDynamicFeatures />
      </View>
    </View>
  );
}

function showFeatures(details?: AdditionalDetails | null): boolean {
  const { spaceFeatures, features } = getFeatureLists(details);
  return !!spaceFeatures?.length || !!features?.length;
}

const MAX_LENGTH = 300;
// With hard spaces, so that the two words stay together.
const SHOW_MORE = ' Show\u00A0more';
const SHOW_LESS = ' Show\u00A0less';

/** What the host wrote. A long text opens and closes with a press anywhere on it. */
function DescriptionBlock({ description }: { description: string }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = description.length > MAX_LENGTH;
  const toggle = () => setIsExpanded(!isExpanded);

  const text = isExpanded ? unescapeContent(description) : shortenContent(description, MAX_LENGTH);
  const lines = text.trim().split(/\r?\n/);

  return (
    // For the finger alone: the words at the end are there for keys and screen readers.
    <Pressable accessible={false} tabIndex={-1} disabled={!isLong} onPress={toggle} style={styles.block}>
      {lines.map((line, number) => {
        const isLast = number === lines.length - 1;
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and a paragraph is its place
        if (!line.trim() && !isLast) return <View key={number} style={styles.blank} />;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <Text key={number} color="secondary">
            <ListingDescription description={line} />
            {isLast && isLong && (
              <Text role="link" weight="bold" onPress={toggle}>
                {isExpanded ? SHOW_LESS : SHOW_MORE}
              </Text>
            )}
          </Text>
        );
      })}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: horizontalSpacing.midLarge },
  content: { gap: presets[4] },
  block: { cursor: 'auto' },
  blank: { height: 15 },
});
