/*
 * Presents the rules of messaging fans in a modal sheet while a flag in the sheets store says that
 * they are due. Mounting the inner component opens the sheet and tracks the view; closing the
 * sheet turns the flag off, which unmounts it again. Nothing has to be passed in, so a screen only
 * needs to render it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, Button, horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { userStore } from '@/core/stores/userStore';

/**
 * The 250 characters have to agree with the length that the message field in the last step allows;
 * a test compares the two. Titles serve as keys, so they must differ.
 */
const RULES = [
  { title: 'Keep it chill', text: 'Each group of fans can receive one announcement per week' },
  { title: 'Keep it short', text: 'Keep announcements to a maximum of 250 characters' },
  {
    title: 'Use valuable promos',
    text: 'Higher discounts and longer expiration windows increase the chances of getting a guest to book',
  },
];

/** The rules of messaging fans. They come by themselves until closed once on this phone. */
export function FansIntroSheet() {
  const isDue = useSheetsStore((state) => state.showFansMessageIntro);
  return isDue && <Rules />;
}

/**
 * A component of its own, so that its effect runs when the rules become due rather than whenever
 * the screen mounts.
 */
function Rules() {
  const sheet = useRef<SheetHandle>(null);

  useEffect(() => {
    sheet.current?.present();
    SegmentService.client?.fansRulesBottomSheetViewed({});
  }, []);

  // Bound to the closing of the sheet and not to the button, which merely dismisses it; a tap on
  // the backdrop settles the matter as well. The flag is saved with the user's ID, or under 'user'
  // when nobody is signed in.
  const settle = () =>
    useSheetsStore.getState().setShowFansMessageIntro(false, userStore.getState().user?.id ?? 'user');

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      accessibilityLabel="Messaging rules!"
      snapPoints={['85%']}
      wavePreset="waveOnly"
      backdropBehavior="close"
      onClose={settle}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.body}>
        <View style={styles.heading}>
          <LagunexSvg icon="AbandonCartMsg" width={104} height={104} />
          <Text role="heading" preset="title-2" style={styles.centred}>
            Messaging rules!
          </Text>
          <Text color="secondary" style={styles.centred}>
            With great power comes great responsibility.
          </Text>
        </View>
        {RULES.map(({ title, text }) => (
          <View key={title} style={styles.rule}>
            <Text aria-hidden weight="bold" color="blue">
              •
            </Text>
            <View style={styles.words}>
              <Text weight="bold">{title}</Text>
              <Text color="secondary">{text}</Text>
            </View>
          </View>
        ))}
      </BottomSheetScrollView>
      <View style={styles.footer}>
        <Button preset="fullWidthPrimary" text="Got it" onPress={() => sheet.current?.dismiss()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[4] },
  heading: { alignItems: 'center', gap: presets[2], paddingTop: presets[4], paddingBottom: presets[2] },
  centred: { textAlign: 'center' },
  rule: { flexDirection: 'row', gap: presets[2] },
  words: { flex: 1, gap: presets[1] },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
});
