/*
 * Fills the list when there are no conversations, and leads to the guest's explore tab.
 */
import { ListNotice } from '@/components';
import { openView } from '@/core/links/linkNavigation';

export const EmptyChat = () => (
  <ListNotice
    picture="EmptyChat"
    title="No messages yet!"
    action="Explore Lagunex"
    onPress={() => openView('guest', { screen: 'ExploreTab' })}
  />
);
