import { NotBuiltYet } from '@/components/NotBuiltYet';

export function HostPerformanceTab() {
  return <NotBuiltYet title="Performance" />;
}
