/** The icons are named after the amenities: "Hot tub" has "hotTub". */
export function amenityIconName(name: string): string {
  const [first = '', ...others] = name.replace(/['’]/g, '').match(/[A-Z]?[a-z]+|[A-Z]+(?![a-z])|\d+/g) ?? [];
  return others.reduce(
    (joined, word) => joined + word.charAt(0).toUpperCase() + word.slice(1).toLowerCase(),
    first.toLowerCase(),
  );
}
