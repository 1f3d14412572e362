import { isProduction } from '@/core/config';
import { PriceTypeEnum as PriceTypes } from '@/core/enums/listing';

export { PriceTypes };

/** An amenity that the listing offers, or could offer. */
export type AmenityItem = {
  /** Identifies the amenity while the editor is open, also before it has a record. */
  tempId: string;
  /** The id of the listing's record, once the amenity has been saved. */
  id?: string;
  /** The id of its kind in the catalogue. */
  amenity_id: string;
  title: string;
  description: string | null;
  main_category: string;
  price_type?: PriceTypes | null;
  /** 0 if the amenity is free. */
  price_amount: number;
  iconName: string;
  /** Whether the listing offers the amenity. */
  enable: boolean;
};

/** The catalogue has one kind for every amenity that a host names themselves. */
export const ADDITIONAL_AMENITY_ID = isProduction ? '42' : '47';
export const CUSTOM_AMENITY_TITLE_MAX_LENGTH = 50;

/** A server may send ids as numbers. */
export const isSameId = (one: string | number, other: string | number) => String(one) === String(other);

export const isCustomAmenity = ({ amenity_id }: Pick<AmenityItem, 'amenity_id'>) =>
  isSameId(amenity_id, ADDITIONAL_AMENITY_ID);

/** Also true for an amenity that the host has just deleted: the save has to tell the server. */
export const isOfListing = ({ id, enable }: AmenityItem) => id !== undefined || enable;

let created = 0;

export const createCustomAmenity = (): AmenityItem => ({
  tempId: `new-${++created}`,
  amenity_id: ADDITIONAL_AMENITY_ID,
  title: '',
  description: '',
  main_category: 'Additional space',
  price_amount: 0,
  iconName: 'additionalBackyard',
  enable: false,
});
