/*
 * Shows how many people hold a pass for the listing and leads to the guest list, opened with the
 * passholder filter. Pluralize puts the number before the label and picks its form, so a count of
 * 1 gets the singular. The listing id is turned into a string for the route.
 */
import { Button, interpolate, PassDetailsSection, poolPassesDetails } from 'korvane';
import pluralize from 'pluralize';
import { useAppNavigation } from '@/components';
import { ManageGuestsFilter } from '@/core/enums/manage';

const { cta, label, title } = poolPassesDetails.passholders;

type Props = { count: number; listingId: number };

export function PassholdersSection({ count, listingId }: Props) {
  const { navigate } = useAppNavigation();

  return (
    <PassDetailsSection
      icon="users"
      title={interpolate(title, { passholders: pluralize(label, count, true) })}
      variant="mobile"
    >
      <Button
        variant="secondary"
        buttonStyle="capsule"
        fullWidth
        onPress={() =>
          navigate('ManageGuests', {
            initialFilter: ManageGuestsFilter.PassHolders,
            listingId: String(listingId),
          })
        }
      >
        {cta}
      </Button>
    </PassDetailsSection>
  );
}
