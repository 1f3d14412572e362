import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { useZendesk } from '@/screens/App/support/useZendesk';
import { PersonPicture } from './PersonPicture';
import { nameOf, type OtherParticipant } from './ReportRoutes';
import { DarkButton, QuietButton, ReportStep } from './ReportStep';

type Props = { userToBeBlocked: OtherParticipant; dismissSheet(): void };

export function BlockedUser({ userToBeBlocked, dismissSheet }: Props) {
  const { openZendesk } = useZendesk();
  const contactSupport = () => {
    dismissSheet();
    void openZendesk();
  };

  return (
    <ReportStep
      backLabel="Close"
      onBack={dismissSheet}
      picture={<PersonPicture person={userToBeBlocked} />}
      title={`You've blocked ${nameOf(userToBeBlocked)}`}
      actions={
        <>
          <DarkButton text="Contact support" onPress={contactSupport} />
          <QuietButton text="I'm okay" onPress={dismissSheet} />
        </>
      }
    >
      <Text color="secondary" style={styles.centred}>
        They will no longer be able to contact you.
      </Text>
      <Text color="secondary" style={styles.centred}>
        If you still need help, feel free to contact our custommer support.
      </Text>
    </ReportStep>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
