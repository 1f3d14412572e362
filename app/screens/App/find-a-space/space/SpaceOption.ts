/** A space type on offer, or all of them. */
export type SpaceOption = {
  /** All spaces have none. */
  slug?: string;
  name: string;
  icon?: string | null;
  color?: string | null;
  /** A partner's own picture. */
  iconUrl?: string | null;
  selected: boolean;
  onPress(): void;
};
