/*
 * Asks the host who meets the guests at arrival and stores the answer as the listing's
 * host_interaction_setting. The stored setting comes from the form query, and what the host has
 * tapped since is held by useStepChoice and wins over it. ArrivalFrame takes its handlers from
 * useArrivalSave, which calls the save callback here: it sends the answer and, once that succeeds,
 * ends the choice against a fresh read from the server.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { askServer } from '@/core/graphql/askServer';
import type { HostInteractionSettings } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { OptionCard, type OptionCardProps } from '@/domain/hosting/OptionCard';
import { getListingDetailsForAccessScreen } from '@/domain/listing-access/accessDocuments';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { useArrivalSave } from './useArrivalSave';
import { useSaveArrival } from './useSaveArrival';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestCheckin: OnboardingStepParams | undefined;
  }
}

type Option = Pick<OptionCardProps, 'icon' | 'title'> & {
  value: HostInteractionSettings;
  description: string;
};

const OPTIONS: Option[] = [
  {
    value: 'WillNotGreet',
    icon: 'key',
    title: 'This is a self serve experience ',
    description: 'Guest can simply follow instructions and enter on their own. ',
  },
  {
    value: 'WillGreet',
    icon: 'hand-waving',
    title: 'Someone will greet them when they arrive. ',
    description: 'I love meeting new people',
  },
  {
    value: 'MayGreet',
    icon: 'call-bell-two-tone',
    title: 'Available to greet them upon request.',
    description: 'Leave it up to the guests',
  },
];

function GuestCheckin({ listingId }: ListingStepProps) {
  const { isFromManageV2Listing } = useBackButtonProps();
  // Without a listing id this is NaN, so the query has to stay skipped until there is one.
  const variables = { id: Number(listingId) };
  const { data, loading, reload } = useFormQuery(getListingDetailsForAccessScreen, {
    variables,
    skip: !listingId,
  });
  const stored = data?.myPool;
  const client = useApolloClient();
  const [chosen, choose, endChoice] = useStepChoice<HostInteractionSettings>(
    listingId,
    'greeting',
    stored?.host_interaction_setting,
    { endsBySave: true },
  );
  // Kept apart from the default below, so that the screen can tell an answer from a suggestion.
  // With nothing tapped and nothing stored, `given` is undefined while `greeting` is 'WillGreet':
  // the second card looks selected, and a host coming from the manage screens also sees the
  // suggestion note.
  const given = chosen ?? stored?.host_interaction_setting;
  const greeting = given ?? 'WillGreet';

  const saveArrival = useSaveArrival(listingId);
  // hasAnswer says that the listing has loaded, not that the question was answered, so the
  // suggested 'WillGreet' can be saved as it stands.
  const step = useArrivalSave({
    listingId,
    next: 'Onboarding_V2_GuestAccess',
    hasAnswer: !!stored,
    async save(pressedSaveExit) {
      // Self check-in sends true for skip_instructions_validation; 'WillGreet' and 'MayGreet' send
      // false.
      const arrival = {
        host_interaction_setting: greeting,
        skip_instructions_validation: greeting === 'WillNotGreet',
      };
      const isSaved = await saveArrival(arrival, pressedSaveExit);
      // Leaves before endChoice, so a refused save keeps what the host tapped.
      if (!isSaved) return false;
      // Not awaited: the step can move on while the stored answer is read again.
      void endChoice(askServer(client, getListingDetailsForAccessScreen, variables));
      return true;
    },
  });

  return (
    <ArrivalFrame
      {...step}
      {...(!isFromManageV2Listing && { nextLabel: 'Continue', goBackLabel: 'Back' })}
      screen="GuestCheckIn"
      title="How will your guest check in?"
      subtitle="Let’s make parking simple and neighbor-friendly — guests appreciate easy spots, and everyone enjoys a smooth arrival."
      currentStep={2}
      totalSteps={4}
      loading={loading}
      skeleton={<CardsSkeleton count={3} />}
      failure={
        !stored ? { message: 'We could not load how you greet your guests.', onRetry: reload } : undefined
      }
    >
      <View role="radiogroup" aria-label="How guests check in" style={styles.cards}>
        {OPTIONS.map(({ value, description, ...option }) => (
          <OptionCard
            key={value}
            {...option}
            description={[{ text: description }]}
            selected={greeting === value}
            onPress={() => choose(value)}
          />
        ))}
      </View>
      {isFromManageV2Listing && !given && <SuggestionNote />}
    </ArrivalFrame>
  );
}

export const OnboardingGuestCheckin = forListing(GuestCheckin);

const styles = StyleSheet.create({ cards: { paddingTop: presets[3] } });
