import { isProduction } from '@/core/config';
import { PriceTypeEnum as PriceTypes } from '@/core/enums/listing';

export { PriceTypes };

/** An amenity that the listing offers, or could offer. */
export type AmenityItem = {
  /** Tells it apart as long as the editor is open. */
  tempId: string;
  /** Of the listing's record, if it has one. */
  id?: string;
  /** What it is in the catalogue. */
  amenity_id: string;
  title: string;
  description: string | null;
  main_category: string;
  price_type?: PriceTypes | null;
  /** 0 for what is free. */
  price_amount: number;
  iconName: string;
  /** Guests can have it. */
  enable: boolean;
};

/** What the catalogue calls all that hosts name themselves. */
export const ADDITIONAL_AMENITY_ID = isProduction ? '42' : '47';
export const CUSTOM_AMENITY_TITLE_MAX_LENGTH = 50;

export const isCustomAmenity = ({ amenity_id }: Pick<AmenityItem, 'amenity_id'>) =>
  amenity_id === ADDITIONAL_AMENITY_ID;

/** The listing has it, or had it until the host took it away just now. */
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
