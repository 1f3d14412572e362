/*
 * Shows the reasons for allowing tracking and, at the press of its one button, starts the sequence
 * that asks for consent. The screen keeps no state and takes no parameters; it only lends its
 * navigation object. The sequence uses that to see whether the screen is still in front after the
 * prompt, and then to leave for the host's view, the guest's view or the intro.
 */
import { colors, presets, radius, Text, textPresets } from 'korvane';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import Gift from '@/assets/gift.svg';
import Pool from '@/assets/pool.svg';
import Star from '@/assets/star.svg';
import { Button, Gradient } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import type { ScreenProps } from '@/core/navigation/routes';
import { runConsentSequence } from './runConsentSequence';

declare module '@/core/navigation/routes' {
  // Merges into the interface of the routes module, which is how ScreenProps comes to know this
  // name. Undefined says that the route is opened without parameters.
  interface RootRoutes {
    ATTConsentScreen: undefined;
  }
}

/**
 * Shown in this order. Picture is capitalised because JSX would take a lower-case name for a
 * built-in element.
 */
const CONSENT_ITEMS = [
  {
    id: 'consent_1',
    Picture: Gift,
    text: 'Receive a personalized Lagunex experience with special offers & deals unique to you',
  },
  {
    id: 'consent_2',
    Picture: Pool,
    text: 'Stay up to date on pools listings and important information about your bookings',
  },
  {
    id: 'consent_3',
    Picture: Star,
    text: 'Let Lagunex know which marketing channel you came to Lagunex from',
  },
];

export function AttConsentScreen({ navigation }: ScreenProps<'ATTConsentScreen'>) {
  return (
    <Gradient colors={[colors['accent-700'], colors['accent-500']]} angle={180} overrideStyle={styles.fill}>
      <ScreenStatusBar barStyle="light-content" />
      <SafeAreaView testID="attConsentScreen" style={styles.fill}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text role="heading" preset="title-2" weight="extrabold" color="white">
            Allow tracking on the next screen to:
          </Text>
          <View style={styles.items}>
            {CONSENT_ITEMS.map(({ id, Picture, text }) => (
              <View key={id} style={styles.item}>
                <View aria-hidden style={styles.tile}>
                  <Picture width={40} height={40} />
                </View>
                <Text color="white" style={styles.fill}>
                  {text}
                </Text>
              </View>
            ))}
          </View>
          <View style={styles.footer}>
            <Button
              preset="fullWidthBare"
              text="Continue"
              textStyle={textPresets.proxima['title-4']}
              testID="continueButton"
              onPress={() => runConsentSequence(navigation)}
            />
            <Text preset="subheadline" color="white" style={styles.footnote}>
              Continuing will grant permission for Lagunex to provide a unique & personalized experience. You
              can change this option later in the settings app.
            </Text>
          </View>
        </ScrollView>
      </SafeAreaView>
    </Gradient>
  );
}

/**
 * With flexGrow the content fills at least the screen, which gives space-evenly some room to
 * share, yet it can grow longer and scroll when the text is large. The fill style also serves the
 * text of each item, which takes the width that its tile leaves, so a change to it reaches further
 * than the page's frame.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-evenly', gap: presets[4], padding: presets[4] },
  items: { gap: presets[5] },
  item: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  tile: {
    padding: presets[2] + presets[1],
    borderRadius: radius.lg,
    backgroundColor: colors['whiteAlpha-12'],
  },
  footer: { gap: presets[3] },
  footnote: { textAlign: 'center' },
});
