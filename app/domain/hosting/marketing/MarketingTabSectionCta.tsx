import { Card, colors, presets, radius, Text, Touchable } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, SkeletonLoader } from '@/components';
import { PromoPill } from '@/domain/hosting/promo-codes/PromoPill';

type Props = {
  title: string;
  subtitle: string;
  icon: IconName;
  onPress(): void;
  /** Whether the tool behind the card is active. Undefined while that is not known. */
  isActive?: boolean;
  /** Shows a badge that says whether the tool is active. */
  showBadge?: boolean;
  /** Shows "new" in its place until the tool is active. */
  showNewBadge?: boolean;
  /** Where the card leads is not known yet. */
  busy?: boolean;
};

/** One of the tools with which a host promotes a listing. */
export const MarketingTabSectionCta = ({ title, subtitle, icon, onPress, busy, ...badges }: Props) => (
  <Touchable disabled={busy} aria-busy={busy} onPress={onPress}>
    <Card style={styles.card}>
      <LagunexSvg icon={icon} />
      <View style={styles.words}>
        <CardBadge {...badges} />
        <Text preset="headline">{title}</Text>
        <Text preset="subheadline-small" color="secondary">
          {subtitle}
        </Text>
      </View>
      {busy ? (
        <ActivityIndicator color={colors['accent-500']} />
      ) : (
        <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
      )}
    </Card>
  </Touchable>
);

function CardBadge({
  isActive,
  showBadge,
  showNewBadge,
}: Pick<Props, 'isActive' | 'showBadge' | 'showNewBadge'>) {
  if (showNewBadge && !isActive) return <PromoPill text="New" />;
  if (!showBadge) return null;
  if (isActive === undefined) return <SkeletonLoader width={56} height={PILL_HEIGHT} style={styles.pill} />;
  return isActive ? (
    <PromoPill text="Active" />
  ) : (
    <PromoPill text="Inactive" color="secondary" background="gray-2" />
  );
}

/** The height of a `PromoPill`, for the skeleton that it replaces. */
const PILL_HEIGHT = 22;

const styles = StyleSheet.create({
  pill: { borderRadius: radius.full },
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1, alignItems: 'flex-start', gap: presets[1] },
});
