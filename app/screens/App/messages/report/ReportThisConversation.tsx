/*
 * Opens the report flow with three ways on: the support chat, the question whether to block, and
 * the terms of service. The parent decides through `onBlock` whether blocking is possible, while
 * leaving for the terms or for support dismisses the sheet here.
 */
import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import Duck from '@/assets/duck.svg';
import { InlineLink, moderateScale, useAppNavigation } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { getTermsUrl } from '@/screens/App/messages/getTermsUrl';
import { ContactSupportButton } from './ContactSupportButton';
import { RedButton, ReportStep } from './ReportStep';

/**
 * Computed once, when the module loads.
 */
const DUCK = moderateScale(110);

type Props = {
  dismissSheet(): void;
  /** Absent while nobody is known who could be blocked. */
  onBlock?(): void;
};

export function ReportThisConversation({ dismissSheet, onBlock }: Props) {
  const navigation = useAppNavigation();

  const openTerms = () => {
    // Closes the sheet before the app moves to the web page, which is not one of the sheet's own
    // routes.
    dismissSheet();
    navigation.navigate('WebViewComponent', { url: getTermsUrl() });
  };

  // A missing `onBlock` disables the red button instead of hiding it, so the step keeps its
  // layout.
  return (
    <ReportStep
      backLabel="Close"
      onBack={dismissSheet}
      picture={<Duck aria-hidden width={DUCK} height={DUCK} />}
      title="We're here to help"
      actions={
        <>
          <ContactSupportButton dismissSheet={dismissSheet} />
          <RedButton text="Block user" disabled={!onBlock} onPress={onBlock} />
        </>
      }
    >
      <CentredText color="secondary">
        Let us know if you'd like to report any violations of{' '}
        <InlineLink preset="body" weight="regular" onPress={openTerms}>
          Lagunex's Terms of Service
        </InlineLink>
        .
      </CentredText>
      <CentredText preset="subheadline" color="tertiary" style={styles.examples}>
        Examples of violations include scams, spam, and offensive content.
      </CentredText>
    </ReportStep>
  );
}

const styles = StyleSheet.create({
  examples: { marginTop: presets[1] },
});
