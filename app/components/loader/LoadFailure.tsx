import { presets, Text } from 'korvane';
import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ListNotice } from '@/components/list/ListNotice';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = {
  message: string;
  buttonText?: string;
  onRetry(): void;
};

/** True around a failure that leaves nothing else to show on the screen. */
export const FailedPageContext = createContext(false);

/** Takes the place of a screen, or of a part of one, that did not load. */
export const LoadFailure = (props: Props) =>
  use(FailedPageContext) ? <FailedPage {...props} /> : <FailedPart {...props} />;

// A caller gives the button other words when trying again would not help. Then the connection is not to blame.
const FailedPage = ({ message, buttonText, onRetry }: Props) => (
  <ListNotice
    picture={buttonText ? 'ListingEmptyState' : 'ErrorNetwork'}
    title={message}
    action={buttonText ?? 'Try again'}
    onPress={onRetry}
  />
);

function FailedPart({ message, buttonText = 'Try again', onRetry }: Props) {
  useAnnouncement(message);

  return (
    <View style={styles.notice}>
      <Text role="alert" color="secondary" style={styles.words}>
        {message}
      </Text>
      <Button preset="smallPrimary" text={buttonText} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[3], paddingVertical: presets[5] },
  words: { textAlign: 'center' },
});
