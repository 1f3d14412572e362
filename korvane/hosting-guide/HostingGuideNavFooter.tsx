import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Button } from '../controls/button/Button';
import { presets } from '../presets';
import { colors } from '../tokens/colors';
import { shadows } from '../tokens/shadows';
import type { GuideLayout } from './GuideLayout';
import type { NavFooterCopy } from './navFooterCopy';
import { FOOTER_BUTTON, FOOTER_PADDING, useFooterHeight } from './useFooterHeight';

const PAGE = colors['background-primary'];

type HostingGuideNavFooterProps = NavFooterCopy & {
  variant?: GuideLayout;
  onNext(): void;
  onBack(): void;
};

export function HostingGuideNavFooter({
  variant,
  onNext,
  onBack,
  showBack,
  nextLabel,
  backLabel,
}: HostingGuideNavFooterProps) {
  const { paddingBottom } = useFooterHeight();
  const isPhone = variant === 'mobile';
  if (!nextLabel) return null;

  return (
    <View style={[styles.footer, { paddingBottom }]}>
      {/* The page fades out before the buttons, and still scrolls beside them. */}
      <LinearGradient
        colors={[`${PAGE}00`, `${PAGE}F2`, PAGE]}
        locations={[0, 0.3, 1]}
        style={[StyleSheet.absoluteFill, styles.fade]}
      />
      <View style={[styles.buttons, !isPhone && styles.wide]}>
        {showBack && (
          <Button
            size={FOOTER_BUTTON}
            variant="secondary"
            buttonStyle="capsule"
            backgroundColor="background-elevated"
            onPress={() => onBack()}
            style={styles.back}
          >
            {backLabel}
          </Button>
        )}
        <Button
          size={FOOTER_BUTTON}
          buttonStyle="capsule"
          onPress={() => onNext()}
          style={isPhone ? styles.next : styles.wideNext}
        >
          {nextLabel}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { pointerEvents: 'box-none', paddingHorizontal: presets[4], paddingTop: FOOTER_PADDING },
  fade: { pointerEvents: 'none', top: -FOOTER_PADDING },
  buttons: { pointerEvents: 'box-none', flexDirection: 'row', gap: presets[2] },
  wide: { width: '100%', maxWidth: 680, alignSelf: 'center', justifyContent: 'flex-end' },
  back: { minWidth: 104, boxShadow: shadows.card },
  next: { flex: 1 },
  wideNext: { minWidth: 160 },
});
