import { Localization } from '@/core/localization/Localization';
import { links } from '@/platform/links';

/** A listing's postcards, to print. What the phone can't open is dropped. */
export function openBusinessKit(listingId: string) {
  const { webUrl } = Localization().getValuesFromRegion();
  links.open(`${webUrl}host/${listingId}/business-kit`).catch(() => {});
}
