/*
 * Shows the picture of a launched pass, cropped to fill a fixed frame, over the colour that
 * belongs to its type.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { passSelectionLaunchedHeroVisuals } from '@/domain/passes/passKindRules';

/**
 * Shared with the skeleton, so that both take up the same room.
 */
export const HERO = { width: 225, height: 146, borderRadius: 18 };

export function LivePassHero({ type }: { type: string }) {
  const { imageSource, heroFill } = passSelectionLaunchedHeroVisuals(type);

  return (
    <View aria-hidden style={[styles.frame, { backgroundColor: heroFill }]}>
      <Image source={imageSource} contentFit="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...HERO, overflow: 'hidden' },
});
