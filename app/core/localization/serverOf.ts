import { config } from '@/core/config';
import type { Region } from './Region';

export const API_URLS: Partial<Record<Region, string>> = {
  AU: config.API_HOST_AU,
  CA: config.API_HOST_US,
  US: config.API_HOST_US,
};

/** Regions with one server share one marketplace: its people, listings and bookings. */
export const serverOf = (region: Region) => API_URLS[region] ?? config.API_HOST_US;
