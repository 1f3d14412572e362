/**
 * An enumeration whose values are their own names. Plain texts rather than a TypeScript `enum`,
 * so that they pass to and from the generated operation types without a cast.
 */
export function enumOf<const Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Each in Name]: Each };
}
