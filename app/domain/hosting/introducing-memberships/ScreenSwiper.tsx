import { colors, presets, useReducedMotion } from 'korvane';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { ChildlessGradient } from '@/components/decor/Gradient';
import { outOfReach } from '@/components/frames/outOfReach';
import { usePager } from '@/components/pager/usePager';
import { horizontalSpacing } from '@/components/theme/spacing';

export type SwiperSlide = {
  id: number;
  component: ReactNode;
  /** "Next" by default. */
  actionLabel?: string;
  actionDisabled?: boolean;
  /** In place of turning to the next slide. */
  action?(): void;
  /** Runs before the slide turns, and before `action`. */
  extraAction?(): void;
};

export type ScreenSwiperHandle = {
  /** False on the first slide, from which there is no way back. */
  goBack(): boolean;
};

type Props = { ref?: Ref<ScreenSwiperHandle>; screens: SwiperSlide[] };

const FADE = [colors.white, `${colors.white}00`] as const;

/** Slides as wide as the window, over one button that turns them. */
export function ScreenSwiper({ ref, screens }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isCalm = useReducedMotion();
  const [page, setPage] = useState(0);
  const restingPage = useRef(0);

  const { list, listProps } = usePager<SwiperSlide>({
    interval: width,
    onRest(offset) {
      restingPage.current = Math.round(offset / width);
      setPage(restingPage.current);
    },
  });

  function turnTo(next: number) {
    setPage(next);
    list.current?.scrollToOffset({ offset: next * width, animated: !isCalm });
  }

  useImperativeHandle(ref, () => ({
    goBack() {
      if (page > 0) turnTo(page - 1);
      return page > 0;
    },
  }));

  const slide = screens[page];

  function press() {
    // The slide is still on its way, so the press was meant for the last one.
    if (page !== restingPage.current) return turnTo(page);
    slide?.extraAction?.();
    if (slide?.action) slide.action();
    else if (page < screens.length - 1) turnTo(page + 1);
  }

  return (
    <View style={styles.page}>
      <Animated.FlatList
        {...listProps}
        ref={list}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={32}
        data={screens}
        extraData={page}
        initialNumToRender={screens.length}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item, index }) => (
          <View {...outOfReach(index !== page)} style={{ width }}>
            {item.component}
          </View>
        )}
        style={styles.slides}
      />
      <View style={[styles.footer, { paddingBottom: bottom + presets[3] }]}>
        {/* A fade over the last visible line, if a slide scrolls. */}
        <ChildlessGradient colors={FADE} overrideStyle={styles.fade} />
        <Button
          preset="fullWidthBlue"
          text={slide?.actionLabel ?? 'Next'}
          disabled={slide?.actionDisabled}
          onPress={press}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  slides: { flex: 1 },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  fade: {
    position: 'absolute',
    top: -presets[4],
    left: 0,
    right: 0,
    height: presets[4],
    pointerEvents: 'none',
  },
});
