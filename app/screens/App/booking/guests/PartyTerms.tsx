/*
 * Draws what a listing says of parties as rows of an icon and a sentence. `listPartyTerms` decides
 * which terms apply and how they read, and this component only lays them out.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { listPartyTerms } from './listPartyTerms';

type Props = { listing: BookedListing; isPartnership?: boolean; hasPass: boolean };

/** What the listing says of parties, so that nobody runs into a limit. */
export function PartyTerms({ listing, isPartnership = false, hasPass }: Props) {
  // The sentence is also the key of its row, so no two terms may read the same.
  return (
    <View style={styles.terms}>
      {listPartyTerms(listing, { isPartnership, hasPass }).map(({ icon, text }) => (
        <View key={text} style={styles.term}>
          <LagunexSvg icon={icon} width={22} height={22} color={colors['text-primary']} />
          <Text preset="subheadline" color="secondary" style={styles.words}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { gap: presets[3] },
  term: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  words: { flex: 1 },
});
