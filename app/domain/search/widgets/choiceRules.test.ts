/*
 * Checks the two rules for a press on a choice, including that repeated keys go together and that
 * an empty text counts as no choice.
 */
import { switchChoice, toggleChoice } from './choiceRules';

test.each([
  [[], 'a', ['a']],
  [['a', 'b'], 'c', ['c', 'a', 'b']],
  [['a', 'b'], 'a', ['b']],
  [['a', 'b', 'a'], 'a', ['b']],
  [[''], 'a', ['a']],
])('of several: %j after a press on "%s" is %j', (values, key, expected) => {
  expect(toggleChoice(values, key)).toEqual(expected);
});

test.each([
  [undefined, 'a', 'a'],
  ['', 'a', 'a'],
  ['b', 'a', 'a'],
  ['a', 'a', undefined],
])('of one: %j after a press on "%s" is %j', (value, key, expected) => {
  expect(switchChoice(value, key)).toBe(expected);
});
