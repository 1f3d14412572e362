/*
 * Shows one of three panels: an invitation to share the position, a postal code form, or
 * directions to the phone's settings. `turnTo` moves between them, and the permission request, the
 * form and the settings each get `finish` as their way out, which goes back and then calls
 * `onBack`. Two refs outlive the panels: one remembers that the phone refused, the other that the
 * guest has answered. On unmount the second decides whether the screen falls back to
 * `settleForPostalCode`.
 */
import { Image } from 'expo-image';
import { colors, evenLines, IconButton, presets, radius, Text, TextInput } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Keyboard, StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Button, horizontalSpacing, moderateScale, ScreenLayout, useSubmit } from '@/components';
import { HeaderButton } from '@/components/frames/HeaderButton';
import { NavGlyph } from '@/components/frames/header-scaffold/NavGlyph';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import type { ScreenProps } from '@/core/navigation/routes';
import { openPermissionsConfig, stopAwaitingPermission } from '@/domain/user-location/openPermissionsConfig';
import { requestLocationPermissions } from '@/domain/user-location/requestLocationPermissions';
import { settleForPostalCode } from '@/domain/user-location/settleForPostalCode';
import { storePostalCode } from '@/domain/user-location/storePostalCode';
import { validateZipCode } from '@/domain/user-location/validateZipCode';
import type { LocationPermission } from '@/platform/geolocation/types';
import { systemAlert } from '@/platform/systemAlert';

/**
 * Merges this screen's params into the shared route types, which is what lets
 * `ScreenProps<'UserLocation'>` below know them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** `onBack` comes once the guest has given their place, and not when they just leave. */
    UserLocation: { locationPermission: LocationPermission; onBack?: () => void };
  }
}

/**
 * The keys are the panel names: `PanelName` is derived from them, and `controls` needs an entry
 * under the same key for a new panel to have buttons.
 */
const PANELS = {
  'view-spaces': {
    title: 'Discover epic spaces near you',
    body: ['Turn on location to unlock the closest swimming pools, sports courts & hidden gems near you.'],
  },
  'share-postal-code': {
    title: 'Share your postal code',
    body: ["We'll still need a postal code to show you spaces in your area."],
  },
  'turn-location-services': {
    title: 'Turn on location services',
    body: [
      'We use your location to show you the most relevant options in your area.',
      'Go to Settings > Lagunex > Location > Enable Location While Using the App.',
    ],
  },
};

type PanelName = keyof typeof PANELS;

/** Asks a guest where they are: by the phone's position, or by a postal code. */
export function UserLocation({ route, navigation }: ScreenProps<'UserLocation'>) {
  // A guest whose permission is 'blocked' starts at the postal code, since asking the phone would
  // bring nothing. Any other permission starts with the invitation.
  const { locationPermission, onBack } = route.params;
  const [panel, setPanel] = useState<PanelName>(
    locationPermission === 'blocked' ? 'share-postal-code' : 'view-spaces',
  );
  // The phone asks no more.
  const isRefused = useRef(locationPermission === 'blocked');
  // A ref and not state, because the cleanup below was made in the first render and would see a
  // state value from then.
  const hasAnswered = useRef(false);

  useEffect(
    () => () => {
      // Runs at unmount, whichever way the guest left. It ends the wait begun by
      // `openPermissionsConfig`, so that a later return from the settings doesn't call `finish`
      // for a screen that is gone.
      stopAwaitingPermission();
      // Closing without an answer leaves the flag false. After `finish` it is true, and the place
      // just given isn't replaced by the fallback.
      if (!hasAnswered.current) void settleForPostalCode();
    },
    [],
  );

  function turnTo(next: PanelName) {
    setPanel(next);
    // The button that led here is gone, and a screen reader's place with it.
    AccessibilityInfo.announceForAccessibility(PANELS[next].title);
  }

  // May be called more than once, for instance by two waits for the settings; the first call wins.
  // The flag is set before `goBack`, because the unmount that follows reads it. `onBack` comes
  // last, when the way back has already been taken.
  function finish() {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    navigation.goBack();
    onBack?.();
  }

  // A yes leaves through `finish`, which is handed to the request, so nothing is left to do here.
  // A no is remembered before the panel turns: from then on the link under the postal code leads
  // to the settings and not to a question the phone won't ask.
  const [turnOn, isAsking] = useSubmit(async () => {
    if (await requestLocationPermissions(finish)) return;
    isRefused.current = true;
    turnTo('share-postal-code');
  });

  // Shared by the two panels that are about the phone's position.
  const askForCode = (
    <Button
      preset="linkInline"
      text="Add my postal code, instead"
      onPress={() => turnTo('share-postal-code')}
      style={styles.link}
    />
  );
  // Elements for all three panels are made in each render, but just the one for `panel` is
  // mounted. Turning away from the postal code therefore unmounts its form, and a half-typed code
  // is gone on return.
  const controls = {
    'view-spaces': (
      <>
        <Button preset="fullWidthBlue" text="Continue" loading={isAsking} onPress={turnOn} />
        {askForCode}
      </>
    ),
    'share-postal-code': (
      <>
        <PostalCodeForm onFound={finish} />
        <Button
          preset="linkInline"
          text="Or, enable location services"
          onPress={() => turnTo(isRefused.current ? 'turn-location-services' : 'view-spaces')}
          style={styles.link}
        />
      </>
    ),
    'turn-location-services': (
      <>
        <Button preset="fullWidthBlue" text="Open settings" onPress={() => openPermissionsConfig(finish)} />
        {askForCode}
      </>
    ),
  };
  // Words and controls both follow `panel`. It is also their key below, so a turn mounts them anew
  // and the fade plays again.
  const { title, body } = PANELS[panel];

  return (
    <ScreenLayout
      hideHeader
      keyboardAwareScrollViewProps={{ bounces: false, contentContainerStyle: styles.content }}
      footer={
        <Animated.View key={panel} entering={FadeIn} style={styles.controls}>
          {controls[panel]}
        </Animated.View>
      }
      testID="UserLocation"
    >
      <LocationPicture />
      <Animated.View key={panel} entering={FadeIn} style={styles.words}>
        <Text role="heading" preset="title-2" weight="bold" style={[styles.centred, evenLines]}>
          {title}
        </Text>
        {body.map((text) => (
          <Text key={text} color="secondary" style={[styles.centred, evenLines]}>
            {text}
          </Text>
        ))}
      </Animated.View>
      <View style={styles.close}>
        <HeaderButton aria-label="Close" hitSlop={5} onPress={navigation.goBack}>
          <NavGlyph name="close" />
        </HeaderButton>
      </View>
    </ScreenLayout>
  );
}

/** Makes the place of a typed postal code that of Home. */
function PostalCodeForm({ onFound }: { onFound(): void }) {
  // Kept out of state, as the field holds its own text and no render needs it.
  const text = useRef('');

  const [submit, isChecking] = useSubmit(async (isInFront) => {
    // Trimmed just for this check; the lookup gets the text as typed.
    if (!text.current.trim()) return systemAlert.show('Please enter a postal code');
    Keyboard.dismiss();
    const { isValid, location } = await validateZipCode(text.current);
    // Checked after the wait, since the guest may have closed the screen meanwhile. Going on would
    // raise an alert over another screen or store a place after they left.
    if (!isInFront()) return;
    // A valid code without a location is turned down too, because there would be no place to
    // store.
    if (!isValid || !location) {
      return systemAlert.show(
        'Postal code entered is not valid',
        'Check it and your connection, then try again.',
      );
    }
    // Started before `onFound` but not awaited, so the screen closes at once while the place is
    // still being stored.
    void storePostalCode(location, 'USER_INPUT');
    onFound();
  });

  // In Canada codes hold letters, so the full keyboard is needed; elsewhere the number pad will
  // do.
  const hasLetters = Localization().getRegion() === Region.CA;
  return (
    <View style={styles.row}>
      <TextInput
        accessibilityLabel="Postal code"
        placeholder="Postal code"
        keyboardType={hasLetters ? 'default' : 'number-pad'}
        autoCapitalize="characters"
        autoComplete="postal-code"
        textContentType="postalCode"
        autoCorrect={false}
        returnKeyType="done"
        submitBehavior="submit"
        onChangeText={(typed) => {
          text.current = typed;
        }}
        onSubmitEditing={submit}
        containerStyle={styles.field}
      />
      <IconButton
        icon="caret-right"
        size="lg"
        iconColor="white"
        accessibilityLabel="Find spaces"
        disabled={isChecking}
        onPress={submit}
        style={styles.send}
      />
    </View>
  );
}

/** In less room, as a keyboard leaves it on a small phone, the picture would look lost. */
const SMALLEST = 120;

/** Takes the room that the words leave over. */
function LocationPicture() {
  // Zero until the first layout, so the picture is missing from the first render. At a height of
  // 119 it stays away, at 120 it shows. It is positioned absolutely and so can't change the height
  // measured here, which keeps the two from chasing each other.
  const [height, setHeight] = useState(0);

  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.room}>
      {height >= SMALLEST && (
        <Image
          aria-hidden
          source={require('@/assets/user-location/location-services.webp')}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

/**
 * `content` fills the scroll view and `room` grows into what `words` leaves, down to 56 when space
 * is short. `close` floats over that room, so it takes no height of its own.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  words: {
    // As much as the longest panel, so that the picture stays where it is.
    minHeight: moderateScale(170),
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
  centred: { textAlign: 'center' },
  controls: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  link: { alignSelf: 'center', minHeight: 44, paddingHorizontal: presets[3] },
  close: { position: 'absolute', top: presets[2], left: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  field: { flex: 1, height: 52, borderRadius: radius.full, paddingHorizontal: presets[4] },
  send: { backgroundColor: colors['background-accent'] },
  room: { flexGrow: 1, flexBasis: 0, minHeight: 56 },
});
