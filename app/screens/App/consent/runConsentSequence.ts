import type { NavigationProp } from '@react-navigation/native';
import { askForTrackingConsent } from '@/core/analytics/askForTrackingConsent';
import { RoleEnum } from '@/core/enums/account';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';

type Navigation = Pick<NavigationProp<RootStackParamList>, 'navigate' | 'reset' | 'isFocused'>;

/** Asks for consent to tracking and, whatever the answer, goes on to where the user belongs. */
export async function runConsentSequence(navigation: Navigation) {
  await askForTrackingConsent();
  // A link may have led on while the prompt was up.
  if (!navigation.isFocused()) return;

  const { user } = userStore.getState();
  if (user) {
    navigation.reset({
      index: 0,
      routes: [{ name: user.role === RoleEnum.Host ? 'HostView' : 'GuestView' }],
    });
  } else {
    navigation.navigate('IntroScreen');
  }
}
