/** What pool copy says of other spaces. Earlier entries win where two begin alike. */
export const POOL_WORDS: Readonly<Record<string, string>> = {
  'pool and space': 'space',
  'pool area': 'space',
  pool: 'space',
  swimmer: 'guest',
  swimming: 'visiting',
  swims: 'visits',
  dips: 'visits',
  multiDip: 'multiBook',
  multidip: 'multibook',
};
