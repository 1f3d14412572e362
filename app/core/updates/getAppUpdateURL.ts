import { config } from '@/core/config';

/** The app's page in the store. */
export const getAppUpdateURL = () => `https://play.google.com/store/apps/details?id=${config.PLAY_STORE_ID}`;
