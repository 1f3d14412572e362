/*
 * Lays out the scrolling part of the offer over a gradient: picture, heading, benefits and the two
 * option cards. The caller owns the selection: `selectedVersion` comes in, `getShownCopy` picks
 * the copy to show, and a press on a card goes out through `onSelectVersion`. The words change
 * only once the caller passes the new version back. The close button lies outside the
 * `ScrollView`, so it stays in place while the content moves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '../controls/IconButton';
import { presets } from '../presets';
import { evenLines } from '../text/evenLines';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { EarlyBirdSpecial } from './EarlyBirdSpecial';
import { SummerPassBenefits } from './SummerPassBenefits';
import { getShownCopy, type SummerPassSelection, type SummerPassVersion } from './SummerPassCopy';
import { SummerPassOption } from './SummerPassOption';

export type SummerPassContentProps = SummerPassSelection & {
  /**
   * Nothing here compares the pressed version with the selected one, so the caller should expect
   * to hear the same version again.
   */
  onSelectVersion: (version: SummerPassVersion) => void;
  /**
   * The close button is drawn even without this, and a press then does nothing.
   */
  onClose?: () => void;
  /** The space above the card's picture; the close button moves with it. */
  paddingTopOverride?: number;
  /** The space under the card's picture. */
  imageMarginBottomOverride?: number;
};

/**
 * The two defaults apply only when a prop is left out or undefined; a 0 is kept. The button's top
 * is 14 less than the padding but at least 16: a padding of 60 puts it at 46, and one of 20 would
 * give 6, so it is held at 16.
 */
export function SummerPassScrollContent({
  illustration,
  passCopy,
  monthlyCopy,
  selectedVersion,
  onSelectVersion,
  onClose,
  paddingTopOverride: paddingTop = 60,
  imageMarginBottomOverride: marginBottom = 28,
}: SummerPassContentProps & { illustration: ReactNode }) {
  // Without a copy, only the gradient, the close button and the picture are drawn. The option
  // cards need both copies, since a single one leaves nothing to choose between.
  const copy = getShownCopy({ selectedVersion, passCopy, monthlyCopy });

  return (
    <LinearGradient
      colors={[colors['pass-scroll-gradient-start'], colors['pass-scroll-gradient-end']]}
      locations={[0.2815, 0.8087]}
      style={styles.area}
    >
      <IconButton
        icon="x"
        variant="secondary"
        size="xs"
        iconColor="whiteAlpha-full"
        accessibilityLabel="Close"
        onPress={() => onClose?.()}
        style={[styles.close, { top: Math.max(paddingTop - 14, 16) }]}
      />
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop }]}
      >
        <View aria-hidden style={[styles.illustration, { marginBottom }]}>
          {illustration}
        </View>
        {copy && (
          <View style={styles.offer}>
            <Typography
              role="heading"
              variant="title"
              size="lg"
              weight="bold"
              color="text-on-inverse-primary"
              style={[styles.title, evenLines]}
            >
              {copy.modalTitle}
            </Typography>
            {copy.earlyBirdSpecial && <EarlyBirdSpecial {...copy.earlyBirdSpecial} />}
            <SummerPassBenefits benefitsText={copy.benefitsText} perks={copy.perks} />
            {passCopy && monthlyCopy && (
              <View role="radiogroup" style={styles.options}>
                <SummerPassOption
                  copy={passCopy}
                  isSelected={selectedVersion === 'summer'}
                  onSelect={() => onSelectVersion('summer')}
                />
                <SummerPassOption
                  copy={monthlyCopy}
                  isSelected={selectedVersion === 'monthly'}
                  onSelect={() => onSelectVersion('monthly')}
                />
              </View>
            )}
          </View>
        )}
      </ScrollView>
    </LinearGradient>
  );
}

/**
 * `close` needs its `zIndex`, because the scroll view comes later in the tree and would otherwise
 * be drawn over the button and take its presses. The picture takes no touches itself.
 */
const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  // Opaque, as the words scroll away beneath it.
  close: { position: 'absolute', right: presets[3], zIndex: 1, backgroundColor: colors['background-accent'] },
  content: { paddingHorizontal: presets[4], paddingBottom: presets[4] },
  illustration: { alignSelf: 'center', pointerEvents: 'none' },
  offer: { gap: presets[3] },
  title: { textAlign: 'center' },
  options: { flexDirection: 'row', gap: 12, marginTop: presets[1] },
});
