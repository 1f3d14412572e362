import { NotBuiltYet } from '@/components/NotBuiltYet';
import './PromoCodesRoutes';

export function PromoCodesStack() {
  return <NotBuiltYet title="Promo codes" />;
}
