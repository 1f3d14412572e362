/*
 * Lays out one category of settings as a screen, both for a step of the onboarding and for the
 * form of a live listing. The form key leads to the category, the category to the loaded
 * properties, and each property is drawn by its own control. The load's status decides what the
 * body shows: placeholders, a retry, the settings, or a notice that no listing is chosen. The
 * footer differs by mode: a step gets buttons whose saving is up to the caller, a live form a
 * button that saves by itself and locks the settings meanwhile.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { presets, Typography } from 'korvane';
import { Fragment, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BACK_LABEL } from '@/components/frames/header-scaffold/leftLabels';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { outOfReach } from '@/components/frames/outOfReach';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { ListingType } from '@/core/enums/listing';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { NoListingChosen } from '@/domain/listing-editors/NoListingChosen';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { Footer, type FooterProps } from '@/domain/listing-onboarding/frame/Footer';
import { HeadingSkeleton } from '@/domain/listing-onboarding/frame/HeadingSkeleton';
import { OnboardingProgressBar } from '@/domain/listing-onboarding/frame/OnboardingProgressBar';
import { StepSkeleton } from '@/domain/listing-onboarding/frame/StepSkeleton';
import { VextaTipsBanner } from '@/domain/listing-onboarding/tips/VextaTipsBanner';
import { useOnboardingReadPropertiesV2 } from '@/domain/listing-onboarding/useOnboardingReadPropertiesV2';
import { CustomTypeQuestion } from './CustomTypeQuestion';
import {
  FORM_HEADERS,
  type FormKey,
  getLoadedCategory,
  getManagedCategory,
  getStepCategory,
  SCREEN_NAME_BY_FORM_KEY,
} from './formKeys';
import { Header } from './Header';
import { renderPropertyControl } from './renderPropertyControl';
import { SaveDetailsButton } from './SaveDetailsButton';
import { useSettingsForm } from './useSettingsForm';

/** Forms that show nothing but the cards of one choice. */
const SINGLE_CHOICES: FormKey[] = ['pool-type', 'restroom', 'cancellation-policy'];

/** Parameters of the route "DynamicForm". Its `screen` stands in for a missing prop. */
export type SettingsFormParams = {
  screen?: FormKey;
  /**
   * The form below does not read this one. Whoever renders it for the route has to pass the
   * listing as a prop.
   */
  listingId?: string | number;
  afterSave?(): void;
};

export type SpaceSettingsDynamicFormProps = {
  screen?: FormKey;
  listingId?: string | number;
  /** A step of the onboarding, which saves by itself. Else the form saves a live listing's settings. */
  isOnboarding?: boolean;
  footerProps?: FooterProps;
  /**
   * `loading` keeps the placeholders up even when the settings have arrived, and `isSaving` takes
   * the tips banner away. Neither is handed on to the layout.
   */
  screenProps?: ScreenLayoutProps & { isSaving?: boolean };
  /**
   * The progress bar is left out when this is missing or 0.
   */
  progressStep?: number;
  totalSteps?: number;
  /** Lets the form load before there is a listing. */
  listingType?: ListingType;
  /** Stands above the settings, also before they have loaded. */
  children?: ReactNode;
};

/** One category of a listing's settings, as the server describes it. */
export function SpaceSettingsDynamicForm({
  screen: givenKey,
  listingId: givenId,
  isOnboarding = false,
  footerProps,
  screenProps: { isSaving, loading: isHeldBack, ...screenProps } = {},
  progressStep,
  totalSteps = 10,
  listingType: givenType,
  children,
}: SpaceSettingsDynamicFormProps) {
  // Read from the context because `useRoute` throws outside a screen. Here a missing route just
  // gives empty parameters, and the props have to say it all.
  const params = (use(NavigationRouteContext)?.params ?? {}) as SettingsFormParams;
  const formKey = givenKey ?? params.screen;
  // A listing that comes into being meanwhile leaves the form as it is.
  const [listingId] = useState(givenId);

  const isSecondGeneration = useOnboardingV2();
  const { isFromManageV2Listing, leftType, leftPreset } = useBackButtonProps();
  const navigation = useAppNavigation();
  const isTyping = useIsTyping();
  const [isLocked, setIsLocked] = useState(false);

  // A step's category follows from the form key alone, that of a live form also from the
  // generation of the onboarding.
  const category = isOnboarding ? getStepCategory(formKey) : getLoadedCategory(formKey, isSecondGeneration);
  const { loaded, status, hasAnswer, retry } = useSettingsForm({
    listingId,
    category,
    isOnboarding,
    listingType: givenType,
  });
  // Counts as 'other' until the settings have loaded. In a step without a listing it stays so,
  // which is how the question for the host's own name can appear there.
  const listingType = loaded?.listingTypeName ?? 'other';

  const screenName = formKey && SCREEN_NAME_BY_FORM_KEY[formKey];
  const header = formKey && FORM_HEADERS[formKey];
  // The second generation's own forms have no other heading, also where the first one's settings open them.
  const takesServerWords = !header || isOnboarding || (isSecondGeneration && !header.title);
  // The listing is passed only where the server's heading is wanted; a form with a heading of its
  // own does without.
  const copy = useOnboardingReadPropertiesV2({
    screenName,
    listingId: takesServerWords ? listingId : undefined,
  });
  const [serverHeader] = copy.readProperties;
  // Three waits count as one: the settings, the heading, and whatever the caller holds the form
  // back for. The settings stay undrawn until all of them are over.
  const isLoading = status === 'loading' || copy.loading || !!isHeldBack;
  const hasLoaded = status === 'ready' && !!loaded && !isLoading;

  const isSingleChoice = !!formKey && SINGLE_CHOICES.includes(formKey);
  // The selector gives a boolean, so typing renders the form again only when the text turns from
  // blank to filled or back. A text of spaces counts as blank.
  const hasCustomType = useNewHostSettingsStore((state) => !!state.customListingType?.trim());
  // 'idle' is let in for a step that has no listing to load from yet. While loading or after a
  // failure the type is unknown, and the question stays away.
  const asksForType = isOnboarding && listingType === 'other' && (hasLoaded || status === 'idle');

  const openHostServices = () =>
    listingId && navigation.navigate('ManageHostServices', { listingType, listingId });

  // The order of the spreads decides who wins. The caller's `screenProps` replace the title, the
  // subtitle and "Save & exit" above them, but not what follows: the title size of a step, and in
  // the second generation the left button's look and the empty right side. A `title` from the
  // caller thus beats the server's, while a `right` is dropped in the second generation.
  const screen: ScreenLayoutProps = {
    headerPreset: 'largeBold',
    title: copy.loading ? undefined : serverHeader ? serverHeader.label : header?.title,
    subtitle: copy.loading ? <HeadingSkeleton /> : serverHeader?.sublabel,
    ...(isOnboarding && { safeAreaProps: { edges: ['top'] } }),
    ...(isOnboarding &&
      !isSecondGeneration &&
      !isFromManageV2Listing && { right: 'Save & exit', rightPreset: 'primary' }),
    ...screenProps,
    ignorePaddingBottom: !isFromManageV2Listing,
    // The same title size as in the steps before and after these forms.
    ...(isOnboarding && { titlePresetOverride: 'title-3' }),
    // Nothing is saved by leaving a live listing's settings, so the button must not say so.
    ...(isSecondGeneration && { leftType: isOnboarding ? leftType : BACK_LABEL, leftPreset, right: '' }),
    ...(isSecondGeneration &&
      isFromManageV2Listing && {
        // A form that was opened with nothing beneath it can't go back, so it leads to the host
        // services instead.
        onLeftPress: () => (navigation.canGoBack() ? navigation.goBack() : openHostServices()),
      }),
  };

  // A live form is held by its own save button through `setIsLocked`, a step by the `saving` of
  // its caller.
  const isHeld = isLocked || !!footerProps?.saving;
  const hasHostServices = formKey === 'space-special-features' && isFromManageV2Listing;

  // Tips and progress belong to the second generation, and the tips make room while the host
  // types. Continue needs loaded settings and an answer, and for a listing of type 'other' also a
  // name that is not blank. The save button is keyed by category, so a change of category starts a
  // new button, free of any save state from the one before.
  const footer = (
    <>
      {isSecondGeneration && formKey !== 'space-basic' && !isSaving && !isTyping && (
        <VextaTipsBanner
          isOnboarding
          selectedListingId={listingId}
          screenName={screenName}
          {...(hasHostServices && {
            showButton: true,
            buttonLabel: 'Take me to host add-ons',
            onButtonPress: openHostServices,
          })}
        />
      )}
      {isSecondGeneration && !!progressStep && !isFromManageV2Listing && (
        <OnboardingProgressBar currentStep={progressStep} totalSteps={totalSteps} />
      )}
      {isOnboarding ? (
        <Footer
          {...footerProps}
          continueDisabled={
            !!footerProps?.continueDisabled ||
            isLoading ||
            !hasAnswer ||
            (listingType === 'other' && !hasCustomType)
          }
          {...(isSecondGeneration && { nextLabel: 'Continue', goBackLabel: 'Back' })}
          {...(isFromManageV2Listing && { nextLabel: 'Save', isFullWidth: true })}
        />
      ) : (
        formKey && (
          <LinedFooter>
            <SaveDetailsButton
              key={category}
              listingId={listingId}
              category={category}
              savedCategory={getManagedCategory(formKey)}
              label={`Save ${header?.buttonLabel ?? 'settings'}`}
              listingType={listingType}
              afterSave={params.afterSave}
              onLock={setIsLocked}
            />
          </LinedFooter>
        )
      )}
    </>
  );

  // A form without a listing is an error for live settings but not for a step, which may come
  // before the listing. A failed load shows its retry only when nothing else is still loading, so
  // it never stands beside the placeholders. During a save the settings stay drawn and merely stop
  // taking input.
  return (
    <ScreenLayout
      {...screen}
      footer={footer}
      error={status === 'idle' && !isOnboarding}
      errorComponent={<NoListingChosen />}
    >
      <SpacedContainer>
        {children}
        <FailedPageContext value>
          {status === 'failed' && !isLoading && (
            <LoadFailure message="We could not load these settings." onRetry={retry} />
          )}
        </FailedPageContext>
        {isLoading && (isSingleChoice ? <CardsSkeleton /> : <StepSkeleton />)}
        {asksForType && (
          <View style={styles.type}>
            <CustomTypeQuestion listingId={listingId} />
          </View>
        )}
        {hasLoaded && (
          <View collapsable={false} {...outOfReach(isHeld)} style={isHeld && styles.held}>
            {!isOnboarding && formKey === 'space-details' && <Header listingType={listingType} />}
            <View style={styles.settings}>
              {loaded.properties.length === 0 && !asksForType && (
                <Typography color="text-secondary">There is nothing to set here for your space.</Typography>
              )}
              {loaded.properties.map((property) => (
                <Fragment key={property.id}>
                  {renderPropertyControl(property, {
                    listingId,
                    listingType,
                    isOnboarding: !isFromManageV2Listing,
                  })}
                </Fragment>
              ))}
            </View>
          </View>
        )}
      </SpacedContainer>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  // What is set while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
  type: { paddingVertical: presets[3] },
  // Some settings draw nothing, and then leave no gap either.
  settings: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
});
