import type { GetHostListingTypeAmenitiesQuery, PremiumAmenitiesFragment } from '@/core/graphql/generated';
import { findExtraChanges } from '@/domain/listing-editors/findExtraChanges';
import { amenityIconName } from '@/domain/listings/amenities/amenityIconName';
import { type AmenityItem, isCustomAmenity, isSameId } from './AmenityItem';

export type AmenitySection = { title: string; data: AmenityItem[] };

type AmenityRecord = Omit<PremiumAmenitiesFragment, '__typename'>;
type CatalogueAmenity = Pick<
  GetHostListingTypeAmenitiesQuery['premiumAmenities'][number],
  'id' | 'name' | 'category'
>;

const ADDITIONAL = 'additional space';

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

export const isAdditionalSection = ({ title }: Pick<AmenitySection, 'title'>) => isSame(title, ADDITIONAL);

const mapAmenityToUI = (tempId: string, kind: CatalogueAmenity, record?: AmenityRecord): AmenityItem => ({
  tempId,
  id: record?.id,
  amenity_id: kind.id,
  title: record?.title || kind.name,
  description: record?.description ?? '',
  main_category: record?.main_category || kind.category || '',
  price_type: record?.price_type,
  price_amount: record?.price_amount ?? 0,
  iconName: amenityIconName(kind.name),
  enable: record?.enable ?? false,
});

/** The catalogue's amenities, followed by whatever else the listing has. */
export function processAmenities(
  records: readonly AmenityRecord[],
  catalogue: readonly CatalogueAmenity[],
): AmenityItem[] {
  const kinds = catalogue.filter(({ id }) => !isCustomAmenity({ amenity_id: id }));
  const others = records.filter(({ amenity }) => !kinds.some(({ id }) => isSameId(id, amenity.id)));
  const recordOf = ({ id }: CatalogueAmenity) => records.find(({ amenity }) => isSameId(amenity.id, id));
  return [
    ...kinds.map((kind) => mapAmenityToUI(`kind-${kind.id}`, kind, recordOf(kind))),
    ...others.map((record) =>
      mapAmenityToUI(`record-${record.id}`, record.amenity, { ...record, main_category: ADDITIONAL }),
    ),
  ];
}

/** The section of additional amenities comes last, and is there even when it is empty. */
export function organizeByCategory(items: readonly AmenityItem[]): AmenitySection[] {
  const sections: AmenitySection[] = [];
  const additional: AmenitySection = { title: 'Additional Space', data: [] };

  for (const item of items) {
    let section = [...sections, additional].find(({ title }) => isSame(title, item.main_category));
    if (!section) {
      section = { title: item.main_category, data: [] };
      sections.push(section);
    }
    section.data.push(item);
  }
  return [...sections, additional];
}

export const isListed = (sections: readonly AmenitySection[], { tempId }: AmenityItem) =>
  sections.some(({ data }) => data.some((row) => row.tempId === tempId));

/** An amenity as the host has left it, and as they found it, where they did. */
export type AmenityEdit = { before?: AmenityItem; after: AmenityItem };

/** It has no row until it is laid over what the listing has. */
export const isNewCustom = (amenity: AmenityItem) => isCustomAmenity(amenity) && amenity.id === undefined;

/**
 * An edit changes its own amenity, which may have got a record since, and of that only what the host has changed. One
 * that was taken away elsewhere stays away. A new custom one replaces one of the same name and takes over its record, or
 * guests would see both.
 */
export function updateSections(
  sections: readonly AmenitySection[],
  { before, after }: AmenityEdit,
): AmenitySection[] {
  const rows = sections.flatMap(({ data }) => data);
  const custom = sections.find(isAdditionalSection)?.data ?? [];
  const own =
    rows.find(({ tempId }) => tempId === after.tempId) ??
    rows.find(({ id }) => id !== undefined && id === after.id);
  const isAdded = !before || isNewCustom(after) || (after.enable && !before.enable);
  if (!own && !isAdded) return [...sections];
  const former = own ?? custom.find(({ title }) => isSame(title, after.title));
  if (!former)
    return sections.map((section) =>
      isAdditionalSection(section)
        ? { ...section, data: [...section.data, { ...after, id: undefined }] }
        : section,
    );

  const { id, amenity_id, main_category, iconName } = former;
  const edited = own && before ? { ...own, ...findExtraChanges(before, after), tempId: after.tempId } : after;
  const item = { ...edited, id, amenity_id, main_category, iconName };
  return sections.map((section) => ({
    ...section,
    data: section.data.map((row) => (row === former ? item : row)),
  }));
}
