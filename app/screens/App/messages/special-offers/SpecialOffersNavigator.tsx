import type { NavigatorScreenParams } from '@react-navigation/native';
import { NotBuiltYet } from '@/components/NotBuiltYet';

type OfferParams = {
  otherParticipant: unknown;
  listing: unknown;
  bookingId: string | number;
  isInquiry?: boolean;
  roomId?: string | number;
  messageId?: string | number;
};

type SpecialOffersRoutes = {
  SpecialOffer: OfferParams & { booking: unknown };
  SpecialOfferMessage: OfferParams & {
    isWithdraw?: boolean;
    timeZone?: string;
    listingId?: string | number;
    originalPrice?: number;
    specialOfferPrice?: number;
    specialOffer?: unknown;
  };
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SpecialOffers: NavigatorScreenParams<SpecialOffersRoutes>;
  }
}

export function SpecialOffersNavigator() {
  return <NotBuiltYet title="Special offer" />;
}
