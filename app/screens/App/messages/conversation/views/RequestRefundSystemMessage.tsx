import { colors, presets, Text } from 'korvane';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SystemNotice } from './SystemNotice';

type Props = {
  icon?: string;
  message: string;
  /** The way to make the refund, for the host of the stay that the request is about. */
  link?: string;
  isLoading?: boolean;
  onPress?(): void;
};

/** A guest asks for a refund. */
export function RequestRefundSystemMessage({ icon, message, link, isLoading, onPress }: Props) {
  return (
    <SystemNotice icon={icon} message={message}>
      {link && isLoading && (
        <ActivityIndicator
          size="small"
          color={colors['accent-500']}
          accessibilityLabel={link}
          style={styles.loading}
        />
      )}
      {link && !isLoading && (
        <Text role="link" preset="subheadline" color="dark-gray" onPress={onPress} style={styles.link}>
          {link}
        </Text>
      )}
    </SystemNotice>
  );
}

const styles = StyleSheet.create({
  // As high as a fingertip, in the room that a line takes.
  link: {
    marginVertical: -presets[2],
    paddingTop: 12,
    paddingBottom: 12,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  loading: { height: 28 },
});
