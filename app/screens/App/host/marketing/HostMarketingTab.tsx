import { NotBuiltYet } from '@/components/NotBuiltYet';

export function HostMarketingTab() {
  return <NotBuiltYet title="Marketing" />;
}
