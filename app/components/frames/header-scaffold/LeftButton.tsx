/*
 * Draws the left item of a header: a glyph when `leftType` is a glyph's name, otherwise that text
 * as a caption. Both forms share the press handler from `useLeftPress`.
 */
import { HeaderButton } from '@/components/frames/HeaderButton';
import { LeftButtonV2 } from './captions';
import { GLYPH_LABELS, isGlyphName, NavGlyph } from './NavGlyph';
import type { ScaffoldHeaderProps } from './ScreenLayoutProps';
import { useLeftPress } from './useLeftPress';

export function LeftButton(props: ScaffoldHeaderProps & { leftType: string }) {
  const { leftType, leftPreset, buttonContained, leftContainedIconSize, leftContainedButtonStyle } = props;
  const onLeftPress = useLeftPress(props);

  // The check also narrows `leftType` to a key of `GLYPH_LABELS`, which the lookup needs. A
  // caption serves as its own label.
  return isGlyphName(leftType) ? (
    <HeaderButton aria-label={GLYPH_LABELS[leftType]} onPress={onLeftPress}>
      <NavGlyph
        name={leftType}
        contained={buttonContained}
        containedSize={leftContainedIconSize}
        style={leftContainedButtonStyle}
      />
    </HeaderButton>
  ) : (
    <HeaderButton aria-label={leftType} onPress={onLeftPress}>
      <LeftButtonV2 caption={leftType} preset={leftPreset} />
    </HeaderButton>
  );
}
