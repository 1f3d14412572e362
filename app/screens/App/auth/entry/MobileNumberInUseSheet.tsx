import { Text } from 'korvane';
import { View } from 'react-native';
import { Button, ScreenLayout } from '@/components';
import { InUseSheet, type InUseSheetProps } from './InUseSheet';
import { styles } from './InUseSheet.styles';

const TITLE = 'This number is associated with another account';

type Props = InUseSheetProps & {
  /** As it is shown. */
  phoneNumber: string;
  closeModal(): void;
};

export function MobileNumberInUseSheet({ phoneNumber, closeModal, ...sheet }: Props) {
  return (
    <InUseSheet accessibilityLabel={TITLE} enablePanDownToClose={false} {...sheet}>
      <ScreenLayout
        headerPreset="largeBold"
        title={TITLE}
        leftType="close"
        onLeftPress={closeModal}
        addHorizontalSpacing
        ignorePaddingBottom
      >
        <View style={styles.body}>
          <Text weight="semibold">Cannot verify {phoneNumber}</Text>
          <Text color="secondary">
            Because this number has been verified on another account, it cannot be added to your account.
          </Text>
          <View style={styles.action}>
            <Button preset="fullWidthBlue" text="Change phone number" onPress={() => closeModal()} />
          </View>
        </View>
      </ScreenLayout>
    </InUseSheet>
  );
}
