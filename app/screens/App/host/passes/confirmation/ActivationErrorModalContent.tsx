/*
 * Explains why a pass can't be sold, with the server's messages listed below a notice.
 * didBecomeDeactivated chooses the title, the text and whether the icon is drawn, depending on
 * whether a saved change ended the sale or an activation failed. The messages double as React
 * keys, so they have to differ from each other.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { NoticeText, StepNotice } from '@/components/text/StepNotice';
import { StepFrame } from '@/domain/passes/steps/StepFrame';

type Props = {
  /**
   * Appears only in the title for a failed activation.
   */
  passName: string;
  /** The server's words. */
  errors: readonly string[];
  /**
   * Runs on the frame's single button, which is the same in both cases.
   */
  onManageListing(): void;
  /** Whether a change has taken the pass off sale. Otherwise it wasn't on sale yet. */
  didBecomeDeactivated: boolean;
};

/** Why a pass can't be sold, and where to mend it. */
export const ActivationErrorModalContent = ({
  passName,
  errors,
  onManageListing,
  didBecomeDeactivated,
}: Props) => (
  <StepFrame
    isCentred
    action={{ preset: 'fullWidthPrimary', text: 'Manage my availability', onPress: onManageListing }}
  >
    <StepNotice
      icon={
        !didBecomeDeactivated && (
          <LagunexSvg icon="ErrorCircled" width={56} height={56} color={colors['red-500']} />
        )
      }
      title={
        didBecomeDeactivated
          ? 'Your changes have been saved but your Pass is no longer on sale'
          : `Sorry, you can’t activate your ${passName} at this time.`
      }
    >
      <NoticeText>
        {didBecomeDeactivated
          ? 'Please correct the availability issues below to enable sales.'
          : 'Your pass configuration is saved, please make adjustments to your listing and activate your pass!'}
      </NoticeText>
    </StepNotice>
    {errors.map((message) => (
      <ErrorMessage key={message} message={message} />
    ))}
  </StepFrame>
);

/** One thing that keeps a pass from being sold. */
const ErrorMessage = ({ message }: { message: string }) => (
  <View style={styles.box}>
    <View style={styles.disc}>
      <LagunexSvg icon="Error" width={18} height={18} color={colors['red-500']} />
    </View>
    <Text preset="caption" style={styles.message}>
      {message}
    </Text>
  </View>
);

/**
 * The 18-point icon in the middle leaves 7 points of white on each side.
 */
const DISC = 32;

/**
 * The 10 appended to the box's colour is a hexadecimal alpha, 16 of 255 or about 6 percent, which
 * gives a pale tint. It needs the colour to be written as six hex digits.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: presets[2],
    padding: presets[2] + presets[1],
    borderRadius: radius.lg,
    backgroundColor: `${colors['red-500']}10`,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  message: { flex: 1 },
});
