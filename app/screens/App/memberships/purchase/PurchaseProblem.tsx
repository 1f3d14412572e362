import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldError } from '@/components/form/FieldError';
import type { PremiumOutcome } from './buyPremium';

type Props = {
  /** Of the last press. */
  outcome?: PremiumOutcome;
};

/** Why the last press has bought nothing, or that nobody can tell yet. Only the latter outlives the sheet it stands in. */
export function PurchaseProblem({ outcome }: Props) {
  const [atOpening] = useState(outcome);
  const isNews = outcome !== atOpening || outcome?.isUnheard;
  if (!isNews || !outcome?.message) return null;
  return <FieldError message={outcome.message} weight="bold" style={styles.problem} />;
}

const styles = StyleSheet.create({ problem: { textAlign: 'center' } });
