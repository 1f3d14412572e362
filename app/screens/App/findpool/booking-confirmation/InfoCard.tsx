/*
 * Draws a tinted card with a header and a list of rows, each an icon beside its text. Callers
 * build the rows, and the text may be a string or nested elements, since it is placed inside a
 * Text.
 */
import { Text } from 'korvane';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type IconName, LagunexSvg } from '@/components';
import { getStyles } from './getStyles';

/**
 * The icon is also the React key of its row, so one card must not use the same icon twice.
 */
export type InfoRow = { icon: IconName; text: ReactNode };

type Props = {
  header: string;
  weight?: 'semibold' | 'bold';
  rows: readonly InfoRow[];
  /** Draws lines between the rows. */
  isRuled?: boolean;
};

/**
 * A line goes above each row but the first: three ruled rows get two lines.
 */
export function InfoCard({ header, weight = 'bold', rows, isRuled = false }: Props) {
  const styles = getStyles(useSafeAreaInsets());

  return (
    <View style={styles.inviteInfoCard}>
      <Text weight={weight}>{header}</Text>
      {rows.map(({ icon, text }, index) => (
        <Fragment key={icon}>
          {isRuled && index > 0 && <View style={styles.inviteInfoSeparator} />}
          <View style={styles.inviteInfoRow}>
            <LagunexSvg icon={icon} width={24} height={24} color={styles.inviteTermsLink.color} />
            <Text preset="subheadline" style={styles.inviteInfoText}>
              {text}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}
