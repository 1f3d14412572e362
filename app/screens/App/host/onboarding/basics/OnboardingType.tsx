import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { RootStackParamList } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { onboardingStore, useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useAppStore } from '@/core/stores/appStore';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { OnboardingProgressBar } from '@/domain/listing-onboarding/frame/OnboardingProgressBar';
import {
  findByListingType,
  ONBOARDING_TYPES,
  type OnboardingTypeOption,
} from '@/domain/listing-onboarding/onboardingTypes';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { UnfinishedListingPrompt } from '@/screens/App/host/onboarding/UnfinishedListingPrompt';
import { OptionItem } from './OptionItem';
import { useTypeStep } from './useTypeStep';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_ListingType: OnboardingStepParams | undefined;
    /** With `omitPending`, nobody is asked about the listing that they have begun. */
    Onboarding_V2_ListingType: (OnboardingStepParams & { omitPending?: boolean }) | undefined;
  }
}

const POOL = ONBOARDING_TYPES[0] as OnboardingTypeOption;

/** Asks what kind of space is being listed. */
export function OnboardingType() {
  const isSecondGeneration = useOnboardingV2();
  const { params } = useRoute<RouteProp<RootStackParamList, 'Onboarding_V2_ListingType'>>();
  const listingId = useOnboardingListingId();
  // Whoever has just become a host came from the guest's tabs, which they no longer belong to.
  const isInOtherView = useAppStore(({ appView }) => appView === 'host' && whereabouts.view() === 'guest');

  const [{ option, parent }] = useState(() => {
    const { listingType } = onboardingStore.getState();
    return listingType ? findByListingType(listingType) : {};
  });
  const [selected, setSelected] = useState(parent ?? option ?? POOL);
  const [chosenChild, setChosenChild] = useState(parent && option);
  const [showsChildren, setShowsChildren] = useState(!!parent);

  const children = selected.childCategories;
  const child = chosenChild ?? children?.[0];
  const isOnChildren = showsChildren && !!children;
  const choice = (isOnChildren && child) || selected;

  function select(item: OnboardingTypeOption) {
    setSelected(item);
    if (item.title !== selected.title && !onboardingStore.getState().listingType) setChosenChild(undefined);
  }

  const scroll = useRef<ScreenScrollHandle>(null);
  const hasShownChoice = useRef(false);

  /** On a small phone, the kind that was chosen before may lie out of sight. */
  function showChoice({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!hasShownChoice.current) scroll.current?.scrollToPosition(0, layout.y, false);
    hasShownChoice.current = true;
  }

  const { saveAndContinue, saveAndExit, saving } = useTypeStep(choice.listingType);

  function goOn() {
    if (children && !isOnChildren) setShowsChildren(true);
    else saveAndContinue();
  }

  const showTopList = () => setShowsChildren(false);
  const leave = isInOtherView ? navigateOut : undefined;

  return (
    <>
      <ScreenLayout
        headerPreset="largeBold"
        titlePresetOverride="title-3"
        title={
          isOnChildren ? `What best describes your ${selected.title.toLowerCase()}?` : 'What are you listing?'
        }
        leftType={isOnChildren ? 'left' : 'none'}
        onLeftPress={showTopList}
        {...(!isSecondGeneration && {
          right: 'Save & exit',
          rightPreset: 'primary',
          onRightPress: saveAndExit,
        })}
        safeAreaProps={{ edges: ['top'] }}
        ignorePaddingBottom
        scrollViewRef={scroll}
        footer={
          <>
            {isSecondGeneration && <OnboardingProgressBar currentStep={1} totalSteps={5} />}
            <Footer
              handleContinue={goOn}
              handleBack={isOnChildren ? showTopList : leave}
              nextLabel="Continue"
              goBackLabel={isSecondGeneration ? 'Back' : 'Go Back'}
              backDisabled={!isSecondGeneration && !isOnChildren}
              saving={saving}
            />
          </>
        }
      >
        <SpacedContainer>
          <View
            role="radiogroup"
            aria-label="Kind of space"
            {...outOfReach(saving)}
            style={[styles.options, saving && styles.held]}
          >
            {(isOnChildren ? children : ONBOARDING_TYPES).map((item) => {
              const isSelected = item.title === choice.title;
              return (
                <OptionItem
                  key={item.title}
                  item={item}
                  isNew={item.isNew}
                  isSelected={isSelected}
                  setItemSelected={isOnChildren ? setChosenChild : select}
                  onLayout={isSelected ? showChoice : undefined}
                />
              );
            })}
          </View>
        </SpacedContainer>
      </ScreenLayout>
      <UnfinishedListingPrompt isDue={isSecondGeneration && !listingId && !params?.omitPending} />
    </>
  );
}

const styles = StyleSheet.create({
  // The discs stand in line with the title, though a chosen row is wider.
  options: { gap: presets[1], marginHorizontal: -presets[2], paddingVertical: presets[3] },
  // What is chosen while the kind is being saved would be lost.
  held: { pointerEvents: 'none' },
});
