import { NotBuiltYet } from '@/components/NotBuiltYet';

export function HostEarningsScreen() {
  return <NotBuiltYet title="Earnings and transactions" />;
}
