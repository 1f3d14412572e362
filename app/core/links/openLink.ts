import { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import { findListingType } from '@/core/graphql/findListingType';
import type {
  ListingProgressQuery,
  ListingProgressQueryVariables,
  ReservationHostQuery,
  ReservationHostQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { stepFor } from '@/core/onboarding/stepFor';
import { tellCompleted } from '@/core/onboarding/tellCompleted';
import { ghostLogin } from '@/core/session/ghostLogin';
import { type AppView, appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { tellUndone } from '@/core/toast/tellRefusal';
import { systemAlert } from '@/platform/systemAlert';
import { type LinkParams, LinkType } from './handleLinkUrl';
import {
  openHostCalendar,
  openHosting,
  openHostProfile,
  openHostReservation,
  openHostReservations,
  openHostReview,
} from './hostTargets';
import { nextLinkHandlingID, openScreen, openView } from './linkNavigation';
import { openConversationAfterRules } from './openConversation';
import { whenLinksCanOpen } from './signInForLink';

const isHost = () => userStore.getState().user?.role === 'Host';
const isInHostView = () => appStore.getState().appView === 'host';

/** Somebody who hosts nothing stays where they are. */
const forHosts =
  <Params>(open: (params: Params) => void) =>
  (params: Params) => {
    if (isHost()) open(params);
  };

/** Whoever asks the server first opens nothing if this says yes after that. */
type IsLate = () => boolean;

const openers: { [Type in LinkType]: (params: LinkParams[Type], isLate: IsLate) => void | Promise<void> } = {
  [LinkType.Empty]() {},
  [LinkType.Ghost]: confirmGhostLogin,

  // On top of either view.
  [LinkType.GuestVerification]: () => openScreen('GuestVerification', undefined),
  [LinkType.Invite]: () => openScreen('Invite', undefined),
  [LinkType.NotificationSettings]: () => openScreen('EditNotifications', undefined),
  [LinkType.NotificationsScreen]: () => openScreen('Notifications', { isFromDeepLink: true }),
  [LinkType.ListingDetails]({ listingId, prefersBooking, lfl }) {
    // Without a code, the one that has opened the page still holds.
    const code = lfl ? { lfl } : {};
    if (listingId) openScreen('PoolDetailsLong', { poolId: listingId, prefer: prefersBooking, ...code });
  },

  // In the guest view.
  [LinkType.Search]: ({ category, useCase }) =>
    openView('guest', { screen: 'ExploreTab', params: { initialTab: category, initialUseCase: useCase } }),
  [LinkType.Favorites]: (params) => openView('guest', { screen: 'ForYouTab', params }),
  [LinkType.PurchaseLagunexPremium]: () =>
    openView('guest', { screen: 'ProfileTab', params: { autoOpenLagunexPremium: true } }),
  [LinkType.Reviews]({ reservationId }) {
    openView('guest');
    openScreen('Reviews', { bookingId: reservationId });
  },

  // In the host view.
  [LinkType.Host]: forHosts(openHosting),
  [LinkType.Calendar]: forHosts(({ listingId }) => openHostCalendar(listingId)),
  [LinkType.ReviewHost]: forHosts(({ reservationId }) => openHostReview(reservationId)),
  [LinkType.HostManagePhotosV2]: forHosts(({ listingId }) => editPhotos(listingId)),
  [LinkType.HostManageVideoTourV2]: forHosts(({ listingId }) => {
    openView('host');
    if (listingId) openScreen('ListingVideosScreenV2', { listingId });
  }),

  // Somebody who is setting up their first listing may be no host yet.
  [LinkType.HostOnboarding](params, isLate) {
    const { listingIdForOnboarding: listingId } = params;
    // The profile's tab would close a booking or a form that is open. The first generation has no greeting.
    if (listingId && whereabouts.coveredView() && appStore.getState().onboardingV2)
      return greetHost(listingId, isLate);
    if (isHost()) openHostProfile(params);
    else openView('guest', { screen: 'ProfileTab', params });
  },
  [LinkType.HostOnboardingPhotosV2]: addPhotos,

  // In the view that fits.
  [LinkType.Message](params) {
    // Their tab would close a booking or a form that is open.
    if (whereabouts.coveredView()) openConversationAfterRules(params.otherParticipantId);
    else if (isInHostView()) openView('host', { screen: 'MessageTab', params });
    else openView('guest', { screen: 'ChatTab', params });
  },
  [LinkType.Profile]({ isManagePasses }) {
    if (isInHostView() && !isManagePasses) return openHostProfile();
    if (!isManagePasses || !whereabouts.coveredView()) openView('guest', { screen: 'ProfileTab' });
    if (isManagePasses) openScreen('ManagePasses', undefined);
  },
  [LinkType.Reservations]({ isHostPage, status }) {
    if (!isHostPage) openGuestBookings({ status: status && (status === 'past' ? 'past' : 'upcoming') });
    else if (isHost()) openHostReservations(status === 'past' ? 'past' : 'upcoming');
  },
  [LinkType.ReservationDetails]: openReservation,
};

/** `isOutdated` tells whether another link has come since. */
export async function openLink<Type extends LinkType>(
  link: { type: Type; params: LinkParams[Type] },
  isOutdated: () => boolean,
) {
  const hasSignedOut = watchSession();
  const hasLeft = watchPerson();
  await openers[link.type](link.params, () => isOutdated() || hasSignedOut() || hasLeft());
}

/** Nobody has gone elsewhere because navigation has started anew. */
function watchPerson() {
  const navigator = () => appStore.getState().navigationRef;
  const opener = navigator();
  const hasLeft = whereabouts.watch();
  return () => navigator() === opener && hasLeft();
}

function openGuestBookings(params: {
  status?: string;
  bookingId?: string;
  openRequestRefundModal?: boolean;
}) {
  openView('guest');
  openScreen('Dips', { ...params, linkHandlingID: nextLinkHandlingID() });
}

function editPhotos(listingId?: string) {
  openView('host');
  openScreen('ListingPhotosScreen', { listingId });
}

async function addPhotos(
  { listingIdForOnboarding: listingId }: LinkParams[LinkType.HostOnboardingPhotosV2],
  isLate: IsLate,
) {
  if (!listingId) return;
  const listing = await askProgress(listingId);
  await whenLinksCanOpen();
  if (isLate()) return;

  if (isHost()) {
    // Where the server doesn't say, too: a step would lead a live listing through the onboarding again.
    if (!isBeingListed(listing)) return editPhotos(listingId);
    openView('host');
  }
  navigateToOnboardingScreen({ ...resuming(listingId, listing), screenName: stepFor('photos') });
}

/** Asks whoever has left a listing unfinished to go on with it, on top of what they are doing. */
async function greetHost(listingId: string, isLate: IsLate) {
  const listing = await askProgress(listingId);
  await whenLinksCanOpen();
  if (isLate() || tellUndone({ done: listing !== undefined })) return;
  if (!listing) showError("We couldn't find this listing.");
  else if (!isBeingListed(listing)) tellCompleted();
  else
    navigateToOnboardingScreen({
      ...resuming(listingId, listing),
      screenName: 'Onboarding_V2_ReadyToContinue',
    });
}

type Progress = ListingProgressQuery['myPool'] | undefined;

const resuming = (listingId: string, listing: Progress) => ({
  listingId,
  listingType: findListingType(listing?.listingType),
  enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom.HostExistingListingManagement,
  isFromLink: true,
});

const listingProgressQuery: TypedDocumentNode<ListingProgressQuery, ListingProgressQueryVariables> = gql`
  query listingProgress($id: Int!) {
    myPool(id: $id) {
      id
      onboardingPercentageComplete
      listingType {
        id
        name
      }
    }
  }
`;

async function askProgress(listingId: string) {
  const id = Number(listingId);
  if (!Number.isInteger(id)) return undefined;
  const { client } = clientRef;
  const answer = client && (await askServer(client, listingProgressQuery, { id }, 'no-cache'));
  return answer?.myPool;
}

/** Only listings from before there were steps lack the figure. */
const isBeingListed = (listing: Progress) => (listing?.onboardingPercentageComplete ?? 100) < 100;

/** A guest may first be offered a lifeguard, which leads on to the page. */
const RESERVATION_PAGES = ['ReservationDetails', 'LifeguardBookingScreen'] as const;

async function openReservation(link: LinkParams[LinkType.ReservationDetails], isLate: IsLate) {
  const { reservationId: bookingId, openInitiateRefundModal, openRequestRefundModal } = link;
  const page = { bookingId: Number(bookingId), openInitiateRefundModal, openRequestRefundModal };
  const open = RESERVATION_PAGES.find((name) => whereabouts.isInFront(name, page));
  // A push may tell of a change.
  if (open) return openScreen(open as 'ReservationDetails', { ...page, refresh: true });

  const side = await findReservationSide(bookingId);
  await whenLinksCanOpen();
  if (isLate()) return;

  if (side === 'host') openHostReservation({ bookingId, openInitiateRefundModal });
  else if (side === 'guest') openGuestBookings({ bookingId, openRequestRefundModal });
  // The page finds it out by itself, and offers another try.
  else if (side === 'unanswered') openScreen('ReservationDetails', page);
  // A list is better than the wrong side's page.
  else if (isInHostView()) openHostReservations('upcoming');
  else openGuestBookings({ status: 'upcoming' });
}

const reservationHostQuery: TypedDocumentNode<ReservationHostQuery, ReservationHostQueryVariables> = gql`
  query reservationHost($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      poolPrivate {
        id
        user {
          id
        }
      }
    }
  }
`;

/** Hosts book other people's spaces too, so only the server knows. Nothing when it names no host. */
async function findReservationSide(reservationId: string): Promise<AppView | 'unanswered' | undefined> {
  const { user } = userStore.getState();
  if (user?.role !== 'Host') return 'guest';

  const bookingId = Number(reservationId);
  const { client } = clientRef;
  const answer = client && (await askServer(client, reservationHostQuery, { bookingId }, 'no-cache'));
  if (!answer) return 'unanswered';
  // Nobody is named for a listing that is gone.
  const hostId = answer.reservationDetails?.poolPrivate.user.id;
  if (!hostId) return undefined;
  return hostId === user.id ? 'host' : 'guest';
}

function confirmGhostLogin({ accessToken }: LinkParams[LinkType.Ghost]) {
  systemAlert.show(
    'Switch to another account?',
    "This link signs you out and opens somebody else's account. Continue only if it came from Lagunex support.",
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Switch account', style: 'destructive', onPress: () => void ghostLogin(accessToken) },
    ],
  );
}
