/*
 * Prints the text-message terms with links to the terms of service and the privacy policy. A link
 * first runs onLeave, if there is one, and then opens its page in the web view route, so a caller
 * can close a sheet before the screen changes.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { InlineLink } from '@/components';
import { config } from '@/core/config';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/** The small print under a phone number. Its pages are those of the US site in every region. */
export function SmsTerms({ onLeave }: { onLeave?(): void }) {
  // Builds an element to be placed inside the sentence. Nothing is put between WEB_URL_US and the
  // page name, so the config value has to bring its own separator.
  const link = (words: string, page: string) => {
    const open = () => {
      onLeave?.();
      RootNavigation.navigate('WebViewComponent', { url: `${config.WEB_URL_US}${page}` });
    };
    return (
      <InlineLink preset="caption" onPress={open}>
        {words}
      </InlineLink>
    );
  };

  return (
    <View style={styles.panel}>
      <Text preset="caption" color="secondary" style={styles.words}>
        Message and data rates may apply. Message frequency varies. Reply HELP for help or STOP to cancel.
        Review Lagunex's {link('Terms of Service', 'smstermsandconditions')} &{' '}
        {link('Privacy Policy', 'privacy')}.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingVertical: 12,
    paddingHorizontal: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['accent-50'],
  },
  words: { lineHeight: 18 },
});
