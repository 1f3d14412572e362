import { presets, radius } from 'korvane';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  Button,
  Divider,
  horizontalSpacing,
  moderateScale,
  ScreenLayout,
  SkeletonLoader,
} from '@/components';
import { CloseButton } from '@/domain/reviews/form/CloseButton';
import { isComplete, ReviewFields, type ReviewFieldsProps } from '@/domain/reviews/form/ReviewFields';

type Props = ReviewFieldsProps & {
  /** What stands above the fields: the title, and whom or what the review is of. */
  children: ReactNode;
  isSending: boolean;
  onSubmit(): void;
  onLeave(): void;
  testID: string;
};

/** The form stays mounted while it is sent, so that a refused review is found as it was. */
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

type SkeletonProps = Pick<Props, 'children' | 'testID'> & { onClose(): void };

/** Until it is known what the review is of. */
export const ReviewFormSkeleton = ({ children, onClose, testID }: SkeletonProps) => (
  <ScreenLayout
    hideHeader
    addHorizontalSpacing
    keyboardAwareScrollViewProps={{ contentContainerStyle: styles.content }}
    testID={testID}
  >
    <CloseButton onClose={onClose} />
    {children}
    <View accessible role="progressbar" aria-label="Loading your stay" style={styles.fields}>
      <SkeletonLoader width="70%" height={STARS} style={styles.stars} />
      <Divider />
      <SkeletonLoader height={WORDS} style={styles.words} />
    </View>
  </ScreenLayout>
);

const STARS = moderateScale(70);
const WORDS = moderateScale(130);

const styles = StyleSheet.create({
  content: { gap: presets[3], paddingTop: presets[3] },
  fields: { gap: presets[4] },
  stars: { alignSelf: 'center', borderRadius: radius.md },
  words: { borderRadius: radius.md },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
