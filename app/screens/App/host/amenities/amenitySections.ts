import type { GetHostListingTypeAmenitiesQuery, PremiumAmenitiesFragment } from '@/core/graphql/generated';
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

const mapAmenityToUI = (kind: CatalogueAmenity, record?: AmenityRecord): AmenityItem => ({
  tempId: record ? `record-${record.id}` : `kind-${kind.id}`,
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
    ...kinds.map((kind) => mapAmenityToUI(kind, recordOf(kind))),
    ...others.map((record) => mapAmenityToUI(record.amenity, { ...record, main_category: ADDITIONAL })),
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

/** A new custom amenity replaces one of the same name and takes over its record, or guests would see both. */
export function updateSections(sections: readonly AmenitySection[], edited: AmenityItem): AmenitySection[] {
  const isThere = isListed(sections, edited);
  const namesake =
    !isThere && sections.find(isAdditionalSection)?.data.find(({ title }) => isSame(title, edited.title));
  const { tempId, id, amenity_id, main_category, iconName } = namesake || edited;
  const item = { ...edited, tempId, id, amenity_id, main_category, iconName };

  return sections.map((section) => {
    if (!isThere && !namesake && isAdditionalSection(section))
      return { ...section, data: [...section.data, item] };
    return { ...section, data: section.data.map((row) => (row.tempId === tempId ? item : row)) };
  });
}

/**
 * After a save that got no answer: gives those of the `sent` amenities that were new the ids that the server has for
 * them by now.
 */
export function recogniseSaved(
  sections: readonly AmenitySection[],
  sent: readonly AmenityItem[],
  records: readonly AmenityRecord[],
): AmenitySection[] {
  function findId({ tempId, id }: AmenityItem) {
    // Compare by the name that was sent: the host may have renamed the amenity since.
    const former = sent.find((each) => each.tempId === tempId);
    if (id !== undefined || !former) return id;
    const isIts = ({ amenity, title }: AmenityRecord) =>
      isSameId(amenity.id, former.amenity_id) &&
      (!isCustomAmenity(former) || isSame(title ?? '', former.title));
    return records.find(isIts)?.id;
  }
  return sections.map(({ title, data }) => ({
    title,
    data: data.map((item) => ({ ...item, id: findId(item) })),
  }));
}
