import { NotBuiltYet } from '@/components/NotBuiltYet';
import './OfferRoutes';

export function SpecialOffersNavigator() {
  return <NotBuiltYet title="Special offer" />;
}
