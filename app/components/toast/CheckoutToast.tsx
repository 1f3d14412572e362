/*
 * Draws the checkout's toasts: a glyph, one line of words and a close button on a wide card. The
 * two exported components fill in what the request left out, and `CheckoutContainer` draws the
 * result. A request may bring its own glyph, and the types tie its name to the icon set that has
 * it.
 */
import { colors } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { GlyphProps } from '@/components/icon/GlyphIcon';
import { OutlineGlyphIcon, type OutlineGlyphName } from '@/components/icon/OutlineGlyphIcon';
import { StrokeGlyphIcon, type StrokeGlyphName } from '@/components/icon/StrokeGlyphIcon';
import type { SystemGlyphName } from '@/components/icon/SystemGlyphIcon';
import { Text } from '@/components/text/Text';
import { moderateScale, verticalScale } from '@/components/theme/scaling';
import { ToastCard } from './ToastCard';
import type { ToastDrawingProps } from './ToastDrawingProps';

type GlyphOf<Name> = { IconSet: ComponentType<GlyphProps<Name>>; iconName: Name };
type Glyph = GlyphOf<OutlineGlyphName> | GlyphOf<StrokeGlyphName> | GlyphOf<SystemGlyphName>;
/**
 * A name without a set must be an outline name, because `chooseGlyph` falls back to that set.
 */
type GlyphChoice = Glyph | { IconSet?: undefined; iconName?: OutlineGlyphName };

declare module '@/core/toast/ToastRequest' {
  interface ToastParameters {
    /**
     * Merged into the shared interface, so that requests of this kind are checked against these
     * parameters.
     */
    checkoutError: GlyphChoice & { iconColor?: string; marginBottom?: number };
  }
}

type Props = ToastDrawingProps<'checkoutError'>;

/**
 * An empty `text1` also gets the standard words, because `||` is used and not `??`.
 */
export function CheckoutError({ text1, props = {}, ...toast }: Props) {
  return (
    <CheckoutContainer
      {...toast}
      text={text1 || 'Error!'}
      glyph={chooseGlyph(props, { IconSet: OutlineGlyphIcon, iconName: 'exclamationcircle' })}
      iconColor={props.iconColor ?? colors['red-500']}
      marginBottom={props.marginBottom}
    />
  );
}

/** Not a kind of the host: a screen draws it itself. */
export function CheckoutSuccess({ text1, props = {}, ...toast }: Props) {
  return (
    <CheckoutContainer
      {...toast}
      text={text1 || 'Success!'}
      glyph={chooseGlyph(props, { IconSet: StrokeGlyphIcon, iconName: 'check' })}
      iconColor={props.iconColor ?? colors['green-500']}
    />
  );
}

/**
 * The name decides. Without one the standard glyph is taken whole, and a set given alone is
 * ignored, as its names need not include the standard one.
 */
function chooseGlyph({ IconSet = OutlineGlyphIcon, iconName }: GlyphChoice, standard: Glyph) {
  // `GlyphChoice` has already paired each set with its own names.
  return (iconName ? { IconSet, iconName } : standard) as GlyphOf<string>;
}

type ContainerProps = ToastDrawingProps & {
  text: string;
  glyph: GlyphOf<string>;
  iconColor: string;
  marginBottom?: number;
};

function CheckoutContainer({ text, glyph, iconColor, marginBottom, isVisible, hide }: ContainerProps) {
  // With no margin given, a window 812 high lifts the card by about 131 - 42 = 90. A margin of 0
  // counts as given and puts the card about 42 lower than the host would.
  const lift = (marginBottom ?? verticalScale(110)) - verticalScale(35);

  return (
    <ToastCard wide message={text} isVisible={isVisible} onEscape={hide} style={{ marginBottom: lift }}>
      <glyph.IconSet name={glyph.iconName} color={iconColor} size={moderateScale(25)} />
      <Text weight="regular" text={text} style={styles.text} />
      <OutlineGlyphIcon
        name="close"
        size={moderateScale(20)}
        color={colors['blackAlpha-45']}
        onPress={() => hide()}
      />
    </ToastCard>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, lineHeight: 22 },
});
