import { ListNotice } from '@/components';
import { openView } from '@/core/links/linkNavigation';

export const EmptyChat = () => (
  <ListNotice
    picture="EmptyChat"
    message="No messages yet!"
    action="Explore Lagunex"
    fullWidth
    onPress={() => openView('guest', { screen: 'ExploreTab' })}
  />
);
