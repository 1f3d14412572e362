/** An address as it may be recorded. Keys and signatures travel in queries, and Segment's in a path. */
export const withoutSecrets = (address: string) =>
  address.replace(/[?#].*/s, '').replace(/(\/v1\/projects\/)[^/]+(?=\/settings$)/, '$1-');
