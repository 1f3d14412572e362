import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { horizontalSpacing } from '@/components/theme/spacing';
import { NoListingChosen } from './NoListingChosen';

type Props = {
  title: string;
  subtitle?: ReactNode;
  /** At the end of the title's line. */
  besideTitle?: ReactNode;
  /** In place of going back. */
  onLeftPress?(): void;
  /** Without one, the host is asked to choose a listing first. */
  listingId: string | undefined;
  /** Shown instead of the body until the listing has arrived. */
  skeleton: ReactNode;
  loading: boolean;
  failure?: { message: string; onRetry(): void };
  /** Over the button, from one edge of the screen to the other. */
  banner?: ReactNode;
  saveLabel: string;
  saveDisabled?: boolean;
  /** Leave it out in an editor that covers the whole app with a `Loader`. */
  saving?: boolean;
  onSave(): void;
  testID?: string;
  children?: ReactNode;
};

/** The frame of an editor of the first generation: a heading, a body and one blue button that saves. */
export function FirstEditorFrame({
  title,
  subtitle,
  besideTitle,
  onLeftPress,
  listingId,
  skeleton,
  loading,
  failure,
  banner,
  saveLabel,
  saveDisabled = false,
  saving = false,
  onSave,
  testID,
  children,
}: Props) {
  const problem = !loading && failure;

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title={title}
      subtitle={subtitle}
      right={besideTitle}
      rightButtonPositionOnBold="down"
      onLeftPress={onLeftPress}
      addHorizontalSpacing
      ignorePaddingBottom
      error={!listingId || problem}
      errorComponent={listingId ? problem && <LoadFailure {...problem} /> : <NoListingChosen />}
      testID={testID}
      footer={
        <>
          {banner}
          <View style={styles.footer}>
            <Button
              preset="fullWidthBlue"
              testID="nextButton"
              text={saveLabel}
              disabled={saveDisabled || loading}
              loading={saving}
              onPress={onSave}
            />
          </View>
        </>
      }
    >
      <View style={[styles.body, saving && styles.held]}>{loading ? skeleton : children}</View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingTop: presets[3], paddingBottom: presets[4] },
  // What is changed while the rest is being saved would be lost.
  held: { pointerEvents: 'none' },
  footer: { paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
});
