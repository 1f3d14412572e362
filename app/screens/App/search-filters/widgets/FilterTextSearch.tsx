import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import type { SearchFilter } from '@/domain/search/SearchFilter';
import { KeywordField } from './KeywordField';
import { addKeywords, removeKeyword, shortenKeyword } from './keywords';

type Props = { filter: SearchFilter; value: string[]; onValueUpdated: (terms: string[]) => void };

/** Words of the guest's own that a listing should match. */
export function FilterTextSearch({ filter, value, onValueUpdated }: Props) {
  return (
    <View style={styles.container}>
      <KeywordField
        key={filter.filter_key}
        label={filter.label}
        onCommit={(text) => {
          const terms = addKeywords(value, text);
          if (terms.length > value.length) onValueUpdated(terms);
        }}
      />
      {value.length > 0 && (
        <View style={styles.terms}>
          {value.map((term) => (
            <Touchable
              key={term}
              aria-label={`Remove ${term}`}
              onPress={() => onValueUpdated(removeKeyword(value, term))}
              style={styles.term}
            >
              <Text preset="subheadline" numberOfLines={1} style={styles.text}>
                {shortenKeyword(term)}
              </Text>
              <LagunexSvg
                icon="Close"
                width={moderateScale(16)}
                height={moderateScale(16)}
                color={colors['text-secondary']}
              />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: presets[3] },
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  term: {
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-tertiary'],
  },
  text: { flexShrink: 1 },
});
