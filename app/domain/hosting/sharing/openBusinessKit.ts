import { Localization } from '@/core/localization/Localization';
import { links } from '@/platform/links';

/** Opens a listing's postcards, to be printed. Does nothing on a phone that can't open them. */
export function openBusinessKit(listingId: string) {
  const { webUrl } = Localization().getValuesFromRegion();
  links.open(`${webUrl}host/${listingId}/business-kit`).catch(() => {});
}
