/*
 * A full-width button for sending an offer, with an icon before its label; the caller supplies the
 * press and the disabled and loading states.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps, LagunexSvg } from '@/components';

/**
 * Shared by the visible text and the accessibility label, so the two can't drift apart.
 */
const LABEL = 'Send special offer';

export const SendOfferButton = (props: Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'>) => (
  <Button preset="fullWidthPrimary" accessibilityLabel={LABEL} {...props}>
    <View style={styles.icon}>
      <LagunexSvg
        icon="DiscoverFilled"
        width={20}
        height={20}
        color={props.disabled ? colors['gray-dark'] : colors.white}
      />
    </View>
    {LABEL}
  </Button>
);

const styles = StyleSheet.create({ icon: { marginRight: presets[2] } });
