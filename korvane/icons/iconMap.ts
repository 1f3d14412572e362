import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ICON_FILES } from './iconFiles';
import type { IconName } from './iconNames';

/** The bare drawings by name, each loaded when it is read. Their `color` is a value, not a token. */
export const ICON_MAP: Readonly<Record<IconName, ComponentType<SvgProps>>> = Object.create(
  null,
  Object.fromEntries(
    Object.entries(ICON_FILES).map(([name, load]) => [name, { enumerable: true, get: () => load().default }]),
  ),
);
