import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useAnnouncement } from '@/components/useAnnouncement';

type ListNoticeProps = {
  picture: IconName;
  message: string;
  /** The button's words; without them there is none. */
  action?: string;
  fullWidth?: boolean;
  onPress?(): void;
};

/** In the list's place, when there is nothing to list. */
export function ListNotice({ picture, message, action, fullWidth, onPress }: ListNoticeProps) {
  useAnnouncement(message);

  return (
    <View style={styles.notice}>
      <LagunexSvg icon={picture} width={PICTURE} height={PICTURE} />
      <Text role="alert" weight="semibold" style={styles.words}>
        {message}
      </Text>
      {!!action && (
        <Button
          buttonStyle="capsule"
          fullWidth={fullWidth}
          typographyProps={{ weight: 'bold' }}
          onPress={onPress}
          style={styles.button}
        >
          {action}
        </Button>
      )}
    </View>
  );
}

const PICTURE = 130;

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[4], padding: presets[4], paddingTop: presets[7] },
  words: { maxWidth: 320, textAlign: 'center' },
  button: { minWidth: 200 },
});
