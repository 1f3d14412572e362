/*
 * Shows a bottom sheet with a picture, a short text and two ways on: reading the photo guide or
 * uploading photos at once. The parent presents and dismisses it through forwardRef. The listing
 * type from the onboarding store decides both the picture and the wording. The buttons only call
 * their handlers, so closing this sheet before the next thing opens is up to the parent.
 */
import { Image } from 'expo-image';
import { Button, colors, presets, radius, Typography } from 'korvane';
import onboardingPhotos from 'korvane/assets/onboarding/onboarding-photos.webp';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import gallery from '@/assets/gallery/gallery.webp';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { Grip } from '@/components/sheet/parts/Grip';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { isPool } from '@/domain/listing-onboarding/isPool';

/**
 * Written for pools. It goes through wordForSpace with the listing type before it is shown, so a
 * change of wording here has to suit that replacement too.
 */
const INTRODUCTION =
  'Guests love to imagine how special their day could be in your space. ' +
  'Follow the steps in this guide to capture what makes your pool special.';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  openPhotGuide(): void;
  uploadPhoto(): void;
};

/** Introduces the photo guide to a host who has no photos yet. */
export function PhotoGuideInfoSheet({ forwardRef, openPhotGuide, uploadPhoto }: Props) {
  // Read through a hook, so the picture and the text follow the type if it changes while the sheet
  // is mounted.
  const listingType = useOnboardingListingType();
  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      backdropBehavior="close"
      handleComponent={Grip}
      accessibilityLabel="Photo guide"
    >
      <View style={styles.body}>
        <View style={styles.panel}>
          <Image
            source={isPool(listingType) ? onboardingPhotos : gallery}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
        <View style={styles.words}>
          <Typography role="heading" variant="title" size="lg">
            Capture epic photos like a pro host.
          </Typography>
          <Typography color="secondary">{wordForSpace(INTRODUCTION, listingType)}</Typography>
        </View>
        <View style={styles.ways}>
          <Button fullWidth size="lg" buttonStyle="capsule" onPress={openPhotGuide}>
            See photo guide
          </Button>
          <Button fullWidth size="lg" variant="ghost" buttonStyle="capsule" onPress={uploadPhoto}>
            Upload photos now
          </Button>
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The panel clips its content, which keeps the tilted picture within the rounded corners. The
 * picture takes its height from its width: in a panel 300 wide it is 216 wide and about 154 high.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], padding: presets[3], paddingTop: 0 },
  panel: {
    alignItems: 'center',
    paddingVertical: presets[3],
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  picture: { width: '72%', aspectRatio: 1.4, transform: [{ rotate: '-3deg' }] },
  words: { gap: presets[2] },
  ways: { gap: presets[1] },
});
