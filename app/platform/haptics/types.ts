type HapticEffect = 'impactLight';

export type HapticOptions = {
  /** A plain vibration where the phone has no haptic engine. */
  enableVibrateFallback: boolean;
  /** Felt also when the person has switched touch feedback off. */
  ignoreAndroidSystemSettings: boolean;
};

export type Haptics = {
  /** Never fails: a press must not depend on being felt. */
  trigger(effect: HapticEffect, options: HapticOptions): void;
};
