/*
 * Draws a score as a gauge of four segments. The app's status is translated into the one the gauge
 * understands, and a status that is missing or has no translation is drawn as `GOOD`.
 */
import { BookabilityScore } from 'korvane';
import { StyleSheet } from 'react-native';
import type { BookabilityScoreStatus } from '@/core/enums/performance';
import { bookabilityScoreStatusToKorvaneStatus } from '@/domain/hosting/bookabilityScoreStatusToKorvaneStatus';

type Props = { score: number; label?: string; status?: BookabilityScoreStatus; testID: string };

export const BookabilityGauge = ({ score, label = '', status, testID }: Props) => (
  <BookabilityScore
    value={score}
    showGap
    segmentCount={4}
    fallbackLabel={label}
    status={(status && bookabilityScoreStatusToKorvaneStatus[status]) ?? 'GOOD'}
    style={styles.gauge}
    testID={testID}
  />
);

const styles = StyleSheet.create({ gauge: { alignSelf: 'center' } });
