/*
 * Congratulates a host in a sheet once passes can be bought, and lists what follows. The parent
 * owns the sheet through the ref it passes in, and the button and the system's request to close
 * both end in the same callback. In a low window the picture and the gaps shrink to leave room for
 * the text and the button.
 */
import { Image } from 'expo-image';
import { colors, presets, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, horizontalSpacing, LagunexSvg, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { CentredText } from '@/components/text/CentredText';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';

/**
 * Also the sheet's accessibility label, so screen readers announce the same words.
 */
const TITLE = 'Guests can now purchase your Passes';
/**
 * Each text serves as the key of its row, so no two may be alike.
 */
const WHAT_FOLLOWS = [
  "We'll market your Pass at checkout",
  "You'll get notified of purchases",
  'Guests using passes still need to book',
  'Deactivate Passes at anytime',
];

/**
 * Nothing here presents or dismisses the sheet. The parent does that through sheetRef, and
 * onConfirm has to close it, since dragging it away is switched off.
 */
type Props = { sheetRef: RefObject<SheetHandle | null>; onConfirm(): void };

/** Says that a host's first passes are on sale. Only its button closes it, or the phone's back button. */
export function MembershipActivatedSheet({ sheetRef, onConfirm }: Props) {
  // Added to the body's lower padding because the button is the last element. With an inset of 34,
  // the space below it is 34 plus presets[3].
  const { bottom } = useSafeAreaInsets();
  // Lowers the picture from 300 to 116 and switches the body to the tight style.
  const isLow = useIsLowWindow();

  return (
    <CustomSheet
      sheetRef={sheetRef}
      hideHandle
      hideSpacing
      enableGestureToClose={false}
      onRequestClose={onConfirm}
      accessibilityLabel={TITLE}
    >
      <Image
        aria-hidden
        source={require('@/assets/hosting/passes-on-sale.webp')}
        contentFit="cover"
        style={{ height: isLow ? 116 : 300 }}
      />
      <View style={[styles.body, isLow && styles.tight, { paddingBottom: bottom + presets[3] }]}>
        <View role="heading">
          <CentredText preset="title-2" weight="extrabold" color="blue">
            Congrats!
          </CentredText>
          <CentredText preset="title-3" weight="extrabold">
            {TITLE}
          </CentredText>
        </View>
        <View style={styles.lines}>
          {WHAT_FOLLOWS.map((text) => (
            <View key={text} style={styles.line}>
              <LagunexSvg icon="Check" width={20} height={20} color={colors['accent-500']} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
        <Button preset="fullWidthBlue" text="Amazing!" onPress={onConfirm} />
      </View>
    </CustomSheet>
  );
}

/**
 * The order of the styles on the body matters: tight comes after body and overrides its gap and
 * top padding, while the side padding stays.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  tight: { gap: presets[2], paddingTop: presets[2] },
  lines: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
