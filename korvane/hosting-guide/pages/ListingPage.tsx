/*
 * Lays out advice on a host's listing as three large cards, a shelf of smaller rows and a closing
 * tip. Texts come from a static copy module and pictures from bundled assets, while the handlers
 * arrive as props and are paired with their texts on render. GuideCta draws nothing without a
 * handler, so the caller decides which buttons appear by what it passes. The remaining props go on
 * to GuidePage, which does the scrolling and reports when the reader has reached the end.
 */
import { StyleSheet, View } from 'react-native';
import portrait from '../../assets/hosting-guide/listing-01.png';
import camera from '../../assets/hosting-guide/listing-02.png';
import film from '../../assets/hosting-guide/listing-03.png';
import pencil from '../../assets/hosting-guide/listing-04.png';
import rules from '../../assets/hosting-guide/listing-05.png';
import flamingo from '../../assets/hosting-guide/listing-06.png';
import tipPicture from '../../assets/hosting-guide/listing-tip.jpg';
import { hostingGuideListing as copy } from '../../copy/hosting-guide/hostingGuideListing';
import { presets } from '../../presets';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { asWritten, type GuidePageProps, type GuideWords } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuideObject } from '../pieces/GuideObject';
import { GuidePage } from '../pieces/GuidePage';
import { GuideTexts } from '../pieces/GuideTexts';
import { GuideTip } from '../pieces/GuideTip';
import { ObjectRow } from '../pieces/ObjectRow';

/**
 * Leaving out `onAddVideo`, say, keeps the video card with its picture and text, and drops only
 * its button.
 */
export type ListingActions = {
  onViewProfile?(): void;
  onViewPhotos?(): void;
  onAddVideo?(): void;
  onViewPhotoGuide?(): void;
};

export function ListingPage({
  onViewProfile,
  onViewPhotos,
  onAddVideo,
  onViewPhotoGuide,
  reword = asWritten,
  ...page
}: GuidePageProps & GuideWords & ListingActions) {
  // Built on render because the handlers come from props. The title doubles as the React key
  // below, so no two cards may share one.
  const windows = [
    {
      object: portrait,
      ground: colors['accent-100'],
      title: copy.listingProfileTitle,
      body: copy.listingProfileBody,
      cta: copy.listingProfileCta,
      onPress: onViewProfile,
    },
    {
      object: camera,
      ground: colors['yellow-100'],
      title: copy.listingPhotosTitle,
      body: copy.listingPhotosBody,
      cta: copy.listingPhotosCta,
      onPress: onViewPhotos,
    },
    {
      object: film,
      ground: colors['green-100'],
      title: copy.listingVideoTitle,
      body: copy.listingVideoBody,
      cta: copy.listingVideoCta,
      onPress: onAddVideo,
    },
  ];
  // These rows carry no handler and so never show a button. Only the amenities text passes through
  // `reword`; the other texts on this page appear as the copy has them.
  const shelf = [
    { object: pencil, title: copy.listingDescTitle, body: copy.listingDescBody },
    { object: rules, title: copy.listingRulesTitle, body: copy.listingRulesBody },
    { object: flamingo, title: copy.listingAmenitiesTitle, body: reword(copy.listingAmenitiesBody) },
  ];

  // `page` is spread first, so the title and intro from the copy win over anything of the same
  // name in it.
  return (
    <GuidePage {...page} title={copy.listingTitle} intro={copy.listingSubtitle}>
      <View style={styles.keys}>
        <GuideHeading>{copy.listingSectionTitle}</GuideHeading>
        {windows.map(({ object, ground, title, body, cta, onPress }) => (
          <View key={title} style={styles.key}>
            <View style={[styles.window, { backgroundColor: ground }]}>
              <GuideObject source={object} size={148} />
            </View>
            <GuideTexts title={title} body={body} />
            <GuideCta onPress={onPress}>{cta}</GuideCta>
          </View>
        ))}
      </View>

      <View style={styles.shelf}>
        {shelf.map(({ object, title, body }) => (
          <ObjectRow key={title} title={title} body={body}>
            <GuideObject source={object} size={72} />
          </ObjectRow>
        ))}
      </View>

      <GuideTip
        label={copy.listingTipLabel}
        title={copy.listingTipTitle}
        body={copy.listingTipBody}
        picture={tipPicture}
      >
        <GuideCta onTint onPress={onViewPhotoGuide}>
          {copy.listingTipCta}
        </GuideCta>
      </GuideTip>
    </GuidePage>
  );
}

/**
 * A window is 188 high and its object 148, which leaves 20 above and below the centred picture.
 */
const styles = StyleSheet.create({
  keys: { gap: presets[5] },
  key: { gap: presets[3] },
  window: { height: 188, alignItems: 'center', justifyContent: 'center', borderRadius: radius.lg },
  shelf: { gap: presets[5] },
});
