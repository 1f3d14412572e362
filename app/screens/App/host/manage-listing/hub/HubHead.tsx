/*
 * Lays out the title row, the caller's `children` and a progress row in one column. While the
 * title is missing, a skeleton takes its place but the actions are drawn all the same, so they can
 * be used before the title is known. The progress row depends on `completion` alone and goes away
 * at 100.
 */
import { ProgressBar, presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { horizontalSpacing } from '@/components/theme/spacing';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { hostTitleRowStyles } from '@/domain/hosting/header/hostTitleRowStyles';

/**
 * An empty `title` counts as absent too. For `completion`, 0 still shows the bar, since the check
 * is for `undefined` and not for a falsy value.
 */
type Props = {
  /** Absent until the server has told it. */
  title?: string;
  actions: ReactNode;
  /** How much of the listing is set, in percent. */
  completion?: number;
  /** The choice of a listing. */
  children: ReactNode;
};

/** What stands above the hub's tabs. */
export const HubHead = ({ title, actions, completion, children }: Props) => (
  <View style={styles.head}>
    {title ? (
      <HostTitleRow title={title} actions={actions} />
    ) : (
      <View style={hostTitleRowStyles.titleRow}>
        <SkeletonLoader width={180} height={32} style={styles.titleSkeleton} />
        <View style={hostTitleRowStyles.actions}>{actions}</View>
      </View>
    )}
    {children}
    {completion !== undefined && completion < 100 && (
      <View style={styles.completion}>
        <ProgressBar variant="percentage" value={completion} height={6} fillRemainingWidth animateChange />
        <Typography aria-hidden size="sm" weight="semibold" color="text-secondary">
          {`${completion}% complete`}
        </Typography>
      </View>
    )}
  </View>
);

/**
 * `gap` falls only between parts that are drawn, so a hidden progress row leaves no hole.
 */
const styles = StyleSheet.create({
  head: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  titleSkeleton: { borderRadius: 4 },
  completion: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
});
