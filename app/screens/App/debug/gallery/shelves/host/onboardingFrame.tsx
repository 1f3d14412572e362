/*
 * Shows the frame around the steps of listing a space, one gallery exhibit for each piece of it.
 * The exported array ties a name, an import path and a use to a Demo component. The demos are
 * function declarations further down, hoisted, so the array can refer to them before they appear.
 * The constants they read, such as LOOKS and stay, are set by then, because a demo renders only
 * after the module has run.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { Button, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Footer, type FooterProps } from '@/domain/listing-onboarding/frame/Footer';
import { OnboardingProgressBar } from '@/domain/listing-onboarding/frame/OnboardingProgressBar';
import { ONBOARDING_TYPES } from '@/domain/listing-onboarding/onboardingTypes';
import { SpaceEmblem } from '@/domain/listing-onboarding/SpaceEmblem';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const onboardingFrame: Exhibit[] = [
  {
    name: 'Footer',
    from: '@/domain/listing-onboarding/frame/Footer',
    use: 'The bar below a step of listing a space, and below the screens that manage one. It looks different in each generation.',
    Demo: Footers,
  },
  {
    name: 'OnboardingProgressBar',
    from: '@/domain/listing-onboarding/frame/OnboardingProgressBar',
    use: 'How far a phase of listing a space has come. It grows as the host moves on.',
    Demo: Bars,
  },
  {
    name: 'SpaceEmblem',
    from: '@/domain/listing-onboarding/SpaceEmblem',
    use: 'Stands for a court or a yard where a pool would have a picture.',
    Demo: Emblems,
  },
];

/**
 * Each caption is also the React key of its specimen, so no two looks may share one.
 */
const LOOKS: [caption: string, FooterProps][] = [
  ['a step', {}],
  ['continueDisabled, middleLabel', { continueDisabled: true, middleLabel: '5 photos required' }],
  ['saving', { saving: true }],
  ['backDisabled', { backDisabled: true }],
  ['isFullWidth', { isFullWidth: true, nextLabel: 'Save' }],
  ['isFullWidth, continueDisabled', { isFullWidth: true, continueDisabled: true, nextLabel: 'Save' }],
];

function Footers() {
  // The look is spread last and so wins over the defaults: 'isFullWidth' turns "Continue" into
  // "Save", while the empty object of 'a step' leaves them as they are.
  return LOOKS.map(([caption, props]) => (
    <Specimen key={caption} caption={caption}>
      <View style={styles.edgeToEdge}>
        <Footer nextLabel="Continue" goBackLabel="Back" handleBack={stay} {...props} />
      </View>
    </Specimen>
  ));
}

function Emblems() {
  return (
    <View style={styles.row}>
      {ONBOARDING_TYPES.map(({ title, listingType }) => (
        <SpaceEmblem key={title} type={listingType} size={56} />
      ))}
    </View>
  );
}

/** The route of a step that was opened by the one before it. */
const ADVANCING = { key: 'step', name: 'step', params: { isAdvancingScreen: true } };

/**
 * The key changes with step, so each press mounts the provider and its bar afresh instead of
 * handing new props to the old bar. The step wraps round: 4 leads to 5, and 10 leads to 10 % 10 +
 * 1 = 1, so it stays within 1 to 10.
 */
function Bars() {
  const [step, setStep] = useState(4);
  return (
    <>
      <Specimen caption="isAdvancingScreen">
        <NavigationRouteContext key={step} value={ADVANCING}>
          <OnboardingProgressBar currentStep={step} totalSteps={10} />
        </NavigationRouteContext>
        <Button size="sm" variant="secondary" onPress={() => setStep((step % 10) + 1)}>
          Next step
        </Button>
      </Specimen>
      <Specimen caption="opened in any other way">
        <OnboardingProgressBar currentStep={3} totalSteps={7} />
      </Specimen>
    </>
  );
}

const stay = () => {};

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -presets[3], overflow: 'hidden' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
});
