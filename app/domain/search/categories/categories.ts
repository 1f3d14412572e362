export type SpaceType = {
  id: number;
  slug: string;
  name: string;
  description?: string | null;
  icon?: string | null;
  color?: string | null;
  listing_type?: string | null;
  /** Only a space type that takes waitlist sign-ups has one. */
  waitlist_listing_type?: string | null;
};

export type UseCase = {
  id: number;
  slug: string;
  name: string;
  description?: string | null;
  waitlistable?: boolean | null;
};

/** A space type that a search offers, with the number of its listings in the area. */
export type SearchSpaceType = { space_type: SpaceType; listing_count: number };
export type SearchUseCase = { use_case: UseCase; listing_count: number };
