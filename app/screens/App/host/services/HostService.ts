import { type IconName, isIconName } from 'korvane';
import type { PriceTypeEnum } from '@/core/enums/listing';
import type { GetHostServicesQuery, HostServiceInput } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import { getAmenityIcon } from '@/domain/amenities/getAmenityIcon';

type StoredService = NonNullable<GetHostServicesQuery['poolPublic']>['enabled_host_services'][number];

export type HostService = Pick<
  StoredService,
  'id' | 'title' | 'description' | 'price_amount' | 'advance_notice' | 'is_service_enabled'
> & {
  /** Absent if the service is free. */
  price_type?: PriceTypeEnum | null;
  amenity?: StoredService['amenity'];
  /** Not saved yet: the id was made up by the editor. */
  isNew?: boolean;
};

/** The catalogue's entry for services that a host makes up. */
const CUSTOM_HOST_SERVICE_ID = 74;

let lastNewId = 0;

export const getDefaultHostService = (): HostService => ({
  id: `${++lastNewId}`,
  title: 'Custom Service',
  description: '',
  price_type: 'Flat',
  price_amount: 0,
  advance_notice: 0,
  is_service_enabled: true,
  isNew: true,
});

/** What the host has changed of a service, or all of a new one. */
export type ServiceEdit = Pick<HostService, 'id' | 'isNew'> & Partial<HostService>;

/** A new service may have the same id as a saved one. */
const isSame = (one: ServiceEdit, other: ServiceEdit) => one.id === other.id && !one.isNew === !other.isNew;

export const putEdit = (edits: readonly ServiceEdit[], next: ServiceEdit) =>
  edits.some((edit) => isSame(edit, next))
    ? edits.map((edit) => (isSame(edit, next) ? { ...edit, ...next } : edit))
    : [...edits, next];

const isWhole = (edit: ServiceEdit): edit is HostService => !!edit.isNew;

/** What is stored, with what the host has changed and added. What was taken away elsewhere stays away. */
export const withEdits = (
  stored: readonly HostService[],
  edits: readonly ServiceEdit[],
): readonly HostService[] => [
  ...stored.map((service) => ({ ...service, ...edits.find((edit) => isSame(edit, service)) })),
  ...edits.filter(isWhole),
];

/** A save that got no answer: what it sent, and what was stored before. */
export type LostSave = { sent: readonly HostService[]; stored: readonly HostService[] };

/** Marks the new services that a lost save has stored after all. Sent again as new, they would be there twice. */
export function recogniseSaved(
  edits: readonly ServiceEdit[],
  lost: LostSave,
  latest: readonly HostService[],
) {
  const known = [...lost.stored, ...edits];
  const added = latest.filter((service) => !known.some((each) => isSame(each, service)));
  return edits.map((edit) => {
    const asSent = edit.isNew && lost.sent.find((each) => isSame(each, edit));
    const index = asSent ? added.findIndex(({ title }) => title === asSent.title.trim()) : -1;
    const [found] = index < 0 ? [] : added.splice(index, 1);
    return found ? { ...edit, id: found.id, isNew: false } : edit;
  });
}

export const toInput = (
  listingId: number,
  {
    id,
    title,
    description,
    price_type,
    price_amount,
    advance_notice,
    is_service_enabled,
    isNew,
  }: HostService,
): HostServiceInput => ({
  pool_id: listingId,
  title,
  description,
  price_type: price_type ?? undefined,
  price_amount,
  advance_notice,
  is_service_enabled,
  ...(isNew ? { amenity_id: CUSTOM_HOST_SERVICE_ID } : { id: Number(id) }),
});

export function getServiceIcon({ amenity }: HostService): IconName {
  const icon = amenity?.icon;
  return icon && isIconName(icon) ? icon : getAmenityIcon(amenity?.name);
}

const UNITS: Record<PriceTypeEnum, string> = {
  Flat: 'per booking',
  PerGuest: 'per guest',
  PerHour: 'per hour',
};

export const getPriceUnit = (type: PriceTypeEnum | null | undefined) => UNITS[type ?? 'Flat'];

export const writePrice = (
  { price_amount, price_type }: Pick<HostService, 'price_amount' | 'price_type'>,
  countryCode?: string,
) =>
  price_amount > 0
    ? // The no-break space keeps the unit on one line.
      `${Localization(countryCode).formatCurrency(price_amount)} ${getPriceUnit(price_type).replace(' ', '\u00A0')}`
    : 'Free';
