import { Text } from 'korvane';
import { Text as InheritingText, StyleSheet } from 'react-native';
import { palette } from '@/components';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { splitDescription } from './splitDescription';

/** A host's words in the look of the text around them. Only our own short links can be pressed. */
export function ListingDescription({ description }: { description: string }) {
  const navigation = useAppNavigation();
  return (
    <InheritingText>
      {splitDescription(description).map(({ text, isLink }, place) =>
        isLink ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a link may be there twice
            key={place}
            role="link"
            color={palette.ctaBlue}
            onPress={() => navigation.navigate('WebViewComponent', { url: text })}
            style={styles.link}
          >
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </InheritingText>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
