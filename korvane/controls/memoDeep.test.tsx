/*
 * Counts how often a component wrapped by `memoDeep` is drawn when it is rendered twice with
 * inputs from the same factory. One drawing means that the two inputs compared as equal, two that
 * they counted as changed.
 */
import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { memoDeep } from './memoDeep';

/**
 * The record contains itself, so the comparison ends at its depth limit instead of on a
 * difference.
 */
function createCycle() {
  const record: Record<string, unknown> = {};
  record.self = record;
  return record;
}

// `{ 1: undefined }` and `{ 2: undefined }` have one key each and read alike, so it takes the
// check for the key itself to tell them apart.
test.each<[string, number, (turn: number) => unknown]>([
  ['equal styles', 1, () => [{ transform: [{ scale: 2 }] }, false]],
  ['equal elements', 1, () => <Text style={{ flex: 1 }}>Book</Text>],
  ['a change deep inside', 2, (turn) => [{ transform: [{ scale: turn }] }]],
  ['another key without a value', 2, (turn) => ({ [turn]: undefined })],
  ['an element with other words', 2, (turn) => <Text>{turn}</Text>],
  ['a new callback', 2, () => () => {}],
  ['a new ref', 2, () => createRef()],
  ['a new instance', 2, (turn) => new Date(turn)],
  ['a cycle', 2, createCycle],
])('%s: %i drawing(s)', (_, drawings, createInput) => {
  const draw = jest.fn((_props: { input: unknown }) => null);
  const Memoised = memoDeep(draw);

  render(<Memoised input={createInput(1)} />).rerender(<Memoised input={createInput(2)} />);

  expect(draw).toHaveBeenCalledTimes(drawings);
});
