/*
 * Draws the first step of signing in: a phone field with its Continue button, and a row of buttons
 * for the other ways in. The number lives in the session store, not in this component. A submitted
 * number is looked up, and the answer prepares the store for `VerifyMobile`; choosing another way
 * first clears what an attempt by phone left there, then opens the e-mail step or starts
 * `handleSso`.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, Gradient, LagunexSvg, Loader } from '@/components';
import { OnMethod } from '@/core/analytics/plan/enums';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useAuthStore } from '@/core/session/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { trackInitFlow } from '@/screens/App/auth/flow/trackInitFlow';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import {
  methodOfOption,
  type SecondaryAuthOption,
  secondaryAuthOptions,
} from '@/screens/App/auth/intro/authOptions';
import { useNumberLookup } from '@/screens/App/auth/phone/useNumberLookup';
import { handleSso } from '@/screens/App/auth/sso/handleSso';
import { PhoneInput } from './PhoneInput';

export function AuthIntro({ navigation }: StepProps<'AuthIntro'>) {
  const isSigningOn = useAuthStore((state) => state.loading);
  // Selecting a boolean spares a redraw for each further digit. An empty string and undefined both
  // count as no number.
  const hasNumber = useAuthStore((state) => !!state.phoneNumber);
  // The field and the button share this `submit`, so the return key and a press take the same
  // path.
  const [submit, loading] = useNumberLookup({
    onAnswer(ownerId) {
      const flow = useAuthStore.getState();
      // Another way in may have been tried before.
      flow.setSignOnMethod(OnMethod.Mobile);
      // An owner's id means a login, no id a new account. It is set before navigating, so the next
      // step finds the store ready.
      flow.setIsCreatingAccount(!ownerId);
      navigation.navigate('VerifyMobile');
    },
    onFailure: (details) =>
      Logger.ddReport({
        name: 'Auth-Intro',
        message: 'User stuck in auth-intro',
        stacktrace: `Error on auth-intro. ${toLogJson(details)}`,
      }),
  });

  function chooseOption({ key }: SecondaryAuthOption) {
    const flow = useAuthStore.getState();
    // Drops a press while a sign-on is running, or once a step has been opened over this one.
    // Otherwise a late tap would wipe the store under the attempt that is under way.
    if (flow.loading || !navigation.isFocused()) return;

    // Left over from an abandoned attempt by phone, these would change the course of this one.
    flow.setPhoneNumber(undefined);
    flow.setIsCreatingAccount(false);
    flow.setVerificationCode(undefined);

    if (key === 'email') navigation.navigate('EnterEmail');
    // `handleSso` gets no argument, so the method is put in the store before it is called.
    flow.setSignOnMethod(methodOfOption[key]);
    trackInitFlow(methodOfOption[key]);
    if (key !== 'email') {
      Keyboard.dismiss();
      void handleSso();
    }
  }

  return (
    <>
      <Loader loading={isSigningOn} transparent />
      <Layout authSheetHeaderProps={{ title: 'Log In or Sign up' }}>
        <StepTitle>Welcome to Lagunex</StepTitle>
        <PhoneInput onSubmit={submit} />
        <ContinueButton onPress={submit} disabled={!hasNumber} loading={loading} />
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text preset="subheadline-small" weight="bold" color="tertiary">
            OR
          </Text>
          <View style={styles.line} />
        </View>
        <View style={styles.options}>
          {secondaryAuthOptions.map((option) => (
            <OptionButton key={option.key} option={option} onPress={() => chooseOption(option)} />
          ))}
        </View>
      </Layout>
    </>
  );
}

/**
 * Shared by the button and its face, so the two cover each other exactly. Four of them take 4 × 65
 * = 260 of the row's width.
 */
const SIZE = 65;

/**
 * Turns an option's `icon` into the name of a drawing. `as const` keeps the names as literal
 * types, where plain strings would lose the check against the known icons.
 */
const GLYPHS = {
  apple: 'Apple',
  facebook: 'IntroFacebookLogo',
  google: 'IntroGoogleLogo',
  mail: 'Mail',
} as const;

type OptionButtonProps = { option: SecondaryAuthOption; onPress(): void };

/**
 * The button shows only an icon, so `aria-label` is what a screen reader has to go by. Giving the
 * gradient the same colour twice makes a flat fill.
 */
function OptionButton({ option: { label, testID, icon, color }, onPress }: OptionButtonProps) {
  return (
    <Button preset="fab" testID={testID} aria-label={label} onPress={onPress} style={styles.button}>
      <Gradient colors={[color, color]} angle={90} overrideStyle={styles.face}>
        <LagunexSvg icon={GLYPHS[icon]} width={28} height={28} color={colors['text-primary']} />
      </Gradient>
    </Button>
  );
}

const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginVertical: presets[1] },
  line: { flex: 1, height: 1, backgroundColor: colors['border-secondary'] },
  // Borrows from the margins, or the four would touch on a narrow phone.
  options: { flexDirection: 'row', justifyContent: 'space-evenly', marginHorizontal: -presets[3] },
  button: { width: SIZE, height: SIZE, boxShadow: shadows.control },
  face: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
  },
});
