/*
 * Draws the right item of a header, as a glyph or as a caption depending on `rightType`. It is
 * disabled while `loading`, and a press without an `onRightPress` does nothing.
 */
import { HeaderButton } from '@/components/frames/HeaderButton';
import { RightButtonV2 } from './captions';
import { GLYPH_LABELS, isGlyphName, NavGlyph } from './NavGlyph';
import type { ScaffoldHeaderProps } from './ScreenLayoutProps';

export function RightButton({
  rightType,
  rightPreset,
  buttonContained,
  loading,
  onRightPress,
}: ScaffoldHeaderProps & { rightType: string }) {
  // Decided once for both the label and the drawing, so that 'close' is read out as "Close"
  // wherever its glyph is drawn.
  const isGlyph = isGlyphName(rightType);

  return (
    <HeaderButton
      aria-label={isGlyph ? GLYPH_LABELS[rightType] : rightType}
      disabled={loading}
      onPress={() => onRightPress?.()}
    >
      {isGlyph ? (
        <NavGlyph name={rightType} contained={buttonContained} />
      ) : (
        <RightButtonV2 caption={rightType} preset={rightPreset} />
      )}
    </HeaderButton>
  );
}
