/*
 * Checks that an answer to a save has no effect once the session has ended. Each case opens a
 * step, holds back its save, ends the session and then lets the answer through. After that there
 * may be no event, no error report and no request to complete the step.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { OnboardingGuests } from './booking-setup/OnboardingGuests';
import { OnboardingPrice } from './booking-setup/OnboardingPrice';
import { OnboardingPhotos } from './showcase/OnboardingPhotos';
import { OnboardingTitle } from './showcase/OnboardingTitle';

// These two stay real, so work queued through them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each<[string, FunctionComponent, string, string]>([
  ['GuestCount', OnboardingGuests, 'saveListingMaxGuests', 'Yep, continue!'],
  ['Price', OnboardingPrice, 'saveTieredPricing', 'Yep, continue!'],
  ['Title', OnboardingTitle, 'savePoolInfo', 'Yep, continue!'],
  ['Photos', OnboardingPhotos, 'setImageOrder', 'Continue'],
])(
  'what is left of a save of the step %s after a sign-out is nobody’s',
  async (name, Step, operation, next) => {
    const track = watchEvents();
    const report = jest.spyOn(Logger, 'ddReport');
    // The built name is a plain string to TypeScript; the cast picks one valid route to stand for
    // all four.
    const route = `Onboarding_${name}` as 'Onboarding_Title';
    const { marketplace, goTo, sent } = await renderListingSteps({ [route]: Step }, { onboardingV2: false });
    await goTo('HostView', route);
    await settleAfter(() => {});
    marketplace.faults.stall({ operation });
    await settleAfter(() => fireEvent.press(screen.getByRole('button', { name: next })));
    // The save must be under way before the session ends, or the rest would prove nothing.
    expect(sent(operation)).toHaveLength(1);

    markSessionEnded();
    // Forgets the events of opening the step and pressing the button, so only those after the
    // sign-out count.
    track.mockClear();
    await settleAfter(() => marketplace.faults.clear());
    // The button must not stay in its saving state, even though the answer is dropped.
    expect(screen.queryByRole('button', { name: 'Saving...' })).toBeNull();
    expect(track).not.toHaveBeenCalled();
    expect(report).not.toHaveBeenCalled();
    expect(sent('completeOnBoardingScreen')).toEqual([]);
  },
);
