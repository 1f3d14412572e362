/*
 * Lists articles as links in a titled block, each opening its address in WebViewComponent. The
 * whole card is one link, with a label joined from the parts present, such as "Know your fans. Who
 * they are, and what they like to hear from you."
 */
import { Article, presets, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabBlock } from '@/screens/App/host/pro-tab/ProTabBlock';

type Props = { tipsInfo: NonNullable<ProFans['tips']>; fallbackTitle: string };

/**
 * A card without externalUrl is still listed, but a press on it does nothing. Title and address
 * together make the key, so two cards must not share both.
 */
export function TipsAndArticles({ tipsInfo, fallbackTitle }: Props) {
  const { navigate } = useAppNavigation();

  return (
    <ProTabBlock
      icon={tipsInfo.icon}
      fallbackIcon="newspaper-clipping"
      title={tipsInfo.title ?? fallbackTitle}
    >
      <View style={styles.articles}>
        {tipsInfo.cards?.map(({ title, description, thumbnail, externalUrl }) => (
          <Touchable
            key={`${title} ${externalUrl}`}
            role="link"
            aria-label={[title, description].filter(Boolean).join('. ')}
            onPress={() => externalUrl && navigate('WebViewComponent', { url: externalUrl })}
          >
            <Article
              variant="mobile"
              name={title ?? ''}
              description={description ?? ''}
              imageSrc={{ uri: thumbnail ?? '' }}
            />
          </Touchable>
        ))}
      </View>
    </ProTabBlock>
  );
}

const styles = StyleSheet.create({
  articles: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
});
