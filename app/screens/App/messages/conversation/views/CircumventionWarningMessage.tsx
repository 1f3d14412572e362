import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import { horizontalSpacing, InlineLink, moderateScale, verticalSpacing } from '@/components';
import { useTimeZone } from '@/components/utils/time/deviceClock';
import { writeInstant } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ZENDESK_HOST_GUARANTEE_LINK } from '@/core/constants';
import { getTermsUrl } from '@/core/localization/getTermsUrl';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { chatConfiguration } from '@/screens/App/messages/conversation/data/chatConfiguration';

type Props = {
  message: string;
  createdAt: string;
  isCurrentUserHost: boolean;
};

function openTerms() {
  SegmentService.client?.userPressedTOSFromMessages({});
  RootNavigation.navigate('WebViewComponent', { url: getTermsUrl() });
}

function openGuarantee() {
  SegmentService.client?.userPressedHostGuaranteeFromMessages({});
  RootNavigation.navigate('WebViewComponent', { url: ZENDESK_HOST_GUARANTEE_LINK });
}

/** The app itself reminds of keeping contact and payment on the marketplace. */
export function CircumventionWarningMessage({ message, createdAt, isCurrentUserHost }: Props) {
  const time = writeInstant(
    createdAt,
    { pattern: chatConfiguration.configuration.displayedTimeFormat },
    useTimeZone(),
  );

  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.mascot}>
        <Duck width={20} height={20} />
      </View>
      <View style={styles.content}>
        <Text preset="caption" color="tertiary">{`Lagunex • ${time}`}</Text>
        <View style={styles.box}>
          <Text preset="subheadline" style={styles.message}>
            {message}
          </Text>
          <View style={styles.links}>
            <InlineLink preset="subheadline" style={styles.link} onPress={openTerms}>
              Terms of Service
            </InlineLink>
            {isCurrentUserHost && (
              <InlineLink preset="subheadline" style={styles.link} onPress={openGuarantee}>
                Host Guarantee
              </InlineLink>
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

const MASCOT = moderateScale(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginTop: verticalSpacing.large },
  mascot: {
    width: MASCOT,
    height: MASCOT,
    borderRadius: radius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors['background-accent'],
  },
  content: { flex: 1, gap: verticalSpacing.small, paddingHorizontal: horizontalSpacing.medium },
  box: {
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.medium,
    borderRadius: radius.sm,
    backgroundColor: colors['gray-2'],
  },
  message: { color: colors['gray-dark'] },
  // As high as a fingertip, in the room that a line takes.
  link: { marginVertical: -12, paddingTop: 12, paddingBottom: 12 },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: presets[2] },
});
