import { Text } from 'korvane';
import { StyleSheet } from 'react-native';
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
