import { StyleSheet, View } from 'react-native';
import guestCountPicture from '../../assets/hosting-guide/details-01.jpg';
import restroomPicture from '../../assets/hosting-guide/details-02.jpg';
import kidsPicture from '../../assets/hosting-guide/details-03.jpg';
import petsPicture from '../../assets/hosting-guide/details-04.jpg';
import weekendPicture from '../../assets/hosting-guide/details-05.jpg';
import parkingPicture from '../../assets/hosting-guide/details-06.jpg';
import accessPicture from '../../assets/hosting-guide/details-07.jpg';
import { hostingGuideDetails as copy } from '../../copy/hosting-guide/hostingGuideDetails';
import { presets } from '../../presets';
import { asWritten, type GuidePageProps, type GuideWords } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';
import { useIsCramped } from '../pieces/useIsCramped';

export type DetailsActions = {
  onManageGuestCount?(): void;
  onViewRestroomDetails?(): void;
  onViewGuestSettingsKids?(): void;
  onViewGuestSettingsPets?(): void;
  onViewAvailabilitySettings?(): void;
  onViewParkingDetails?(): void;
  onViewAccessInstructions?(): void;
};

export function DetailsPage({
  onManageGuestCount,
  onViewRestroomDetails,
  onViewGuestSettingsKids,
  onViewGuestSettingsPets,
  onViewAvailabilitySettings,
  onViewParkingDetails,
  onViewAccessInstructions,
  reword = asWritten,
  ...page
}: GuidePageProps & GuideWords & DetailsActions) {
  return (
    <GuidePage {...page} title={copy.detailsTitle} intro={copy.detailsSubtitle}>
      <Detail
        look="large"
        picture={guestCountPicture}
        title={copy.detailsGuestCountTitle}
        body={copy.detailsGuestCountBody}
        cta={copy.detailsGuestCountCta}
        onPress={onManageGuestCount}
      />
      <Detail
        look="picture-right"
        picture={restroomPicture}
        title={copy.detailsRestroomTitle}
        body={copy.detailsRestroomBody}
        cta={copy.detailsRestroomCta}
        onPress={onViewRestroomDetails}
      />
      <Detail
        look="picture-left"
        picture={kidsPicture}
        title={copy.detailsKidsTitle}
        body={copy.detailsKidsBody}
        cta={copy.detailsKidsCta}
        onPress={onViewGuestSettingsKids}
      />
      <Detail
        look="large"
        picture={petsPicture}
        title={copy.detailsPetsTitle}
        body={reword(copy.detailsPetsBody)}
        cta={copy.detailsPetsCta}
        onPress={onViewGuestSettingsPets}
      />
      <Detail
        look="picture-right"
        picture={weekendPicture}
        title={copy.detailsWeekendTitle}
        body={copy.detailsWeekendBody}
        cta={copy.detailsWeekendCta}
        onPress={onViewAvailabilitySettings}
      />
      <Detail
        look="picture-left"
        picture={parkingPicture}
        title={copy.detailsParkingTitle}
        body={copy.detailsParkingBody}
        cta={copy.detailsParkingCta}
        onPress={onViewParkingDetails}
      />
      <Detail
        look="large"
        picture={accessPicture}
        title={copy.detailsAccessTitle}
        body={copy.detailsAccessBody}
        cta={copy.detailsAccessCta}
        onPress={onViewAccessInstructions}
      />
    </GuidePage>
  );
}

type Look = 'large' | 'picture-right' | 'picture-left';

type DetailProps = {
  look: Look;
  picture: number;
  title: string;
  body: string;
  cta: string;
  onPress?(): void;
};

function Detail({ look, picture, title, body, cta, onPress }: DetailProps) {
  const isCramped = useIsCramped();
  if (look === 'large' || isCramped) {
    return (
      <View style={styles.detail}>
        <GuidePicture source={picture} />
        <GuideTexts size="base" title={title} body={body} />
        <GuideCta onPress={onPress}>{cta}</GuideCta>
      </View>
    );
  }
  return (
    <View style={styles.detail}>
      <View style={[styles.pair, look === 'picture-left' && styles.reversed]}>
        <View style={styles.texts}>
          <GuideTexts size="xs" title={title} body={body} />
        </View>
        <GuidePicture source={picture} ratio="square" style={styles.small} />
      </View>
      <GuideCta onPress={onPress}>{cta}</GuideCta>
    </View>
  );
}

const styles = StyleSheet.create({
  detail: { gap: presets[3] },
  pair: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  reversed: { flexDirection: 'row-reverse' },
  texts: { flex: 1 },
  small: { width: '38%' },
});
