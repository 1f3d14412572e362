/** The name under which this phone remembers that a user has met a one-time sheet. */
export const generateKey = (name: string, userId: string | number) => `${name}-${userId}`;
