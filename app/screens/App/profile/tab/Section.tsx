/*
 * Draws a titled group of rows, with a band above it unless that is hidden. The list goes through
 * `SectionData`, which picks the control by title: the payout title gets a `StripeButton`, any
 * other a `RowButton`. Whatever comes as `children` stands below the list, so a section can add
 * rows or a modal that the list can't describe.
 */
import { presets, Text } from 'korvane';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing } from '@/components';
import { StripeButton } from '@/domain/hosting/payouts/StripeButton';
import { RowButton } from './RowButton';
import { SectionButtonData } from './SectionButtonData';
import { PAYOUT_ROW_TITLE, type SectionRows } from './SectionRow';
import { RowSeparator, SectionSeparator } from './separators';

/**
 * `Partial` lets a section leave out its list, which then counts as empty, and live on `children`
 * alone.
 */
type Props = Partial<SectionDataProps> & {
  title: string;
  style?: StyleProp<ViewStyle>;
  hideSeparator?: boolean;
  /** Rows of their own kind, after those of the list. */
  children?: ReactNode;
};

export function Section({ title, rows = [], setLoading, style, hideSeparator = false, children }: Props) {
  return (
    <View style={style}>
      {!hideSeparator && <SectionSeparator />}
      <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
        {title}
      </Text>
      <SectionData rows={rows} setLoading={setLoading} />
      {children}
    </View>
  );
}

type SectionDataProps = {
  rows: SectionRows;
  /** On while the payout row fetches its link. */
  setLoading?(isLoading: boolean): void;
};

function SectionData({ rows, setLoading }: SectionDataProps) {
  // An absent entry gives neither a row nor a line: of [a, false, b], a draws the line and b, the
  // last, none.
  return rows.map(
    (row, position) =>
      row && (
        <Fragment key={row.title}>
          {row.title === PAYOUT_ROW_TITLE ? (
            <StripeButton testID={row.testID} setLoading={setLoading}>
              <SectionButtonData {...row} />
            </StripeButton>
          ) : (
            <RowButton {...row} />
          )}
          {position < rows.length - 1 && <RowSeparator />}
        </Fragment>
      ),
  );
}

const styles = StyleSheet.create({
  title: { marginHorizontal: horizontalSpacing.midLarge, marginTop: presets[4], marginBottom: presets[1] },
});
