import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { RouteName } from '@/core/navigation/routes';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { getHostPassTrackingAttributesForCurrentHost } from '@/domain/passes/tracking/passAttributes';
import { PassEditType } from './PassEditType';
import type { PassSetupParams } from './PassSetupStepParams';

type StepRoute = Extract<RouteName, `PassSetup${string}Selection` | 'PassSetupMessageInput'>;

type Props = PassSetupParams & {
  text: string;
  /** Over the text, beside the same button. */
  heading?: ReactNode;
  /** The pass is on sale, which the step's words go by. */
  isSummaryAndActive?: boolean;
  screenToNavigate?: StepRoute;
  isEditable?: boolean;
  /** The button says "View" rather than "Edit". */
  isViewable?: boolean;
  /** Shows more of the rule, in place of opening a screen. */
  incomingOnView?(): void;
  pass?: HostPassV2;
  trackingDetailType?: string;
};

/** One rule of a pass, with the way to change it or to see more of it. */
export function TextWithButton({
  text,
  heading,
  config,
  listingID,
  passType,
  isSummaryAndActive = false,
  screenToNavigate,
  isEditable = true,
  isViewable = false,
  incomingOnView,
  pass,
  trackingDetailType,
}: Props) {
  const navigation = useAppNavigation();
  const canOpen = isViewable ? !!(incomingOnView || screenToNavigate) : isEditable && !!screenToNavigate;
  const label = isViewable ? 'View' : 'Edit';

  function openScreen() {
    if (!screenToNavigate) return;
    if (pass && trackingDetailType) {
      SegmentService.client?.hostPressedEditPass({
        ...getHostPassTrackingAttributesForCurrentHost(pass),
        passDetailSelected: trackingDetailType,
      });
    }
    const editType = isSummaryAndActive ? PassEditType.Manage : PassEditType.Edit;
    navigation.navigate(screenToNavigate, { config, listingID, passType, editType });
  }

  return (
    <View style={styles.row}>
      <View style={styles.words}>
        {heading}
        <Text>{text}</Text>
      </View>
      {canOpen && (
        <Button
          preset="smallLightBlue"
          text={label}
          aria-label={`${label}: ${text}`}
          onPress={isViewable && incomingOnView ? incomingOnView : openScreen}
          style={styles.button}
        />
      )}
    </View>
  );
}

const BUTTON_HEIGHT = 32;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
    minHeight: BUTTON_HEIGHT,
    marginBottom: presets[2],
  },
  words: { flex: 1 },
  button: { minHeight: BUTTON_HEIGHT },
});
