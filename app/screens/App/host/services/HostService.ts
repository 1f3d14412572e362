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

/** A new service may have the same id as a saved one. */
const isSame = (one: HostService, other: HostService) => one.id === other.id && !one.isNew === !other.isNew;

export const putService = (services: readonly HostService[], changed: HostService) =>
  services.some((service) => isSame(service, changed))
    ? services.map((service) => (isSame(service, changed) ? changed : service))
    : [...services, changed];

/**
 * After a save that got no answer: marks the new services that the server has stored after all. Sent again as new, they
 * would be there twice.
 */
export function recogniseSaved(
  services: readonly HostService[],
  sent: readonly HostService[],
  stored: readonly HostService[],
) {
  const unknown = stored.filter((service) => !services.some((known) => isSame(known, service)));
  return services.map((service) => {
    const asSent = service.isNew && sent.find((each) => isSame(each, service));
    const index = asSent ? unknown.findIndex(({ title }) => title === asSent.title.trim()) : -1;
    const [found] = index < 0 ? [] : unknown.splice(index, 1);
    return found ? { ...service, id: found.id, isNew: false } : service;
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
