/*
 * Shows the contact sheet of support, the paged introduction and the gate before actions that need
 * an account. The first and the last go through the hooks that the app itself uses, so they act on
 * the real session and real contact options. For the gate, three buttons ask for different profile
 * keys, and a toast tells when the action behind one has run.
 */
import { presets } from 'korvane';
import { View } from 'react-native';
import { Button, ToastTypes } from '@/components';
import {
  DEFAULT_IN_APP_KEYS_REQUIRED,
  FAVES_BELL_DEFAULT_REQUIRED_FIELDS,
  type UserKey,
} from '@/core/session/authStore';
import { showToast } from '@/core/toast/showToast';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { IntroSwiper } from '@/screens/App/auth/entry/IntroSwiper';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';

export const account: Exhibit[] = [
  {
    name: 'GetInTouch',
    from: '@/screens/App/support/GetInTouch',
    use: 'The ways to reach support, fed by useGetInTouchModal. useZendesk opens the chat alone.',
    Demo: ContactSupport,
  },
  {
    name: 'IntroSwiper',
    from: '@/screens/App/auth/entry/IntroSwiper',
    use: 'The paged introduction, as wide as the window.',
    // The negative margin takes back `presets[3]` on either side, so the swiper reaches the edges
    // of the window in spite of the gallery's margin.
    Demo: () => (
      <View style={{ marginHorizontal: -presets[3] }}>
        <IntroSwiper />
      </View>
    ),
  },
  {
    name: 'useNeedsAuth',
    from: '@/domain/account/gate/useNeedsAuth',
    use: 'The gate: runs an action at once, or after the sign-in and profile steps that it still needs.',
    // Three degrees of the gate: the default keys, those for favourites, and none. An empty list
    // asks for no profile field, which isn't the same as asking for no sign-in.
    Demo: () => (
      <>
        <GatedButton text="Book" requiredKeys={DEFAULT_IN_APP_KEYS_REQUIRED} />
        <GatedButton text="Save to favourites" requiredKeys={FAVES_BELL_DEFAULT_REQUIRED_FIELDS} />
        <GatedButton text="Pay" requiredKeys={[]} />
      </>
    ),
  },
];

function ContactSupport() {
  // These three are taken out because GetInTouch knows two of them by other names, `onDismiss` and
  // `onRetryFetch`, and the button opens the modal. Whatever else the hook returns is passed on as
  // props, so a field added there arrives in GetInTouch too.
  const { openModal, closeModal, refetchContactOptions, ...modal } = useGetInTouchModal();

  return (
    <>
      <Button text="Contact support" onPress={openModal} />
      <GetInTouch {...modal} title="Contact us" onRetryFetch={refetchContactOptions} onDismiss={closeModal} />
    </>
  );
}

/**
 * A component of its own so that each button calls the hook with its own keys.
 */
function GatedButton({ text, requiredKeys }: { text: string; requiredKeys: UserKey[] }) {
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys });
  // The toast is handed over as a callback and not shown directly, which leaves it to the gate
  // when it runs. The callback receives the user's details, and a missing first name becomes an
  // empty string, as in "Pay: ".
  const act = () =>
    onNeedsAuthOrCompletion(({ firstname }) =>
      showToast({ type: ToastTypes.API_SUCCESS, text1: `${text}: ${firstname ?? ''}` }),
    );

  // An empty list joins to an empty string, so the caption says "none".
  return (
    <Specimen caption={`requiredKeys: ${requiredKeys.join(', ') || 'none'}`}>
      <Button text={text} onPress={act} />
    </Specimen>
  );
}
