/*
 * Turns a list of rows into controls with lines between them. The title alone decides the control:
 * `PAYOUT_ROW_TITLE` gives a `StripeButton`, which also gets `setLoading`, and any other title a
 * `RowButton`.
 */
import { Fragment } from 'react';
import { StripeButton } from '@/domain/hosting/payouts/StripeButton';
import { RowButton } from './RowButton';
import { SectionButtonData } from './SectionButtonData';
import { PAYOUT_ROW_TITLE, type SectionRows } from './SectionRow';
import { RowSeparator } from './separators';

export type SectionDataProps = {
  rows: SectionRows;
  /** On while the payout row fetches its link. */
  setLoading?(isLoading: boolean): void;
};

/**
 * The title is also the React key, so two rows of one list must not share it.
 */
export function SectionData({ rows, setLoading }: SectionDataProps) {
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
