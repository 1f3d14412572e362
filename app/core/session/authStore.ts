import { type OnMethod, UserAccountProfileDetailsFormViewedEnteredFrom } from '@/core/analytics/plan/enums';
import type { MyProfileFragment } from '@/core/graphql/generated';
import { Localization } from '@/core/localization/Localization';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { createUserStore } from '@/core/stores/createUserStore';

export type UserKey = keyof MyProfileFragment;

export const FAVES_BELL_DEFAULT_REQUIRED_FIELDS: UserKey[] = ['firstname', 'lastname'];
export const DEFAULT_IN_APP_KEYS_REQUIRED: UserKey[] = ['firstname', 'lastname', 'img_url', 'mobile_number'];
export const DEFAULT_ALL_KEYS_REQUIRED: UserKey[] = ['firstname', 'lastname', 'img_url', 'mobile_number'];

type ProfileDetails = {
  firstname: string;
  lastname: string;
  /** yyyy-MM-dd */
  date_birthday?: string | null;
  description?: string | null;
  /** The stored picture's address, or a new picture as a data address. */
  img_url?: string | null;
  photoMeta?: { mime?: string; size?: number } | null;
};

type ProfileChanges = { [Name in keyof ProfileDetails]?: ProfileDetails[Name] | null };

/** What anybody may learn of an account from its e-mail address. */
export type FoundAccount = {
  id: string;
  firstname?: string | null;
  img_url?: string | null;
  mobile_number?: string | null;
};

type Attempt = {
  /** Set by the gate; the flow's last step runs it instead of opening the home view. */
  afterInAppPrompt?: () => Promise<void>;
  completeProfileVariant: string;
  email?: string;
  /** This attempt has stored a token. Its user is loaded only at the flow's end. */
  hasSession: boolean;
  isCreatingAccount: boolean;
  /** A single sign-on, or the final load of the user, is running. */
  loading: boolean;
  password?: string;
  /** Digits; empty while what was typed is no valid number. */
  phoneNumber?: string;
  profileDetails?: ProfileDetails;
  receiveMktNotifications: boolean;
  receiveSms: boolean;
  signOnMethod?: OnMethod;
  userProfile?: FoundAccount;
  verificationCode?: string;
  /** The flow is ending; its last step shows a loader. */
  handlingUser: boolean;
  profileCompletionEnteredFrom?: UserAccountProfileDetailsFormViewedEnteredFrom;
  userKeysRequired: UserKey[];
};

type Fields = Attempt & {
  // These outlive an attempt.
  countryCode: string;
  notificationsPermissions?: PermissionStatus;
  /** What the person has entered in the profile form, and not saved yet. */
  typedProfile?: ProfileChanges;
};

type Setters = {
  [Name in Exclude<keyof Fields, 'profileDetails' | `receive${string}`> as `set${Capitalize<Name>}`]-?: (
    value: Fields[Name],
  ) => void;
};

type AuthState = Fields &
  Setters & {
    setMktNotifications(): void;
    setSmsNotifications(): void;
    setProfileDetails(changes: ProfileChanges): void;
    /** For what the person enters: the form begins with it until it is saved. */
    typeProfile(changes: ProfileChanges): void;
    forgetTyped(name: keyof ProfileDetails): void;
    needsPermissions(): boolean;
    reset(): void;
  };

// Every field is named, or `reset` would leave it as it is.
const newAttempt: Attempt = {
  afterInAppPrompt: undefined,
  completeProfileVariant: 'Guest',
  email: undefined,
  hasSession: false,
  isCreatingAccount: false,
  loading: false,
  password: undefined,
  phoneNumber: undefined,
  profileDetails: undefined,
  receiveMktNotifications: true,
  receiveSms: true,
  signOnMethod: undefined,
  userProfile: undefined,
  verificationCode: undefined,
  handlingUser: false,
  profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.StandardOnboarding,
  userKeysRequired: [],
} satisfies Record<keyof Attempt, unknown>;

/** One sign-in attempt, through which its steps hand their data on. In memory only. */
export const useAuthStore = createUserStore<AuthState>(
  (set, get) => ({
    ...newAttempt,
    countryCode: Localization().getValuesFromRegion().countryCode,

    setAfterInAppPrompt: (afterInAppPrompt) => set({ afterInAppPrompt }),
    setCompleteProfileVariant: (completeProfileVariant) => set({ completeProfileVariant }),
    setEmail: (email) => set({ email }),
    setHandlingUser: (handlingUser) => set({ handlingUser }),
    setHasSession: (hasSession) => set({ hasSession }),
    setIsCreatingAccount: (isCreatingAccount) => set({ isCreatingAccount }),
    setLoading: (loading) => set({ loading }),
    setNotificationsPermissions: (notificationsPermissions) => set({ notificationsPermissions }),
    setPassword: (password) => set({ password }),
    setPhoneNumber: (phoneNumber) => set({ phoneNumber }),
    setProfileCompletionEnteredFrom: (profileCompletionEnteredFrom) => set({ profileCompletionEnteredFrom }),
    setSignOnMethod: (signOnMethod) => set({ signOnMethod }),
    setTypedProfile: (typedProfile) => set({ typedProfile }),
    setUserKeysRequired: (userKeysRequired) => set({ userKeysRequired }),
    setUserProfile: (userProfile) => set({ userProfile }),
    setVerificationCode: (verificationCode) => set({ verificationCode }),

    setCountryCode(countryCode) {
      if (countryCode !== get().countryCode) set({ countryCode });
    },
    setMktNotifications: () => set({ receiveMktNotifications: !get().receiveMktNotifications }),
    setSmsNotifications: () => set({ receiveSms: !get().receiveSms }),
    setProfileDetails(changes) {
      const current = get().profileDetails;
      const firstname = changes.firstname ?? current?.firstname ?? '';
      const lastname = changes.lastname ?? current?.lastname ?? '';
      set({ profileDetails: { ...current, ...changes, firstname, lastname } });
    },
    typeProfile(changes) {
      get().setProfileDetails(changes);
      set({ typedProfile: { ...get().typedProfile, ...changes } });
    },
    forgetTyped(name) {
      const { [name]: _forgotten, ...rest } = get().typedProfile ?? {};
      set({ typedProfile: rest });
    },
    needsPermissions: () => ['blocked', 'denied'].includes(get().notificationsPermissions ?? ''),
    reset: () => set(newAttempt),
  }),
  {
    keep: ({ countryCode, notificationsPermissions }) => ({ countryCode, notificationsPermissions }),
  },
);
