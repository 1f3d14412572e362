import { useNavigation } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';

export type SettingsExit = {
  /** Set where the settings were opened for this one screen: all of them close with it. */
  forwardScreen?: string;
  onNavigateBack?(): void;
};

export function useLeaveSettings({ forwardScreen, onNavigateBack }: SettingsExit = {}) {
  const navigation = useNavigation();

  return () => {
    if (!forwardScreen) {
      navigation.goBack();
      return;
    }
    RootNavigation.goBack();
    onNavigateBack?.();
  };
}
