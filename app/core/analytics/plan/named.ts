export type MemberOf<Enumeration> = Enumeration[keyof Enumeration];

/** An enumeration whose members are reported under their own names. */
export const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member };
