import { NotBuiltYet } from '@/components/NotBuiltYet';

export function ManageTabEntryScreen() {
  return <NotBuiltYet title="Manage your space" />;
}
