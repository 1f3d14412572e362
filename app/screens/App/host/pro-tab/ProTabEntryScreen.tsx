import { NotBuiltYet } from '@/components/NotBuiltYet';

export function ProTabEntryScreen() {
  return <NotBuiltYet title="Pro" />;
}
