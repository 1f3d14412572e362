import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { LinedFooter } from '@/components/frames/LinedFooter';

type Props = {
  primaryCta: string;
  secondaryCta?: string;
  handlePrimaryCta(): void;
  handleSecondaryCta?(): void;
  /** Which of the buttons ends the membership. */
  redCta?: 'primary' | 'secondary';
  /** Stays until the next press: it may be about money. */
  problem?: string;
  /** Neither button can be pressed meanwhile. */
  loading: boolean;
  /** The primary button doesn't know yet where it leads. */
  isWaiting?: boolean;
  /** The primary button would agree to something unknown. */
  isPrimaryOff?: boolean;
};

export function Footer({
  primaryCta,
  secondaryCta,
  handlePrimaryCta,
  handleSecondaryCta,
  redCta,
  problem,
  loading,
  isWaiting,
  isPrimaryOff,
}: Props) {
  const { bottom } = useSafeAreaInsets();

  return (
    <LinedFooter style={[{ paddingBottom: Math.max(bottom, presets[3]) }, loading && styles.dimmed]}>
      {!!problem && <FieldError message={problem} weight="bold" style={styles.problem} />}
      <Button
        preset={redCta === 'primary' ? 'fullWidthRed' : 'fullWidthPrimary'}
        text={primaryCta}
        loading={isWaiting}
        disabled={loading || isPrimaryOff}
        onPress={handlePrimaryCta}
      />
      {!!secondaryCta && handleSecondaryCta && (
        <Button
          preset="fullWidthBare"
          text={secondaryCta}
          textStyle={{ color: colors[redCta === 'secondary' ? 'text-danger' : 'text-secondary'] }}
          disabled={loading}
          onPress={handleSecondaryCta}
        />
      )}
    </LinedFooter>
  );
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.5 }, problem: { textAlign: 'center' } });
