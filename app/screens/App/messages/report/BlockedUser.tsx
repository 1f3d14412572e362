import { CentredText } from '@/components/text/CentredText';
import { ContactSupportButton } from './ContactSupportButton';
import { PersonPicture } from './PersonPicture';
import { nameOf, type OtherParticipant } from './ReportRoutes';
import { QuietButton, ReportStep } from './ReportStep';

type Props = { userToBeBlocked: OtherParticipant; dismissSheet(): void };

export function BlockedUser({ userToBeBlocked, dismissSheet }: Props) {
  return (
    <ReportStep
      backLabel="Close"
      onBack={dismissSheet}
      picture={<PersonPicture person={userToBeBlocked} />}
      title={`You've blocked ${nameOf(userToBeBlocked)}`}
      actions={
        <>
          <ContactSupportButton dismissSheet={dismissSheet} />
          <QuietButton text="I'm okay" onPress={dismissSheet} />
        </>
      }
    >
      <CentredText color="secondary">They will no longer be able to contact you.</CentredText>
      <CentredText color="secondary">
        If you still need help, feel free to contact our custommer support.
      </CentredText>
    </ReportStep>
  );
}
