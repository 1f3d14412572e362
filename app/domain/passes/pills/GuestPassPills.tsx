import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import { ListingPassPill } from './ListingPassPill';
import { type PassTerms, usePassPills } from './usePassPills';

type Props = {
  pass?: PassTerms | null;
  /** The names of those that come with it. */
  amenities: readonly string[];
  onPresentAmenitiesSheet(): void;
};

/** What a guest gets with a pass, line by line. */
export function GuestPassPills({ pass, amenities, onPresentAmenitiesSheet }: Props) {
  const pills = usePassPills({
    currentStep: PassSetupStep.None,
    isEdit: true,
    skipEmpty: true,
    mode: 'guest',
    pass,
    amenities,
  });
  return pills.map((pill) => (
    <ListingPassPill
      key={pill.text}
      pill={pill}
      includedAmenityCount={amenities.length}
      onPresentAmenitiesSheet={onPresentAmenitiesSheet}
    />
  ));
}
