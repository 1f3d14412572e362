import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';

export function ListingVideosScreenHeader({ hasVideo = false }: { hasVideo?: boolean }) {
  const { title, description } = listingVideosScreenStrings[hasVideo ? 'hasVideo' : 'hasNoVideo'];

  return (
    <View style={styles.header}>
      <Text role="heading" preset="title-2">
        {title}
      </Text>
      {description.map((paragraph) => (
        <Text key={paragraph} color="secondary">
          {paragraph}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: presets[3], paddingBottom: presets[4] } });
