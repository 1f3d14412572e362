/*
 * Leads a host through up to three questions before a listing is unlisted: the screen itself, then
 * a sheet that offers a call, then one that offers an off season. Nothing is unlisted or paused
 * here; the last sheet hands over to one of the two callbacks in the route's params through goOn.
 * Nevermind goes back instead, and useLastQuestion then clears the reason that the host had given.
 */
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { config } from '@/core/config';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { AreYouSure } from '@/screens/App/host/settings/AreYouSure';
import { QuestionSheet } from '@/screens/App/host/settings/QuestionSheet';
import { useArena } from '@/screens/App/host/settings/useArena';
import { useLastQuestion } from '@/screens/App/host/settings/useLastQuestion';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /** Both are called after this screen has closed. */
    UnlistListing: { onUnlistListing?: () => void; onPauseListing?: () => void } | undefined;
  }
}

/** Asks for confirmation before a listing is unlisted, and offers a call or an off season instead. */
export function UnlistListing({ route }: ScreenProps<'UnlistListing'>) {
  const { onUnlistListing, onPauseListing } = route.params ?? {};
  const arena = useArena();
  const hostCare = useRef<SheetHandle>(null);
  const offSeason = useRef<SheetHandle>(null);
  // Goes up by one for each sheet that opens and is passed to both: 0 on arrival, 1 with the call
  // sheet, 2 with the off season sheet.
  const [turn, setTurn] = useState(0);
  const { goBack, goOn } = useLastQuestion();

  // Leaves by way of a web page and not through goOn, so neither callback is called and the host's
  // decision stays open.
  function meet() {
    hostCare.current?.close();
    const url = `${config.HOST_CARE_MEETINGS_SITE}/lagunex-hosts/chat-before-pausing-unlisting`;
    RootNavigation.navigate('WebViewComponent', { url });
  }

  // Closes the first sheet before it expands the second, so that the two questions don't lie on
  // top of each other.
  function offerOffSeason() {
    hostCare.current?.close();
    setTurn(turn + 1);
    offSeason.current?.expand();
  }

  return (
    <AreYouSure
      title={`Unlist ${arena}`}
      picture="ListingUnlisted"
      question={`Are you sure you want to unlist your ${arena}?`}
      text={`All upcoming bookings will not be affected, but your ${arena} will be otherwise removed from Lagunex. If you later reactivate, your search ranking may be negatively impacted. Members can't use their Passes any more. To give them their money back, cancel their Passes first.`}
      action={{
        text: `Unlist ${arena}`,
        preset: 'fullWidthSummerSun',
        onPress() {
          setTurn(turn + 1);
          hostCare.current?.expand();
        },
      }}
      onNevermind={goBack}
    >
      <QuestionSheet
        sheetRef={hostCare}
        turn={turn}
        title="Get in touch with a Host Care agent before deactivting?"
        text="We would love to spend some time disucssing your issues and seeing we can help!"
        height={40}
        minHeight={356}
        action={{ text: 'Schedule a 1 on 1', onPress: meet }}
        wayOut={{ text: 'Not right now', onPress: offerOffSeason }}
      />
      <QuestionSheet
        sheetRef={offSeason}
        turn={turn}
        title="Would you like to go into off season mode instead?"
        text={`In off season mode, your ${arena} opens again by itself, on a day that you choose.`}
        height={52}
        minHeight={356}
        action={{
          text: 'Off season mode',
          preset: 'fullWidthSummerSun',
          // The callback may be undefined, as the route's params are optional; goOn then just
          // closes the screen.
          onPress: () => goOn(onPauseListing),
        }}
        wayOut={{ text: `Unlist my ${arena}`, onPress: () => goOn(onUnlistListing) }}
      />
    </AreYouSure>
  );
}
