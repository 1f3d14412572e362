/*
 * Draws a bottom sheet that invites a host to list another kind of space, with one button that
 * accepts and one that declines. The parent owns the sheet through `sheetRef` and opens it from
 * outside, as nothing here presents it. Both buttons and the close request dismiss through that
 * same ref, and accepting also starts the listing flow. `isGlobal` changes only words: the title,
 * the small line above it and the label of the second button.
 */
import { Button, presets } from 'korvane';
import type { RefObject } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { BoldedText } from '@/components/text/BoldedText';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import {
  CreateListingNavigationEntry,
  useNavigateToCreateListing,
} from '@/domain/hosting/useNavigateToCreateListing';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  /** The sheet has opened by itself, and not after a pool has gone off season. */
  isGlobal?: boolean;
  /** Once for each time that it was shown, whichever button the host took. */
  onDismiss?(): void;
};

/** Asks a host for a space that is good in the cold, too. The phone's back button is a no, as is the second button. */
export function ListAnNivloSheet({ sheetRef, isGlobal = false, onDismiss }: Props) {
  // Added to the padding under the buttons, so that they stay clear of the system's bar at the
  // bottom: an inset of 34 gives 34 plus `presets[3]`.
  const { bottom } = useSafeAreaInsets();
  const isLow = useIsLowWindow();
  const createListing = useNavigateToCreateListing(CreateListingNavigationEntry.Intro);
  // Both the visible heading and the sheet's accessibility label, so a screen reader says what is
  // drawn.
  const title = isGlobal ? 'Earn more this winter' : 'Earn more this winter with an Nivlo';

  // Does nothing while the ref is empty. `onDismiss` is handed to the sheet and not called here,
  // since a second call could count one showing twice.
  const decline = () => sheetRef.current?.dismiss();

  // Navigating doesn't touch `sheetRef`, so without the dismissal nothing on this path would close
  // the sheet.
  function accept() {
    sheetRef.current?.dismiss();
    createListing();
  }

  return (
    <CustomSheet
      sheetRef={sheetRef}
      hideHandle
      hideSpacing
      enableGestureToClose={false}
      accessibilityLabel={title}
      onRequestClose={decline}
      onDismiss={onDismiss}
    >
      <Image
        aria-hidden
        source={require('@/assets/listing-availability/list-an-nivlo.webp')}
        fadeDuration={0}
        style={[styles.picture, isLow && styles.low]}
      />
      <View style={[styles.words, { paddingBottom: bottom + presets[3] }]}>
        {!isGlobal && (
          <CentredText preset="subheadline" weight="bold" color="blue">
            NEW LISTING TYPE
          </CentredText>
        )}
        <CentredText role="heading" preset="title-3" weight="extrabold">
          {title}
        </CentredText>
        <BoldedText
          description="Lagunex is launching a winter focused category called *Nivlos* to help people escape the cold and keep the fun going."
          style={styles.centred}
        />
        <BoldedText
          description="*Want to list an Nivlo?* nivlos are hot tubs, heated pools, indoor pools, saunas & cold plunges or any experience that will help people escape the cold!"
          style={styles.centred}
        />
        <View style={styles.buttons}>
          <Button size="xl" variant="primary" buttonStyle="capsule" fullWidth onPress={accept}>
            List an Nivlo
          </Button>
          <Button
            size="xl"
            variant="ghost"
            buttonStyle="capsule"
            fullWidth
            labelColor="text-secondary"
            onPress={decline}
          >
            {isGlobal ? 'No thank you' : "I don't have an Nivlo"}
          </Button>
        </View>
      </View>
    </CustomSheet>
  );
}

/**
 * Both ratios are width over height, so the height follows from the width: a picture 400 wide is
 * 240 high, or 128 with `low`, which comes later in the style array and so wins.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 1 / 0.6 },
  // The sheet has no cross, so its buttons should be in sight.
  low: { aspectRatio: 1 / 0.32 },
  words: { gap: presets[2], paddingTop: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1], paddingTop: presets[3] },
});
