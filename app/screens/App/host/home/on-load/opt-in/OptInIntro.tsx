/*
 * Draws the first opt-in step with two faces chosen by `isReady`: a question with two answers,
 * then a thank-you with two ways onward. The primary answer saves today as the opening day through
 * `useSaveOpening`, and only that hook's success callback turns the face, so a failed save leaves
 * the question standing. The other answer moves within the opt-in navigator, while the thank-you
 * buttons close the flow and go on with the app's own navigation.
 */
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { findCover } from '@/components/image/findCover';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import { Header } from './Header';
import { OptInStep } from './OptInStep';
import { type OptInProps, useOptInFlow } from './useOptInFlow';
import { useSaveOpening } from './useSaveOpening';

/** Asks whether the listing is ready, and thanks a host who says so. */
export function OptInIntro({ navigation }: OptInProps<'OptInIntro'>) {
  const app = useAppNavigation();
  const { listing, arena, close } = useOptInFlow();
  // Nothing sets this back to false: once thanked, the host does not meet the question again while
  // this screen stays mounted.
  const [isReady, setIsReady] = useState(false);
  // The day is read when the save runs, not when the step is drawn. A step left open over midnight
  // saves the new day.
  const [openToday, isSaving] = useSaveOpening(
    () => new Date(),
    () => setIsReady(true),
  );

  function messageFans() {
    close();
    app.navigate('FansChooseAudience', { listingId: listing.id });
  }

  function manageCalendar() {
    close();
    openRouteEntry(app, calendarEntry(listing.id));
  }

  // Handed to `OptInStep` on both branches below. As both have the same type and place, React
  // keeps one mounted header, which sees `startAnimation` change from false to true; a differing
  // `key` on the branches would mount a new one.
  const picture = (
    <Header image={findCover(listing.images)?.url} startAnimation={isReady} onClosePress={close} />
  );

  return isReady ? (
    <OptInStep
      picture={picture}
      title="You’re open for business!"
      text={`Get your past guests and fans excited for the new season. Let them know your ${arena} is open and you're ready to host more fun!`}
      buttons={
        <>
          <Button
            preset="fullWidthBare"
            accessibilityLabel="Message my fans"
            onPress={messageFans}
            style={styles.fans}
          >
            <LagunexSvg icon="FansCta" width={31} height={36} style={styles.icon} />
            Message my fans
          </Button>
          <Button
            preset="fullWidthGhost"
            text="Manage my calendar first"
            textStyle={styles.quiet}
            onPress={manageCalendar}
          />
        </>
      }
    />
  ) : (
    <OptInStep
      picture={picture}
      title={`Is your ${arena} open for the season?`}
      text={`We're excited for all the smiles you'll make hosting your ${arena} this year. Let us know if your space is ready to host guests.`}
      buttons={
        <>
          <Button
            preset="fullWidthPrimary"
            text={`My ${arena} is ready!`}
            loading={isSaving}
            onPress={openToday}
          />
          <Button
            preset="fullWidthGhost"
            text="Not yet, select an open date"
            textStyle={styles.quiet}
            loading={isSaving}
            onPress={() => navigation.navigate('OptInNeedMoreTime')}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  fans: { backgroundColor: colors['accent-100'] },
  icon: { marginRight: presets[2] },
  quiet: { color: colors['text-secondary'] },
});
