import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenLayout } from '@/components';
import type { FavoritesRoutes } from '@/screens/App/favorites/FavoritesRoutes';

export function FavoriteListDetails(_props: NativeStackScreenProps<FavoritesRoutes, 'FavoriteListDetails'>) {
  return <ScreenLayout testID="FavoriteListDetails" loading />;
}
