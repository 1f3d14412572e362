import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** A vector drawing that ships with the app. It takes `width`, `height`, `color`, `fill` and `style`. */
export type Drawing = ComponentType<SvgProps>;

type Size = [width: number, height: number];

/** A row of an icon table: its file loads when it is first drawn. One side given, the other follows. */
export function drawing(load: () => { default: Drawing }, [ownWidth, ownHeight]: Size = [24, 24]): Drawing {
  const follow = (side: SvgProps['width'], ratio: number) =>
    side === undefined ? undefined : Number(side) * ratio || undefined;

  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a table loads
  return function LoadedDrawing({ width, height, ...rest }: SvgProps) {
    'use no memo';
    const File = load().default;
    return (
      <File
        {...rest}
        width={width ?? follow(height, ownWidth / ownHeight) ?? ownWidth}
        height={height ?? follow(width, ownHeight / ownWidth) ?? ownHeight}
      />
    );
  };
}
