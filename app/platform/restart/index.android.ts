/*
 * Restarts through Expo's reload, passed as a callback so that the opening link is stored before
 * the reload begins.
 */
import { reloadAppAsync } from 'expo';
import { restartPastLink } from './restartPastLink';
import type { Restart } from './types';

export const restart: Restart = () => restartPastLink(() => reloadAppAsync());
