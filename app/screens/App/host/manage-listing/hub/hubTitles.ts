import type { ListingTypeName } from '@/core/enums/listing';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

type HubTitles = { titles: Record<string, string> };

/** The titles that the server has given the hub, by kind of space, for the time until it answers again. */
const useHubTitles = createUserStore<HubTitles>(() => ({ titles: {} }));

void persistVersioned(useHubTitles, { key: 'hub-titles' });

export const useKnownHubTitle = (type: ListingTypeName) => useHubTitles(({ titles }) => titles[type ?? '']);

export const rememberHubTitle = (type: ListingTypeName, title: string) =>
  useHubTitles.setState(({ titles }) => ({ titles: { ...titles, [type ?? '']: title } }));
