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

/** True where all that a screen has to show is missing. */
export const FailedPageContext = createContext(false);

/** In the place of a screen, or of a part of it, that did not load. */
export const LoadFailure = (props: Props) =>
  use(FailedPageContext) ? <FailedPage {...props} /> : <FailedPart {...props} />;

// Where to ask again would not help, the button says what does, and the connection is not to blame.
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
