/*
 * Shows a row of up to three access photos and opens a full-screen viewer at the one that was
 * tapped. The row and the viewer share one piece of state, holding whether the viewer is open and
 * at which index. Since the row is the start of the same array that the viewer gets, an index in
 * one is valid in the other.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ImageLightbox } from '@/components';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import type { Reservation } from '@/domain/reservations/reservationDetails';

const SHOWN = 3;

type Props = { photos: Reservation['poolPrivate']['access_photos'] };

/** The first three; the viewer has them all. */
export function AccessPhotos({ photos }: Props) {
  // On a window 390 wide this gives 390 / 3 - 20 = 110. Three such photos and two gaps of 10 take
  // 350, which leaves 20 on either side.
  const width = useWindowDimensions().width / SHOWN - 20;
  const [viewer, setViewer] = useState({ isOpen: false, index: 0 });
  // Zero or negative when all photos fit, and then no veil is drawn. With five photos it is 2, and
  // the veil on the third reads +3, as that photo is covered too.
  const hidden = photos.length - SHOWN;

  return (
    <>
      <View style={styles.row}>
        {photos.slice(0, SHOWN).map(({ id, image_url }, index) => (
          <Touchable
            key={id}
            aria-label={`Photo ${index + 1} of ${photos.length}`}
            onPress={() => setViewer({ isOpen: true, index })}
            style={[styles.photo, { width }]}
          >
            {/* The other one would log the address of a photo that does not load. */}
            <ResponsiveImageV2 source={image_url} containerStyle={StyleSheet.absoluteFill} />
            {hidden > 0 && index === SHOWN - 1 && (
              <View style={styles.veil}>
                <Text preset="title-4" color="white">
                  {/* Counting the one beneath. */}+{hidden + 1}
                </Text>
              </View>
            )}
          </Touchable>
        ))}
      </View>
      <ImageLightbox
        visible={viewer.isOpen}
        setVisible={(isOpen) => setViewer({ ...viewer, isOpen })}
        images={photos.map(({ image_url: url }) => ({ url }))}
        initialIndex={viewer.index}
        formatCounter={(position, count) => `${position} of ${count}`}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // As much as three photos leave free between the margins of the page.
  row: { flexDirection: 'row', gap: 10, marginTop: presets[1] },
  photo: {
    flexShrink: 1,
    height: 68,
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors['blackAlpha-full']}99`,
  },
});
