/*
 * Lays out a header's row: a slot at either end and, with the `default` preset, the title between
 * them. The props decide which items are drawn; the slots then report their measured widths, and
 * these decide whether the title is centred and whether it may wrap. A press on the left item ends
 * in the caller's action, in leaving the onboarding or in going back.
 */
import { presets } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { goBackIfAble } from '@/components/frames/goBackIfAble';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { horizontalSpacing } from '@/components/theme/spacing';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { LeftButtonV2, RightButtonV2 } from './captions';
import { SAVE_AND_EXIT_LABEL } from './leftLabels';
import { DISC_SIZE, GLYPH_LABELS, isGlyphName, NavGlyph } from './NavGlyph';
import type { ScaffoldHeaderProps } from './ScreenLayoutProps';
import { DefaultSubtitle, DefaultTitle } from './titles';

const MARGIN = horizontalSpacing.midLarge;
/** With less room than this, the title gives up the middle for whatever the items leave. */
const MIN_CENTRED_TITLE = 140;
/** With less than this, a second line would break a word in two. */
const MIN_WRAPPING_TITLE = 130;
/**
 * Applies to a button but not to an element passed as `right`. Two buttons at this limit take 92%
 * of the row between them.
 */
const MAX_ITEM_SHARE = 0.46;

type Side = 'left' | 'right';

/** The left item, the right item and, in the plain form, the title between them. */
export function NavRow(props: ScaffoldHeaderProps) {
  const { headerPreset = 'default', rightButtonPositionOnBold = 'up', leftType = 'left', right } = props;
  const isPlain = headerPreset === 'default';
  const isUp = isPlain || rightButtonPositionOnBold === 'up';
  // An explicit `rightType` wins over a text in `right`, even when it is 'none'.
  const rightType = props.rightType ?? (typeof right === 'string' ? right : 'none');

  // When `isUp` is false, a glyph stays on the left but a caption is dropped, and the right slot
  // is left empty.
  const hasLeft = isDrawn(leftType) && (isUp || isGlyphName(leftType));
  // An element takes the slot for itself: `rightType` is then not drawn, whatever it says.
  const ownRight = isUp && typeof right !== 'string' && right;
  const hasRightButton = isUp && !ownRight && isDrawn(rightType);
  // A title keeps the row from being empty only in the plain form, as no other form draws it here.
  const isEmpty = !hasLeft && !ownRight && !hasRightButton && !(isPlain && (props.title || props.subtitle));

  const window = useWindowDimensions();
  const [measuredWidth, setMeasuredWidth] = useState(0);
  // A browser reports no width for a screen that another one covers.
  const width = measuredWidth || window.width;
  // Starting from the usual case spares most titles a jump.
  const [widths, setWidths] = useState({ left: hasLeft ? DISC_SIZE : 0, right: 0 });
  const widest = Math.max(widths.left, widths.right);
  // Centring costs the wider item's width on both sides. In a row of 390 with margins of, say, 20,
  // a widest item of 100 leaves 390 - 240 = 150 and the title is centred; one of 110 leaves 130
  // and it is not.
  const isCentred = isPlain && width - 2 * (MARGIN + widest) >= MIN_CENTRED_TITLE;
  // Counts each item at its own width, without the spacer that centring adds.
  const isTight = width - 2 * MARGIN - widths.left - widths.right < MIN_WRAPPING_TITLE;

  // Handing back the same object for an unchanged width lets React skip the update, so repeated
  // layout reports come to rest.
  const handleNavBarItemLayout = (side: Side, { nativeEvent: { layout } }: LayoutChangeEvent) =>
    setWidths((known) => (known[side] === layout.width ? known : { ...known, [side]: layout.width }));

  // The item is measured in a view of its own, apart from the spacer, because the spacer is worked
  // out from that measurement. With items of 36 and 90, the left spacer is 54 wide and the right
  // one 0. The right slot runs in reverse, so on both sides the spacer lies towards the title.
  const drawSlot = (side: Side, button: ReactNode, element?: ReactNode) => (
    <View style={[styles.slot, styles[side], !!button && styles.clipped]}>
      <View
        onLayout={(event) => handleNavBarItemLayout(side, event)}
        style={!!button && { maxWidth: width * MAX_ITEM_SHARE }}
      >
        {button || element || null}
      </View>
      {/* Makes the two slots equally wide. */}
      <View style={{ width: isCentred ? widest - widths[side] : 0 }} />
    </View>
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
      style={[styles.row, isEmpty && styles.empty, props.headerRowStyle]}
    >
      {drawSlot('left', hasLeft && <LeftButton {...props} leftType={leftType} />)}
      {isPlain && (
        <View style={styles.titles}>
          <DefaultTitle {...props} maxLines={isTight ? 1 : 2} />
          <DefaultSubtitle {...props} />
        </View>
      )}
      {drawSlot('right', hasRightButton && <RightButton {...props} rightType={rightType} />, ownRight)}
    </View>
  );
}

/** An empty caption gets no button: nobody could see what they were pressing. */
const isDrawn = (type: string) => type !== 'none' && type !== '';

/**
 * Expects `leftType` as `NavRow` resolved it, with 'left' already filled in for a missing one.
 */
function LeftButton(props: ScaffoldHeaderProps & { leftType: string }) {
  const { leftType, leftPreset, buttonContained, leftContainedIconSize, leftContainedButtonStyle } = props;
  const onLeftPress = useLeftPress(props);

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

const GUARD_MS = 100;

/** What the left item does. A double tap counts once, or it would go back two screens. */
function useLeftPress({ leftType, onLeftPress, additionalOnLeftPress }: ScaffoldHeaderProps) {
  const isOnboardingV2 = useOnboardingV2();
  // A ref changes at once, whereas state would still look unguarded to a second press that comes
  // before the next render.
  const isGuarded = useRef(false);

  return () => {
    if (isGuarded.current) return;
    isGuarded.current = true;
    // Runs from the press that counted; presses dropped meanwhile do not prolong it.
    setTimeout(() => {
      isGuarded.current = false;
    }, GUARD_MS);

    additionalOnLeftPress?.();
    // The caller's action replaces both defaults. Without one, the "Save & exit" caption leaves
    // only the new onboarding and goes back like any other item elsewhere.
    if (onLeftPress) onLeftPress();
    else if (leftType === SAVE_AND_EXIT_LABEL && isOnboardingV2) navigateOut();
    else goBackIfAble();
  };
}

/**
 * Disabled while `loading`, unlike the left button, so the way back stays open.
 */
function RightButton({
  rightType,
  rightPreset,
  buttonContained,
  loading,
  onRightPress,
}: ScaffoldHeaderProps & { rightType: string }) {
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 60 },
  empty: { minHeight: presets[3] },
  slot: { flexGrow: 1, alignItems: 'center' },
  left: { flexDirection: 'row', paddingLeft: MARGIN, paddingRight: presets[2] },
  right: { flexDirection: 'row-reverse', paddingRight: MARGIN, paddingLeft: presets[2] },
  clipped: { overflow: 'hidden' },
  titles: { flexShrink: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: presets[1] },
});
