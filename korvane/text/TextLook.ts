import { createContext } from 'react';
import type { Font, FontWeight } from '../fonts/faces';
import type { TextColor } from '../tokens/namedColors';
import type { TextPreset } from '../tokens/textPresets';

export type TextLook = {
  preset?: TextPreset;
  /** Without it, titles and the headline are bold and the rest is regular. */
  weight?: FontWeight;
  color?: TextColor;
  font?: Font;
};

/** The defaults that a `TextGroup` gives its runs. */
export const GroupLookContext = createContext<TextLook>({});
