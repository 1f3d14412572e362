import { cloneElement, isValidElement, type ReactElement } from 'react';
import { isString } from './isString';

type Template = string | { one?: string; other: string };

type Plain = string | number | null | undefined;
type Part = string | ReactElement;

const PLACEHOLDER = /\{\{\s*(\w+)\s*\}\}/g;

/**
 * Fills {{name}} placeholders; `count` chooses between `one` and `other`. With an element among the values
 * the result is a list, to draw inside one `Text`. A placeholder without a value stays as it is written.
 */
export function template(source: Template, values?: Readonly<Record<string, Plain>>): string;
export function template(
  source: Template,
  values: Readonly<Record<string, Plain | ReactElement>>,
): string | Part[];
export function template(source: Template, values: Readonly<Record<string, Plain | ReactElement>> = {}) {
  const text = isString(source) ? source : ((values.count === 1 ? source.one : undefined) ?? source.other);
  const parts: Part[] = [];
  let end = 0;
  let key = 0;
  for (const { 0: placeholder, 1: name = '', index } of text.matchAll(PLACEHOLDER)) {
    key += 1;
    const value = Object.hasOwn(values, name) ? values[name] : undefined;
    parts.push(
      text.slice(end, index),
      isValidElement(value) ? cloneElement(value, { key }) : String(value ?? placeholder),
    );
    end = index + placeholder.length;
  }
  parts.push(text.slice(end));
  return parts.every(isString) ? parts.join('') : parts.filter((part) => part !== '');
}
