/*
 * Lays the pages side by side on a strip and moves that strip behind a clipped window. Swipes,
 * arrows and accessibility actions all end in turn, which moves the strip and tells the owner, who
 * passes the new page back. The strip's shared values also drive the fading of the backdrop and
 * the bar.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedStyle } from 'react-native-reanimated';
import { PageArrows } from '@/components/media/PageArrows';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { useStrip } from './useStrip';
import { type LightboxItem, ZoomPage } from './ZoomPage';

const GAP = presets[3];
/** How far the strip follows a pull beyond its ends. */
const GIVE = 0.3;

type Props = {
  items: LightboxItem[];
  page: number;
  /** Off while the viewer leaves. */
  isOpen: boolean;
  isResponsiveImage: boolean;
  backdropColor: string;
  onChange(page: number): void;
  /** A picture was dragged off the screen. */
  onDrop(): void;
  /** Lies over the pictures, and fades with the backdrop as one is dragged away. */
  bar: ReactNode;
};

export function ZoomPager({
  items,
  page,
  isOpen,
  isResponsiveImage,
  backdropColor,
  onChange,
  onDrop,
  bar,
}: Props) {
  const { width } = useWindowDimensions();
  const height = useScreenHeight();
  // With no items this is -1, and turn then refuses every page.
  const last = items.length - 1;
  // The page is read here just as the starting place. A later change of it does not move the
  // strip; turnTo has to.
  const strip = useStrip(page, items.length, width + GAP);
  const { place, drop, pitch, turnTo } = strip;

  // A swipe has already set the strip moving when it gets here, and is sent to the same page
  // again. For arrows and accessibility actions this is the first move.
  function turn(next: number) {
    if (next < 0 || next > last) return;
    turnTo(next);
    onChange(next);
  }

  // At place -0.5 the inside part is 0 and shown is -0.15, so with a pitch of 400 the strip
  // follows a pull of 200 points by 60.
  const stripStyle = useAnimatedStyle(() => {
    const inside = clamp(place.get(), 0, last);
    const shown = inside + (place.get() - inside) * GIVE;
    return { transform: [{ translateX: -shown * pitch }, { translateY: drop.get() }] };
  });
  // Clear after half the height, up or down: at a height of 800, a drop of 200 leaves 0.5.
  const shadeStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(1, Math.abs(drop.get()) / (height / 2)),
  }));

  // Just the current page and its direct neighbours are mounted, enough for a swipe of one page.
  // The backdrop lies outside the strip, so it fades without moving.
  return (
    <GestureHandlerRootView style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, shadeStyle]} />
      <Animated.View style={[StyleSheet.absoluteFill, stripStyle]}>
        {items.map(
          (item, index) =>
            Math.abs(index - page) <= 1 && (
              <ZoomPage
                // biome-ignore lint/suspicious/noArrayIndexKey: a photo may be there twice
                key={`${item.url}_${index}`}
                item={item}
                index={index}
                isShowing={isOpen && index === page}
                isResponsiveImage={isResponsiveImage}
                room={{ width, height }}
                strip={strip}
                onTurn={turn}
                onDrop={onDrop}
              />
            ),
        )}
      </Animated.View>
      <Animated.View style={[styles.bar, shadeStyle]}>{bar}</Animated.View>
      <PageArrows page={page} count={items.length} onTurn={(step) => turn(page + step)} />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignSelf: 'stretch', overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
