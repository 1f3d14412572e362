/*
 * Turns a stored filter value into the type its widget needs, with the filter's default in
 * reserve.
 */
import type { SearchFilter, SelectedFilterValue } from '@/domain/search/SearchFilter';

// What a widget shows: the stored value or, without one, the filter's default.

type Read<Value> = (filter: SearchFilter, stored: SelectedFilterValue) => Value;

/**
 * "a,,b" gives ["a", "b"]; a missing default gives an empty list.
 */
const defaultsOf = ({ default_value }: SearchFilter) => default_value?.split(',').filter(Boolean) ?? [];

export const readList: Read<string[]> = (filter, stored) =>
  Array.isArray(stored) ? stored.map(String) : defaultsOf(filter);

export const readNumbers: Read<number[]> = (filter, stored) => readList(filter, stored).map(Number);

export const readChoice: Read<string | undefined> = ({ default_value }, stored) =>
  String(stored ?? default_value ?? '') || undefined;

/**
 * Falls back from the stored value to the default, then `min_value`, then 0. A stored 0 survives,
 * since it is read as the text "0".
 */
export const readNumber: Read<number> = (filter, stored) =>
  Number(readChoice(filter, stored) ?? filter.min_value ?? 0);

export const readSwitch: Read<boolean> = (filter, stored) => readChoice(filter, stored) === 'true';
