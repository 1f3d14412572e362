import { config } from '@/core/config';

/** The server's names of the one-time popups. */
export const PopupNames = {
  SUMMER_PASS: 'premium_v2',
  PREMIUM: 'premium',
  NIVLO: 'nivlo',
  ONBOARDING_V2_POPUP: 'onboarding_v2_popup',
  OFFSEASON: 'offseason',
  LIST_AN_NIVLO: 'list_an_nivlo',
  OPT_IN: 'opt_in',
  VEXTA_SCORE: 'vexta_score',
  GUEST_REFERRAL: 'guest_referral',
  WORLD_CUP: 'world_cup_opt_in',
  PARTNER_EVENT: config.PARTNER_EVENT_POPUP,
} as const;
