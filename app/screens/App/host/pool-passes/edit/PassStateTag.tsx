/*
 * Tells at a glance whether a launched pass is on sale. The success colours mark an active pass;
 * whatever is neither draft nor active falls through to the neutral inactive tag, so a new state
 * would read as inactive too.
 */
import { colors, poolPassesDetails, Tag } from 'korvane';
import { StyleSheet } from 'react-native';
import { PassState } from '@/core/enums/passes';

/** None for a pass that was never launched. */
export function PassStateTag({ state }: { state: PassState }) {
  if (state === PassState.DRAFT) return null;
  return state === PassState.ACTIVE ? (
    <Tag label={poolPassesDetails.statusActive} style={styles.active} labelStyles={styles.activeLabel} />
  ) : (
    <Tag label={poolPassesDetails.statusInactive} style={styles.inactive} />
  );
}

const styles = StyleSheet.create({
  active: { backgroundColor: colors['background-success-subtle'] },
  activeLabel: { color: colors['text-success-on-success'] },
  inactive: { backgroundColor: colors['background-quaternary'] },
});
