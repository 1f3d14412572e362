import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, ScreenLayout } from '@/components';
import { CloseButton } from '@/domain/reviews/CloseButton';
import { isComplete, ReviewFields, type ReviewFieldsProps } from '@/domain/reviews/ReviewFields';

type Props = ReviewFieldsProps & {
  /** What stands above the fields: the title, and whom or what the review is of. */
  children: ReactNode;
  isSending: boolean;
  onSubmit(): void;
  onLeave(): void;
  testID: string;
};

/** It keeps its place while it is being sent, so that a refused review is found as it was. */
export function ReviewForm({ children, isSending, onSubmit, onLeave, testID, ...fields }: Props) {
  const leave = (action: () => void) => () => {
    Keyboard.dismiss();
    action();
  };

  return (
    <ScreenLayout
      hideHeader
      addHorizontalSpacing
      loading={isSending}
      keyboardAwareScrollViewProps={{
        bounces: false,
        // The line under the words tells how many more there may be.
        extraHeight: presets[6],
        contentContainerStyle: styles.content,
      }}
      footer={
        <View style={styles.footer}>
          <Button
            preset="fullWidthBlue"
            text="Submit"
            disabled={!isComplete(fields.draft)}
            onPress={leave(onSubmit)}
          />
        </View>
      }
      testID={testID}
    >
      <CloseButton onClose={leave(onLeave)} />
      {children}
      <ReviewFields {...fields} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingTop: presets[3] },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
