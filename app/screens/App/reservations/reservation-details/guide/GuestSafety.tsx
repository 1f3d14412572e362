/*
 * Lays out the guide's advice for guests as a row of sections. Whether onRequestChanges is given
 * sets the wording of the last two: who booked is told how to change the booking, and who was
 * invited is sent to the friend who booked.
 */
import { Text } from 'korvane';
import { GuideSection } from './GuideSection';
import { fromFraud, Protections } from './Protections';

type Props = {
  /**
   * Leaves the guide's text for the host's rules; needed for both kinds of guest.
   */
  onSeeRules(): void;
  /** Absent for who was invited: only who has booked can change the booking. */
  onRequestChanges?(): void;
};

export function GuestSafety({ onSeeRules, onRequestChanges }: Props) {
  // With a callback, the last text breaks off after "you can always " and the link finishes the
  // sentence, so its closing space must stay. Without one, the link is undefined and the text has
  // to be a whole sentence. The section on checking out changes its wording too, but has no link
  // in either case.
  return (
    <>
      <GuideSection
        heading="Safety first!"
        text="Designate an adult in your group to supervise your guests and their whereabouts at all times, especially children.  Also, don’t forget the sun tan lotion."
      />
      <GuideSection
        heading="Stay protected, stay on Lagunex"
        text={
          <>
            Stay protected and <Text weight="bold">never</Text> make changes to your reservation, send
            payments, or request amenities outside the Lagunex app and website.
          </>
        }
      >
        <Protections
          protections={[fromFraud, { protects: 'people', text: 'Accident protection for you and the host' }]}
        />
      </GuideSection>
      <GuideSection
        heading="Host rules"
        text="Make sure you check out the rules of the space in your reservation details. "
        link={{ text: 'See Host rules.', onPress: onSeeRules }}
      />
      <GuideSection
        heading="Check out on time"
        text={
          onRequestChanges
            ? 'If you need more time towards the end of your reservation, you can easily extend on the details page.'
            : 'If you need more time towards the end of your reservation, the friend who booked can easily extend it.'
        }
      />
      <GuideSection
        heading="Don’t bring extra guests "
        text={
          onRequestChanges
            ? 'If you need to change your guest amount, you can always '
            : 'If somebody else wants to come along, ask the friend who booked to add them first.'
        }
        link={onRequestChanges && { text: 'request changes to your reservation.', onPress: onRequestChanges }}
      />
    </>
  );
}
