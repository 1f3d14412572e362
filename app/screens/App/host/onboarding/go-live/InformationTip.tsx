import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { InlineLink } from '@/components/text/InlineLink';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { copyLink } from '@/domain/hosting/sharing/copyLink';

/** Marks where in the description the link goes. Otherwise the link follows the text. */
const LINK = '{linkInline}';

export type Tip = {
  /** The number on the badge, if there is no icon. */
  step?: number;
  icon?: IconName;
  title: string;
  description: string;
  linkString?: string;
  /** A web page to open. Its address is copied as well. Takes precedence over `linkAction`. */
  linkUrl?: string;
  linkAction?(): void;
};

/** A list of tips, each with a badge and maybe a link. */
export const InformationTip = ({ tips }: { tips: readonly Tip[] }) => (
  <View style={styles.tips}>
    {tips.map((tip) => (
      <View key={tip.title} style={styles.tip}>
        <View style={styles.badge}>
          {tip.icon ? (
            <LagunexSvg icon={tip.icon} width={22} height={22} color={colors.white} />
          ) : (
            <Text weight="bold" color="white" maxFontSizeMultiplier={1.3}>
              {tip.step}
            </Text>
          )}
        </View>
        <View style={styles.words}>
          <Text weight="semibold">{tip.title}</Text>
          <Description {...tip} />
        </View>
      </View>
    ))}
  </View>
);

function Description({ description, linkString, linkUrl, linkAction }: Tip) {
  const { navigate } = useAppNavigation();
  const [before, after = ''] = description.split(LINK);

  function follow() {
    if (!linkUrl) {
      linkAction?.();
      return;
    }
    void copyLink(linkUrl);
    navigate('WebViewComponent', { url: linkUrl });
  }

  return (
    <Text preset="subheadline" color="secondary">
      {before}
      {!!linkString && !description.includes(LINK) && ' '}
      {!!linkString && (
        <InlineLink preset="subheadline" onPress={follow}>
          {linkString}
        </InlineLink>
      )}
      {after}
    </Text>
  );
}

const BADGE = 40;

const styles = StyleSheet.create({
  tips: { gap: presets[4] },
  tip: { flexDirection: 'row', gap: presets[3] },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  words: { flex: 1, justifyContent: 'center', gap: presets[1], minHeight: BADGE },
});
