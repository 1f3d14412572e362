import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import type { RootStackParamList } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { navigateOutOf } from '@/core/onboarding/leaveOnboarding';
import {
  type OnboardingScreenEntry,
  useOnboardingListingId,
  useOwnOnboarding,
} from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useAppStore } from '@/core/stores/appStore';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';
import { useCreateListing } from '@/domain/hosting/useCreateListing';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { OnboardingProgressBar } from '@/domain/listing-onboarding/frame/OnboardingProgressBar';
import {
  findByListingType,
  ONBOARDING_TYPES,
  type OnboardingTypeOption,
} from '@/domain/listing-onboarding/onboardingTypes';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { saveListingType } from '@/domain/listing-settings/saveListingType';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { UnfinishedListingPrompt } from '@/screens/App/host/onboarding/UnfinishedListingPrompt';
import { OptionItem } from './OptionItem';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_ListingType: OnboardingStepParams | undefined;
    /** `omitPending` suppresses the question whether to finish a listing that was begun before. */
    Onboarding_V2_ListingType: (OnboardingStepParams & { omitPending?: boolean }) | undefined;
  }
}

const POOL = ONBOARDING_TYPES[0] as OnboardingTypeOption;

/** Asks what kind of space is being listed. */
export function OnboardingType() {
  const isSecondGeneration = useOnboardingV2();
  const { params } = useRoute<RouteProp<RootStackParamList, 'Onboarding_V2_ListingType'>>();
  const onboarding = useOwnOnboarding();
  const listingId = useOnboardingListingId();
  // A guest who has just become a host is still above the guest's tabs, where going back would lead.
  const isInOtherView = useAppStore(({ appView }) => appView === 'host' && whereabouts.view() === 'guest');

  const [{ option, parent }] = useState(() => {
    const { listingType } = onboarding.getState();
    return listingType ? findByListingType(listingType) : {};
  });
  const [chosen, setChosen] = useState(parent ?? option);
  const selected = chosen ?? POOL;
  const [chosenChild, setChosenChild] = useState(parent && option);
  const [showsChildren, setShowsChildren] = useState(!!parent);

  const children = selected.childCategories;
  const child = chosenChild ?? children?.[0];
  const isOnChildren = showsChildren && !!children;
  const choice = (isOnChildren && child) || selected;

  function select(item: OnboardingTypeOption) {
    setChosen(item);
    if (item.title !== selected.title && !onboarding.getState().listingType) setChosenChild(undefined);
  }

  const scroll = useRef<ScreenScrollHandle>(null);
  const hasShownChoice = useRef(false);

  /** On a small phone, the type that was chosen earlier may be out of sight. */
  function showChoice({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!hasShownChoice.current) scroll.current?.scrollToPosition(0, layout.y, false);
    hasShownChoice.current = true;
  }

  // A group says nothing of what is being listed, and what is ticked by itself replaces no stored answer.
  const hasAnswer = isOnChildren ? !!chosenChild || !option : !!chosen && !children;
  const { saveAndContinue, saveAndExit, saving } = useTypeStep(choice.listingType, hasAnswer);

  function goOn() {
    if (children && !isOnChildren) setShowsChildren(true);
    else saveAndContinue();
  }

  const showTopList = () => setShowsChildren(false);
  const leave = isInOtherView ? () => navigateOutOf(onboarding) : undefined;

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

/**
 * Saves the type and continues. In the second onboarding, this step also creates the listing, except for a pool: its
 * structure is asked for first, and that step creates it.
 */
function useTypeStep(listingType: ListingType, hasAnswer: boolean) {
  const isSecondGeneration = useOnboardingV2();
  const listingId = useOnboardingListingId();
  const createListing = useCreateListing();
  const saveType = useSaveType();
  const onboarding = useOwnOnboarding();

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: isSecondGeneration
      ? OnboardingScreenName.V2_ListingSubType
      : OnboardingScreenName.ListingType,
    async save(pressedSaveExit) {
      if (isSecondGeneration && !listingId && !(await createListing())) return false;
      return saveType(listingType, pressedSaveExit);
    },
    hasAnswer,
    // The titles of the steps depend on the type.
    onCompleted(steps: OnboardingScreenEntry[]) {
      const { onboardingPath, setPath } = onboarding.getState();
      if (onboardingPath.length > 0) setPath(steps);
    },
  });

  const [askForPoolKind, isTurning] = useSubmit(async (isInFront) => {
    // The host may have come back from a listing of another type.
    if (listingId && !(await saveType('pool', false))) return;
    if (isInFront()) openStep('Onboarding_V2_ListingSubType');
  });

  return {
    saveAndContinue: isSecondGeneration && listingType === 'pool' ? askForPoolKind : saveAndContinue,
    saveAndExit,
    saving: saving || isTurning,
  };
}

/** Saves the listing's type. Resolves to false, after telling the host, if that failed. */
function useSaveType() {
  const client = useApolloClient();
  const [send] = useRepeatableMutation(saveListingType);
  const onboarding = useOwnOnboarding();
  const hostSettings = useOwnHostSettings();

  return async function saveType(listingType: ListingType, pressedSaveExit: boolean): Promise<boolean> {
    hideToast();
    const listingId = Number(onboarding.getState().listingId);
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data: { listing_type: listingType, pool_id: listingId } } });
    if (hasSignedOut()) return false;
    const words = 'Error saving details, please try again';
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'], words })) {
      Logger.ddReport({
        name: 'Onboarding type',
        message: 'There was an issue saving a listing type',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }

    // The cached texts of the steps were written for the former type.
    client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'listingOnboardingScreen' });
    // Whoever goes on from one of the host's lists begins with the type that it names. Only "Save & exit" leads there.
    const refreshed = refreshHostListing(client, listingId);
    if (pressedSaveExit) await refreshed;
    if (hasSignedOut()) return false;
    SegmentService.client?.hostSelectedListingType({
      isOutdoor: false,
      listingId,
      globalListingType: mapOnboardingType(listingType).selectTrack,
      pressedSaveExit,
    });
    onboarding.getState().setListingType(listingType);
    // Only the type "other" has a name of the host's own.
    if (listingType !== 'other') hostSettings.getState().setCustomListingType(undefined);
    return true;
  };
}

const styles = StyleSheet.create({
  // Aligns the discs with the title, as a selected row has a background that is wider.
  options: { gap: presets[1], marginHorizontal: -presets[2], paddingVertical: presets[3] },
  // A type chosen while another is being saved would be lost.
  held: { pointerEvents: 'none' },
});
