import { ListNotice } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';

export const EmptyChat = () => (
  <ListNotice
    picture="EmptyChat"
    message="No messages yet!"
    action="Explore Lagunex"
    fullWidth
    onPress={() => RootNavigation.navigate('GuestView', { screen: 'ExploreTab' })}
  />
);
