/*
 * Draws one hour of a day as a button, its time above its am or pm, styled by where the hour
 * stands in the chosen stretch. A press runs the caller's handler or, where there is a hint, opens
 * a popover with the hint's words. A coloured band behind the buttons joins the hours of the
 * stretch, and the hours inside it turn transparent to let it show.
 */
import { colors, radius, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, Popover, type PopoverHandle } from '@/components';
import type { TimeCell } from './generateTimeSlots';

/**
 * The band reaches left by exactly this much, so a row of these cells needs the same gap between
 * them, or the stretch would show breaks.
 */
export const HOUR_GAP = moderateScale(8);
export const HOUR_HEIGHT = moderateScale(50);

/** Where an hour stands in the chosen stretch. */
export type HourPlace = 'start' | 'end' | 'inside' | 'only';

export type Hint = { words: string; ms: number };

type Props = {
  cell: TimeCell;
  place?: HourPlace;
  /** The row begins or ends with it. */
  edge?: 'left' | 'right';
  /** The hour can't be chosen, and is crossed out. */
  isStruck: boolean;
  /** Shown on a press: why the hour can't be chosen. */
  hint?: Hint;
  /**
   * A hint takes the press in its place. With neither of them the button is disabled.
   */
  onPress?(): void;
};

export function TimeItem({ cell, place, edge, isStruck, hint, onPress }: Props) {
  const popover = useRef<PopoverHandle>(null);
  // Only the ends of a stretch, or a lone hour, are filled. From 9 to 10:30, the hours 9 and 10:30
  // are, while 9:30 and 10 show just the band.
  const isChosen = !!place && place !== 'inside';
  // Being chosen goes first, so an hour that is also struck stays white on the filled background.
  const color = isChosen ? 'white' : isStruck ? 'gray-1' : 'text-primary';
  const line = isStruck && styles.struckText;

  // The press opens the popover through its ref, which is set only because the same hint also
  // wraps this button in the popover below.
  const button = (
    <Touchable
      aria-label={`${cell.time} ${cell.amPm.toUpperCase()}`}
      aria-pressed={isChosen}
      disabled={!onPress && !hint}
      onPress={hint ? () => popover.current?.show(hint.ms) : onPress}
      style={[
        styles.cell,
        isStruck && styles.struck,
        place === 'inside' && styles.inside,
        isChosen && styles.chosen,
        place === 'start' && edge !== 'right' && styles.squareRight,
        place === 'end' && edge !== 'left' && styles.squareLeft,
      ]}
    >
      <Text
        preset="subheadline"
        weight={isChosen ? 'bold' : 'semibold'}
        color={color}
        {...fitting}
        style={line}
      >
        {cell.time}
      </Text>
      <Text preset="subheadline-small" color={color} {...fitting} style={line}>
        {cell.amPm.toUpperCase()}
      </Text>
    </Touchable>
  );

  // The band comes before the button and so lies beneath it. A start draws none: the next hour's
  // band reaches back to its squared right side. At the left edge of a row there is no gap to
  // cross, so an inside hour rounds its band there and an end needs none.
  return (
    <View style={styles.place}>
      {/* Reaches over the gap before it, so that the chosen stretch reads as one band. */}
      {(place === 'inside' || (place === 'end' && edge !== 'left')) && (
        <View
          style={[
            styles.band,
            edge === 'left' ? styles.roundLeft : styles.overGap,
            edge === 'right' && styles.roundRight,
          ]}
        />
      )}
      {hint ? (
        <Popover ref={popover} content={hint.words} style={styles.place}>
          {button}
        </Popover>
      ) : (
        button
      )}
    </View>
  );
}

const fitting = { maxFontSizeMultiplier: 1.2, numberOfLines: 1 } as const;

/**
 * The later entry of a style list wins, so the accent border of a chosen hour replaces the
 * transparent one of a struck hour.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  band: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: colors['accent-100'],
  },
  cell: {
    flex: 1,
    minHeight: HOUR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.sm,
    backgroundColor: colors.white,
  },
  struck: { borderColor: colors.transparent },
  struckText: { textDecorationLine: 'line-through', opacity: 0.55 },
  inside: { borderColor: colors.transparent, backgroundColor: colors.transparent },
  chosen: { borderColor: colors['border-accent'], backgroundColor: colors['background-accent'] },
  squareRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  squareLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  overGap: { left: -HOUR_GAP },
  roundLeft: { borderTopLeftRadius: radius.sm, borderBottomLeftRadius: radius.sm },
  roundRight: { borderTopRightRadius: radius.sm, borderBottomRightRadius: radius.sm },
});
