import { RootNavigation } from './RootNavigation';

/** The root navigation, for any component. It stays the same object when the navigator starts anew. */
export const useAppNavigation = () => RootNavigation;
