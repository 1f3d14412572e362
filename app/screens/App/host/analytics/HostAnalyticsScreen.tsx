import { NotBuiltYet } from '@/components/NotBuiltYet';

export function HostAnalyticsScreen() {
  return <NotBuiltYet title="Hosting" />;
}
