import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';
import type { AmenityItem } from './AmenityItem';
import { AmenityRow } from './AmenityRow';
import { type AmenitySection, isAdditionalSection } from './amenitySections';

type Props = {
  sections: readonly AmenitySection[];
  countryCode?: string;
  onPress(amenity: AmenityItem): void;
  onCustomAmenityAddPress(): void;
};

export const AmenitySectionList = ({ sections, countryCode, onPress, onCustomAmenityAddPress }: Props) => (
  <View style={styles.list}>
    {sections.map((section) => (
      <View key={section.title}>
        <View style={styles.heading}>
          <Text role="heading" preset="title-4" weight="bold">
            {isAdditionalSection(section) ? 'Additional amenities and services' : section.title}
          </Text>
          {isAdditionalSection(section) && (
            <Text color="secondary">
              Add custom amenities and services like food and drinks or party decorations!
            </Text>
          )}
        </View>
        {section.data.map((amenity) => (
          <AmenityRow
            key={amenity.tempId}
            amenity={amenity}
            countryCode={countryCode}
            onPress={() => onPress(amenity)}
          />
        ))}
      </View>
    ))}
    <Button
      preset="fullWidthInverse"
      text="+ Add"
      accessibilityLabel="+ Add your own amenity"
      onPress={onCustomAmenityAddPress}
    />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: presets[4], paddingTop: presets[2] },
  heading: { gap: presets[1], paddingBottom: presets[1] },
});
