import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sizeConfig } from '../controls/button/buttonConfig';
import { presets } from '../presets';

export const FOOTER_BUTTON = 'xl';
export const FOOTER_PADDING = presets[3];

/** The footer floats over the page, which leaves this `height` free below its last lines. */
export function useFooterHeight() {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom, FOOTER_PADDING);
  return { paddingBottom, height: FOOTER_PADDING + sizeConfig[FOOTER_BUTTON].minHeight + paddingBottom };
}
