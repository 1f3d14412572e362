import { NotBuiltYet } from '@/components/NotBuiltYet';
import { LogOutButton } from '@/screens/App/profile/LogOutButton';

export function ManageTabEntryScreen() {
  return (
    <NotBuiltYet title="Manage your space">
      <LogOutButton />
    </NotBuiltYet>
  );
}
