import type { Cents, Country } from './countries';

export type SpaceInterest = 'BASKETBALL' | 'HOME' | 'PICKLEBALL' | 'POOL' | 'TENNIS';

export interface SavedCard {
  id: string;
  brand: 'American Express' | 'Diners Club' | 'Discover' | 'JCB' | 'MasterCard' | 'UnionPay' | 'Visa';
  last4: string;
  expiryMonth: number;
  expiryYear: number;
  postalCode: string | null;
  isDefault: boolean;
}

export type IdentityAnswer = 'FAILED' | 'PENDING' | 'UNDER_AGE' | 'VERIFIED';

export interface Membership {
  kind: 'REGULAR' | 'NIVLO' | 'SUMMER';
  active: boolean;
}

/** What follows from other records (a user's listings, rating, latest booking) is not kept here. */
export interface User {
  id: number;
  firstName: string;
  lastName: string;
  email: string;
  /** Digits, without the country's dialling code. */
  phone: string;
  password: string;
  country: Country;
  postalCode: string | null;
  postalCodeSource: 'GEOLOCATION' | 'USER_INPUT' | null;
  /** yyyy-MM-dd */
  birthday: string | null;
  bio: string | null;
  avatarPath: string | null;
  createdAt: Date;
  facebookId: string | null;
  heardAboutUs: string | null;
  interests: SpaceInterest[];
  acceptedChatRules: boolean;
  ratedApp: { android: boolean; ios: boolean };
  marketingOptInAt: Date | null;
  referralToken: string;
  blockedUserIds: number[];
  identityVerified: boolean;
  /** What the latest check of an identity document found. */
  identityCheck: { answer: IdentityAnswer; at: Date } | null;
  membership: Membership | null;
  credit: Cents;
  /** What of it was earned as a member, and goes when the membership is cancelled. */
  memberCredit: Cents;
  cards: SavedCard[];
  isHost: boolean;
  isProHost: boolean;
  payoutAccountId: string | null;
  /** The listing that the host's screens open on. */
  selectedListingId: number | null;
}

const DELETED = '@deleted.invalid';

/** The record of somebody who has left stays, under an address like this. */
export const deletedAddress = (name: string) => name + DELETED;
export const isDeleted = ({ email }: Pick<User, 'email'>) => email.endsWith(DELETED);

/** How a person is shown to others: "Maya A." */
export function publicName({ firstName, lastName }: User): string {
  return lastName ? `${firstName} ${lastName[0]}.` : firstName;
}
