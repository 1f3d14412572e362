import { evenLines, MIN_TARGET, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/components';
import { TERMS_CONDITIONS, TERMS_CONDITIONS_AU } from '@/core/constants';
import { Region } from '@/core/localization/Region';

type Props = {
  /** What the button says that agrees to them. */
  buttonText: string;
  /** Where the button itself doesn't say it. */
  price?: string;
  countryCode?: string | null;
};

/** The whole line leads to the terms: the link alone would be too small to hit. */
export function AgreementLine({ buttonText, price, countryCode }: Props) {
  const navigation = useAppNavigation();
  const url = countryCode === Region.AU ? TERMS_CONDITIONS_AU : TERMS_CONDITIONS;
  return (
    <Touchable
      role="link"
      onPress={() => navigation.navigate('WebViewComponent', { url })}
      style={styles.target}
    >
      <Text preset="caption" weight="semibold" style={[styles.text, evenLines]}>
        {`By selecting “${buttonText}” you ${price ? `pay ${price} and ` : ''}agree to `}
        <Text preset="caption" weight="semibold" color="blue">
          Lagunex’s{'\u00A0'}Terms.
        </Text>
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  target: { minHeight: MIN_TARGET, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
