import { createLocalStorage } from '@/platform/storage/createLocalStorage';
import type { SecureStore } from './types';

// A page has no keystore; all it ever holds here is a token of the sandbox.
export const secureStore: SecureStore = createLocalStorage('lagunex.secure.');
