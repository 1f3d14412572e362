/*
 * Turns a `Column` sideways and centres its children across; a caller's `style` comes last and may
 * override both.
 */
import { StyleSheet } from 'react-native';
import { Column, type ColumnProps } from './Column';

type RowProps = ColumnProps;

export function Row({ style, ...rest }: RowProps) {
  return <Column {...rest} style={[styles.row, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
});
