import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PrivateListingFragment, SpecialOfferFragment } from '@/core/graphql/generated';
import type { HeaderBooking } from '@/screens/App/messages/booking/chatHeaders';
import type { UserEntity } from '@/screens/App/messages/records/messageEntity';

export type OfferListing = PrivateListingFragment & {
  is_quality: false;
  isInstantBook: boolean;
  should_show_guest_banner: false;
  space_types: [];
};

type Id = string | number;

export type OfferParams = {
  /** The guest. */
  otherParticipant?: Partial<UserEntity>;
  listing: OfferListing;
  bookingId: Id;
  /** What the offer starts with. */
  booking: HeaderBooking;
  /** The offer answers this booking. Otherwise it opens one of its own. */
  isInquiry?: boolean;
  roomId?: Id;
  messageId?: Id;
  /** The latest offer on the booking, whatever became of it. */
  specialOffer?: SpecialOfferFragment | null;
  /** The open one is shown beneath, and another is to take its place. */
  isReplacement?: boolean;
};

export type NoteParams = Omit<OfferParams, 'booking' | 'isReplacement'> & {
  isWithdraw?: boolean;
  timeZone: string;
  listingId: Id;
  originalPrice?: number;
  specialOfferPrice?: number;
};

export type SpecialOffersRoutes = { SpecialOffer: OfferParams; SpecialOfferMessage: NoteParams };

export type SpecialOffersNavigation = NativeStackNavigationProp<SpecialOffersRoutes>;

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SpecialOffers: NavigatorScreenParams<SpecialOffersRoutes>;
  }
}
