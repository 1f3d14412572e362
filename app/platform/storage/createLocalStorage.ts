/*
 * Builds a promise-based key-value store over the browser's local storage, or over a map that is
 * gone with the page. The choice is made once, when the store is created. Keys carry the prefix
 * only inside the browser's storage, so callers meet just their own names.
 */
import type { Storage } from './types';

/** The browser's local storage under a prefix, or memory where there is none (tests, blocked site data). */
export function createLocalStorage(prefix: string): Storage {
  const local = findLocalStorage();
  if (!local) return createMemoryStorage();
  return {
    getItem: async (key) => local.getItem(prefix + key),
    // Being async, this turns a thrown error, such as a full quota, into a rejection.
    setItem: async (key, value) => local.setItem(prefix + key, value),
    removeItem: async (key) => local.removeItem(prefix + key),
    // With the prefix 'app.', a stored 'app.theme' comes back as 'theme' and 'other' is left out.
    getAllKeys: async () =>
      Object.keys(local)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}

function findLocalStorage() {
  // Merely reading the property can throw, so the access itself sits inside the `try`.
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}

function createMemoryStorage(): Storage {
  const items = new Map<string, string>();
  return {
    // Local storage gives null for a missing key, and a map gives undefined.
    getItem: async (key) => items.get(key) ?? null,
    setItem: async (key, value) => void items.set(key, value),
    removeItem: async (key) => void items.delete(key),
    getAllKeys: async () => [...items.keys()],
  };
}
