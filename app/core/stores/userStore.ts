/*
 * Holds the signed-in person's record with their payment methods, experiments and popups, and
 * answers questions about them from the state at the time of the call. Answers reach the record
 * through `updateUser`, which weighs each field by the moment it was asked for, derives the role
 * and passes the unread flag on to the app store. `userSnapshot` names the five fields that are
 * persisted, and `reset` empties the state and that snapshot together.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { parseISO } from 'date-fns/parseISO';
import { RoleEnum } from '@/core/enums/account';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';
import { PremiumState, PremiumType } from '@/core/enums/membership';
import type { MyProfileFragment } from '@/core/graphql/generated';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { cleanUpAccessToken } from '@/core/session/accessToken';
import { appStore } from './appStore';
import { createUserStore } from './createUserStore';
import { persistSnapshot } from './persistSnapshot';

/**
 * `role` is not part of the fetched profile: `updateUser` works it out from `roles` at each
 * update.
 */
export type User = MyProfileFragment & { role: typeof RoleEnum.Host | typeof RoleEnum.Swimmer };

export type PaymentSource = {
  id: string;
  isDefault: boolean;
  brand?: string | null;
  last4?: string | null;
  type?: string | null;
  expirationDate?: string | null;
  postalCode?: string | null;
};

type UserPopup = { id: string; name: string; isSeen: boolean };

type UserState = {
  user: User | null;
  /** The moment of which each field of the record tells. */
  userAsOf: { [Field in keyof MyProfileFragment]?: number };
  paymentMethods: PaymentSource[];
  /** True where the user is in a group other than the control group. */
  userExperiments?: Record<string, boolean>;
  userExperimentGroups?: Record<string, boolean>;
  userPopups?: UserPopup[];
  /** An answer names the moment of its question: what is known of a later one stays. */
  updateUser(changes: Partial<MyProfileFragment>, asOf?: number): void;
  setPaymentMethods(methods: PaymentSource[]): void;
  addPaymentMethod(method: PaymentSource): void;
  setUserExperiments(experiments: Record<string, boolean>): void;
  setUserExperimentGroups(groups: Record<string, boolean>): void;
  setUserPopups(popups: UserPopup[]): void;
  isUserInExperiment(name: string): boolean;
  isUserInExperimentGroup(name: string): boolean;
  userSeenPopup(name: string): boolean;
  markPopupAsSeen(id: string): void;
  didUserAnswerCalibrationQuestions(): boolean;
  getUserAge(): number | undefined;
  /** Has a membership, or once had one. */
  userHasLagunexPremium(): boolean;
  userIsLagunexPremiumActive(): boolean;
  /** A membership spares the fee at this kind of space. Where kinds mix, none is named, and it has to at all. */
  userPaysNoFeeAt(listingType?: ListingTypeName): boolean;
  userHasStripeConnectedAccount(): boolean;
  reset(): void;
};

export const useUserStore = createUserStore<UserState>((set, get, store) => ({
  user: null,
  userAsOf: {},
  paymentMethods: [],

  // Suppose the email is known as of 5. An answer asked at 3 that brings an email and a new name
  // changes the name alone, and the email stays at 5.
  updateUser(changes, asOf = nextMoment()) {
    const { user, userAsOf } = get();
    // A field never heard of counts as 0, so its first value gets in. At equal moments the
    // newcomer wins.
    const news = Object.entries(changes).filter(
      ([field]) => asOf >= (userAsOf[field as keyof typeof changes] ?? 0),
    );
    // With no user yet, the spread of null adds nothing, so a partial first update leaves a user
    // with just those fields, whatever the cast says.
    const updated = { ...user, ...Object.fromEntries(news) } as User;
    // Read from the merged record, so an update without `roles` keeps the role. No roles at all
    // makes a swimmer.
    const isHost = (updated.roles ?? []).some(({ name }) => name.toLowerCase() === 'host');
    set({
      user: { ...updated, role: isHost ? RoleEnum.Host : RoleEnum.Swimmer },
      userAsOf: { ...userAsOf, ...Object.fromEntries(news.map(([field]) => [field, asOf])) },
    });
    // Goes by `changes`, not `news`, and hands the moment over with the flag. A false flag passes
    // too; null and undefined do not.
    if (changes.unread_message != null)
      appStore.getState().setHasUnreadMessages(changes.unread_message, asOf);
  },
  setPaymentMethods: (paymentMethods) => set({ paymentMethods }),
  addPaymentMethod: (method) => set({ paymentMethods: [...get().paymentMethods, method] }),
  setUserExperiments: (userExperiments) => set({ userExperiments }),
  setUserExperimentGroups: (userExperimentGroups) => set({ userExperimentGroups }),
  setUserPopups: (userPopups) => set({ userPopups }),

  // False until the experiments are set, and for a name that is not among them.
  isUserInExperiment: (name) => get().userExperiments?.[name] ?? false,
  isUserInExperimentGroup: (name) => get().userExperimentGroups?.[name] ?? false,
  // A popup that the server did not send is not due.
  userSeenPopup: (name) => get().userPopups?.find((popup) => popup.name === name)?.isSeen ?? true,
  // An unknown id leaves the state untouched. Otherwise the list and the popup are copied, so that
  // subscribers comparing by identity notice.
  markPopupAsSeen(id) {
    const popups = get().userPopups;
    if (!popups?.some((popup) => popup.id === id)) return;
    set({ userPopups: popups.map((popup) => (popup.id === id ? { ...popup, isSeen: true } : popup)) });
  },

  // An empty answer still counts as one; null and undefined do not.
  didUserAnswerCalibrationQuestions: () => get().user?.heard_about_us != null,
  // Counts full years: born on 2000-06-15, a person is 25 on 2026-06-14.
  getUserAge() {
    const birthday = get().user?.date_birthday;
    return birthday ? differenceInYears(new Date(), parseISO(birthday)) : undefined;
  },
  // Without the check of the id, a missing user would pass, as undefined differs from `NONE`.
  userHasLagunexPremium: () => !!get().user?.id && get().user?.premium_state !== PremiumState.NONE,
  userIsLagunexPremiumActive: () => get().user?.premium_state === PremiumState.ACTIVE,
  // An active `NIVLO` membership covers its own kind alone, so it gives false when no kind is
  // named. Any other active type gives true everywhere.
  userPaysNoFeeAt: (listingType) =>
    get().userIsLagunexPremiumActive() &&
    (get().user?.premium_type !== PremiumType.NIVLO || listingType === ListingType.nivlo),
  userHasStripeConnectedAccount: () => get().user?.stripe_id != null && !!get().user?.stripe_account_onboard,

  // `userSnapshot` is declared further down, so this must not run while the module is still
  // loading.
  reset() {
    void cleanUpAccessToken();
    // Replaces the state instead of merging: optional fields such as `userPopups` are missing from
    // the initial state and would otherwise survive.
    set(store.getInitialState(), true);
    userSnapshot.remove();
  },
}));

export const userStore = useUserStore;

/**
 * `userAsOf` is not among the stored fields, so the moments are not kept with the record.
 */
export const userSnapshot = persistSnapshot(userStore, {
  key: 'user-store',
  fields: ['user', 'paymentMethods', 'userExperiments', 'userExperimentGroups', 'userPopups'],
  writeFailure: { name: 'User store', message: 'Storing user data in the device store failed' },
  readFailure: { name: 'Error loading user store state', message: 'Error loading user store state' },
});
