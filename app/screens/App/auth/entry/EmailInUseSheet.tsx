import { Text } from 'korvane';
import { View } from 'react-native';
import { Button, ScreenLayout } from '@/components';
import { InUseSheet, type InUseSheetProps } from './InUseSheet';
import { styles } from './InUseSheet.styles';

const TITLE = 'This email is associated with another account';

type Props = InUseSheetProps & {
  email?: string;
  /** Also called when the sheet has closed. */
  closeModal(): void;
  onContinue(): void;
};

export function EmailInUseSheet({ email, closeModal, onContinue, ...sheet }: Props) {
  return (
    <InUseSheet accessibilityLabel={TITLE} onChange={(index) => index === -1 && closeModal()} {...sheet}>
      <ScreenLayout
        headerPreset="largeBold"
        title={TITLE}
        leftType="close"
        onLeftPress={closeModal}
        addHorizontalSpacing
        ignorePaddingBottom
      >
        <View style={styles.body}>
          <Text>
            Cannot sign up with <Text weight="semibold">{email}</Text>.
          </Text>
          <Text color="secondary">
            If this is your email address, it's possible you meant to log in. Once you've logged in with your
            email once, you'll be able to use your phone number for future logins.
          </Text>
          <View style={styles.action}>
            <Button preset="fullWidthBlue" text="Log in with this email" onPress={() => onContinue()} />
          </View>
        </View>
      </ScreenLayout>
    </InUseSheet>
  );
}
