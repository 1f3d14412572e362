/*
 * Shows a message in a coloured banner, as a warning or as a success, with a cross to close it. It
 * keeps no state: the cross only calls `onClick`, and the banner stays until the caller stops
 * rendering it.
 */
import { colors, Icon } from 'korvane';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/button/Button';
import { Fonts } from '@/components/theme/Fonts';
import { useAnnouncement } from '@/components/useAnnouncement';

type ErrorComponentProps = {
  /**
   * Holds the message of a success too, when `error` is false.
   */
  errorText: string;
  /** The close cross was pressed. */
  onClick(): void;
  /** False gives the colours of a success. */
  error?: boolean;
  /** Hides the close cross, not the banner. */
  hide?: boolean;
  width?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ErrorComponent({
  errorText,
  onClick,
  error = true,
  hide = false,
  width,
  containerStyle,
}: ErrorComponentProps) {
  useAnnouncement(errorText);
  // Follows the window when it turns or is resized: 390 wide gives a banner of 370.
  const defaultWidth = useWindowDimensions().width - 20;
  const backgroundColor = error ? colors['yellow-100'] : colors['green-500'];

  // Width and background come after `containerStyle`, so that style cannot change them; use
  // `width` and `error` instead.
  return (
    <View style={[styles.banner, containerStyle, { width: width ?? defaultWidth, backgroundColor }]}>
      <Text role="alert" style={[styles.message, { color: error ? colors['dark-orange'] : colors.white }]}>
        {errorText}
      </Text>
      {!hide && (
        <Button preset="linkInline" aria-label="Close" onPress={() => onClick()} style={styles.close}>
          <Icon name="x" width={20} color="dark-orange" />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    flexGrow: 1,
    justifyContent: 'space-between',
    marginVertical: 10,
    borderRadius: 3,
  },
  message: { flex: 1, padding: 10, fontFamily: Fonts.Proxima_Medium, fontSize: 15, lineHeight: 23 },
  close: { width: 30, height: 30, paddingTop: 10, alignItems: 'flex-start' },
});
