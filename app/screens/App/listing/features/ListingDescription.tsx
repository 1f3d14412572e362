import { Text } from 'korvane';
import { Text as InheritingText, StyleSheet } from 'react-native';
import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';
import { splitDescription } from './splitDescription';

/** Anybody can make a short link that leads elsewhere, so its page is the browser's and not one of ours. */
const open = (link: string) =>
  links.open(link.startsWith('http') ? link : `https://${link}`).catch(Logger.ddReport);

/** A host's words in the look of the text around them. Only our own short links can be pressed. */
export function ListingDescription({ description }: { description: string }) {
  return (
    <InheritingText>
      {splitDescription(description).map(({ text, isLink }, place) =>
        isLink ? (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a link may be there twice
            key={place}
            role="link"
            color="accent-500"
            onPress={() => open(text)}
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
