/*
 * Stands in for a booking step that has no listing to work with, and offers a way back in place of
 * an empty screen.
 */
import { presets, Text } from 'korvane';
import { Button, ScreenLayout } from '@/components';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/**
 * `title` is that of the step being replaced, and `onBack` overrides where back leads.
 */
type Props = { title: string; onBack?(): void };

/** What a step shows that was opened without its listing, as by an old link. */
export function MissingListing({ title, onBack }: Props) {
  // The header arrow and the button share this function. Without `onBack` it pops the navigation
  // history, and where there is none a press does nothing, since `canGoBack` is asked first.
  const goBack = onBack ?? (() => RootNavigation.canGoBack() && RootNavigation.goBack());
  return (
    <ScreenLayout title={title} headerPreset="largeBold" onLeftPress={goBack} addHorizontalSpacing>
      <Text role="heading" preset="title-4" weight="bold">
        We couldn’t load this listing
      </Text>
      <Text
        preset="subheadline"
        color="secondary"
        style={{ marginTop: presets[2], marginBottom: presets[4] }}
      >
        Something went wrong opening this screen. Try going back and opening the listing again.
      </Text>
      <Button preset="fullWidthPrimary" text="Go back" onPress={goBack} />
    </ScreenLayout>
  );
}
