/*
 * Lists the video requirements below the uploader and marks those that the last refused video has
 * broken. The rules come from `listingVideosScreenStrings`; each is matched to `errors` through
 * its `errorSelector` and drawn by `Rule`, which also turns a placeholder in the text into a link.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { InlineLink } from '@/components/text/InlineLink';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { listingVideosScreenStrings, type VideoRule } from './listingVideosScreenStrings';
import type { VideoErrors } from './useVideoTour';
import { VideoError } from './VideoError';

const { title, rules, info } = listingVideosScreenStrings.requirements;

type Props = { errors?: VideoErrors; isFailed: boolean };

/**
 * `VideoError` gets no `errors` here, so it shows the general message alone and the broken limits
 * turn red in the list instead. With `exceedsSize` set, only "250 MB maximum" is red. A rule
 * without an `errorSelector` is never marked.
 */
export const ListingVideosScreenRestrictions = ({ errors, isFailed }: Props) => (
  <View style={styles.restrictions}>
    {(errors || isFailed) && <VideoError />}
    <Text role="heading" weight="bold" color="secondary">
      {title}
    </Text>
    {rules.map((rule) => (
      <Rule key={rule.text} {...rule} isViolated={!!rule.errorSelector && !!errors?.[rule.errorSelector]} />
    ))}
    <Text color="secondary">{info}</Text>
  </View>
);

/**
 * `isViolated` is split off so that the rest is a plain `VideoRule` for the link renderer.
 */
function Rule({ isViolated, ...rule }: VideoRule & { isViolated: boolean }) {
  const { icon, text, linkUrl } = rule;
  const navigation = useAppNavigation();

  return (
    <View style={styles.rule}>
      <LagunexSvg
        icon={icon}
        width={16}
        height={16}
        color={isViolated ? colors['text-danger'] : undefined}
        style={styles.icon}
      />
      <Text color={isViolated ? 'text-danger' : 'secondary'} style={styles.text}>
        {linkUrl
          ? renderFormattedTextLink(rule, () => navigation.navigate('WebViewComponent', { url: linkUrl }))
          : text}
      </Text>
    </View>
  );
}

function renderFormattedTextLink({ text, linkText }: VideoRule, openLink: () => void) {
  // "See our {linkText} for other tips" splits into "See our " and " for other tips", with the
  // link put between them. Only the first two pieces are used, so a text may hold the placeholder
  // once.
  const [before, after] = text.split('{linkText}');
  return (
    <>
      {before}
      <InlineLink onPress={openLink}>{linkText}</InlineLink>
      {after}
    </>
  );
}

const styles = StyleSheet.create({
  restrictions: { gap: presets[3], paddingTop: presets[4] },
  rule: { flexDirection: 'row', gap: presets[2] },
  // Centres the icon on the first line.
  icon: { marginTop: 4 },
  text: { flex: 1 },
});
