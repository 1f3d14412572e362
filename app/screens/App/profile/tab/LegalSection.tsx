/*
 * Lists the two legal pages and opens each in the web view screen; which terms are shown depends
 * on the region in the locale store, read at the press and not at render.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { PRIVACY_POLICY, TERMS_CONDITIONS, TERMS_CONDITIONS_AU, US_REGION_REGEXP } from '@/core/constants';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { Section } from './Section';

function openTermsOfUse() {
  // The default matters, since a regular expression would test undefined as the word "undefined".
  const { region = '' } = localeStore.getState();
  const url = US_REGION_REGEXP.test(region) ? TERMS_CONDITIONS : TERMS_CONDITIONS_AU;
  SegmentService.client?.hostProfilePressTermsofUse({ urlDestination: url });
  RootNavigation.navigate('WebViewComponent', { url, testID: 'termsOfUse' });
}

const openPrivacyPolicy = () => RootNavigation.navigate('WebViewComponent', { url: PRIVACY_POLICY });

export function LegalSection() {
  return (
    <Section
      title="Legal"
      rows={[
        { title: 'Terms of use', testID: 'terms', onPress: openTermsOfUse },
        { title: 'Privacy policy', testID: 'privacy', onPress: openPrivacyPolicy },
      ]}
    />
  );
}
