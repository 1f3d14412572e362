import type { ComponentType } from 'react';
import { type ColorValue, StyleSheet, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** A vector drawing that ships with the app. It takes `width`, `height`, `color`, `fill` and `style`. */
export type Drawing = ComponentType<SvgProps>;

type Size = [width: number, height: number];

/** The colour that a `fill` asks for, if it asks for one. */
export const paintOf = (fill: SvgProps['fill']) =>
  fill === 'none' || fill === 'transparent' ? undefined : fill;

/** A browser would squeeze a bare drawing in a row, and paint its positioned neighbours over it. */
export const likeAView = (style: SvgProps['style']) =>
  StyleSheet.flatten<ViewStyle>([{ flexShrink: 0, position: 'relative' }, style]);

/** A row of an icon table: its file loads when it is first drawn. One side given, the other follows. */
export function drawing(load: () => { default: Drawing }, [ownWidth, ownHeight]: Size = [24, 24]): Drawing {
  const follow = (side: SvgProps['width'], ratio: number) =>
    side === undefined ? undefined : Number(side) * ratio || undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a table loads
  return function LoadedDrawing({ width, height, color, fill, style, ...rest }: SvgProps) {
    'use no memo';
    const File = load().default;
    return (
      <File
        {...rest}
        // Handed on as it is, a fill would flood the drawings that are made of strokes.
        color={color ?? paintOf(fill)}
        width={width ?? follow(height, ownWidth / ownHeight) ?? ownWidth}
        height={height ?? follow(width, ownHeight / ownWidth) ?? ownHeight}
        style={likeAView(style)}
      />
    );
  };
}

/** A square drawing with another size of its own. */
export function sized(Row: Drawing, side: number): Drawing {
  return function SizedDrawing(props: SvgProps) {
    'use no memo';
    return <Row {...props} width={props.width ?? props.height ?? side} />;
  };
}

/** A drawing whose name says its colour. */
export function inked(Row: Drawing, ink: ColorValue): Drawing {
  return function InkedDrawing(props: SvgProps) {
    'use no memo';
    return <Row {...props} color={ink} />;
  };
}
