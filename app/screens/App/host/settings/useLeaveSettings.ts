import { useNavigation } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';

export type SettingsExit = {
  /** Set if the settings were opened just for this screen. Leaving it then closes all of them. */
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
