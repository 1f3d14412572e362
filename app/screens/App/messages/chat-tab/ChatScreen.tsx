import { NotBuiltYet } from '@/components/NotBuiltYet';

export function ChatScreen() {
  return <NotBuiltYet title="Chat" />;
}
