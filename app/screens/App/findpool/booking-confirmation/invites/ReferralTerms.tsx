/*
 * Shows the terms of a referral promise as one touchable block that opens the help centre's
 * article in the app's web view. The text is optional: without it, the link's words stand alone.
 */
import { MIN_TARGET, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LAGUNEX_ZENDESK } from '@/core/constants';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getStyles } from '@/screens/App/findpool/booking-confirmation/getStyles';

/**
 * Put together once, as it depends on no prop.
 */
const url = `${LAGUNEX_ZENDESK}/articles/360052705753-How-does-the-referral-program-work`;

/** The small print. All of it opens the terms. */
export function ReferralTerms({ text }: { text?: string }) {
  const navigation = useAppNavigation();
  const { inviteTermsText, inviteTermsLink } = getStyles(useSafeAreaInsets());

  return (
    <Touchable
      role="link"
      onPress={() => navigation.navigate('WebViewComponent', { url, testID: 'helpCenter' })}
      style={styles.target}
    >
      <Text preset="caption" color="secondary" style={inviteTermsText}>
        {!!text && `${text} `}
        <Text preset="caption" style={inviteTermsLink}>
          View referral terms.
        </Text>
      </Text>
    </Touchable>
  );
}

/**
 * The caption can be lower than a finger needs, so the block is held to the least touch height
 * with its words centred.
 */
const styles = StyleSheet.create({ target: { minHeight: MIN_TARGET, justifyContent: 'center' } });
