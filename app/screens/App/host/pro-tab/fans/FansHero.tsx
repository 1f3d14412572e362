import { FansImageCollage, FanTypeBox, isIconName, presets, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { useGetToolAction } from '@/screens/App/host/pro-tab/tools/useGetToolAction';
import { ElevatedTool } from './ElevatedTool';

type Props = {
  listingId: string;
  heroSectionInfo?: ProFans['fansInfo'];
  /** Of these, the elevated tools are shown here. */
  toolsSectionInfo?: ProFans['tools'];
};

export function FansHero({ listingId, heroSectionInfo, toolsSectionInfo }: Props) {
  const { toolAction } = useGetToolAction(listingId);
  const { fontScale } = useWindowDimensions();
  const { title, profileImages, cards } = heroSectionInfo ?? {};
  const tools = toolsSectionInfo?.cards?.filter(({ isElevated }) => isElevated) ?? [];

  return (
    <View style={styles.hero}>
      <View style={styles.faces}>
        <FansImageCollage variant="mobile" images={(profileImages ?? []).map((uri) => ({ uri }))} />
      </View>
      {!!title && (
        <Typography role="heading" variant="title" weight="extrabold" fontSize={32} style={styles.title}>
          {title}
        </Typography>
      )}
      {!!cards?.length && (
        <View style={styles.types}>
          {cards.map(({ icon, title: text }) => (
            <FanTypeBox
              key={text}
              variant="mobile"
              iconName={isIconName(icon) ? icon : 'heart'}
              text={text ?? ''}
              style={[styles.type, { minWidth: NARROWEST_TYPE * fontScale }]}
            />
          ))}
        </View>
      )}
      {tools.map((tool) => (
        <ElevatedTool key={tool.title} tool={tool} onPress={() => toolAction(tool)} />
      ))}
    </View>
  );
}

/**
 * The width of the longest word, "favorited", at the usual size of type. Larger type puts the boxes below each other.
 */
const NARROWEST_TYPE = 84;

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  faces: { marginBottom: presets[3] },
  title: { textAlign: 'center' },
  types: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: presets[2],
    width: '100%',
  },
  // As wide as each other, also on a narrow phone, and with their icons on one line.
  type: {
    flex: 1,
    justifyContent: 'flex-start',
    paddingTop: 14,
    paddingHorizontal: presets[2],
  },
});
