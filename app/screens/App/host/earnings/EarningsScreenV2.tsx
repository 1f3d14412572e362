import { NotBuiltYet } from '@/components/NotBuiltYet';

export function EarningsScreenV2() {
  return <NotBuiltYet title="Earnings" />;
}
