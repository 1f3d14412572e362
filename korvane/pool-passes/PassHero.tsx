/*
 * Shows the picture of a pass type on a coloured ground, and the type's icon once that picture has
 * failed to load. Source, ground and icon are all looked up by `type` in the tables of passKinds.
 * The frame is hidden from screen readers.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { normalizeImageSource } from '../styles/normalizeImageSource';
import { colors } from '../tokens/colors';
import type { PassSelectionCardType } from './PassSelectionCardType';
import { HERO_FILL, HERO_IMAGE_BY_TYPE, PASS_KINDS } from './passKinds';

type Props = { type: PassSelectionCardType; launched?: boolean; rotated?: boolean };

export function PassHero({ type, launched, rotated }: Props) {
  const { source, uri } = normalizeImageSource(HERO_IMAGE_BY_TYPE[type]);
  // Holds the address that failed rather than a flag, so a change to a type with another picture
  // tries to load again. Types that share a picture share its failure: after EARLY_BIRD fails,
  // WEEKDAY shows its icon at once.
  const [failedUri, setFailedUri] = useState<string>();
  const fill = HERO_FILL[type][launched ? 'launched' : 'unlaunched'];

  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: colors[fill] }]}>
      {failedUri === uri ? (
        <Icon name={PASS_KINDS[type].icon} width={56} color="whiteAlpha-80" />
      ) : (
        <Image
          source={source}
          contentFit="cover"
          transition={150}
          onError={() => setFailedUri(uri)}
          style={[StyleSheet.absoluteFill, rotated && styles.rotated]}
        />
      )}
    </View>
  );
}

/**
 * The clipping cuts the picture to the rounded corners, also when it is tilted; the ground itself
 * stays level.
 */
const styles = StyleSheet.create({
  frame: {
    width: 225,
    height: 146,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    overflow: 'hidden',
  },
  rotated: { transform: [{ rotate: '1.5deg' }] },
});
