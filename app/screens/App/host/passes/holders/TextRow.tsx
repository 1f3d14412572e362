/*
 * Passes a label and value to the shared details row and adds space below it unless told not to.
 */
import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { DetailsRow } from '@/domain/passes/host/DetailsRow';

type Props = {
  label: string;
  value?: string | null;
  /** Leaves room for the next row. */
  addSpacer?: boolean;
};

/**
 * The spacing flag is taken out first, so the details row does not receive it.
 */
export const TextRow = ({ addSpacer = true, ...row }: Props) => (
  <DetailsRow {...row} style={addSpacer && styles.spaced} />
);

const styles = StyleSheet.create({ spaced: { marginBottom: presets[3] } });
