/*
 * Picks the button labels for a step of the cancellation, and which button is red. It only names
 * the buttons: onPrimary and onSecondary in useCancellation decide what a press does, so a step
 * changed here has to be changed there as well. The figures may be missing, and the words must
 * hold without them.
 */
import { PremiumType } from '@/core/enums/membership';
import { Localization } from '@/core/localization/Localization';
import { formatPauseEnd } from '@/screens/App/memberships/manage/membershipState';
import type { MembershipFigures } from '@/screens/App/memberships/manage/useMembershipFigures';
import { CancellationStep } from './CancellationStep';

type FooterWords = { primaryCta: string; secondaryCta?: string; redCta?: 'primary' | 'secondary' };

/**
 * Without `as const`, redCta would widen to string and no longer fit FooterWords.
 */
const CONFIRM = { primaryCta: 'Confirm cancellation', redCta: 'primary' } as const;
const DECLINE = 'No thanks, cancel';

/** The words under each step. The first button keeps something, unless it is red. */
export function describeFooter(
  step: CancellationStep,
  type: PremiumType,
  figures?: MembershipFigures,
): FooterWords {
  switch (step) {
    case CancellationStep.Information:
      return {
        primaryCta: `Keep Lagunex ${type === PremiumType.REGULAR ? 'Premium' : 'Nivlo'}`,
        secondaryCta: 'Cancel membership',
        redCta: 'secondary',
      };
    case CancellationStep.ShouldPause: {
      // The pause has not begun at this step, so its end is reckoned from now and not from the
      // membership.
      const day = formatPauseEnd(new Date().toISOString(), 'Jul 4, 2024');
      return { primaryCta: `Pause until ${day}`, secondaryCta: DECLINE };
    }
    case CancellationStep.CancelPaused:
      return {
        primaryCta: 'Stay paused until next summer',
        secondaryCta: 'Cancel membership',
        redCta: 'secondary',
      };
    case CancellationStep.SwitchToNivlo:
      return { primaryCta: 'Switch to Nivlo Pass', secondaryCta: DECLINE };
    case CancellationStep.Reasons:
      // With 0 credits and 0 fees no warning follows, so this press cancels and has to say so.
      // Unknown figures read 'Next', since cancel sends nothing without them.
      return !figures || figures.creditsLost > 0 || figures.fees > 0 ? { primaryCta: 'Next' } : CONFIRM;
    case CancellationStep.CreditsLost:
      return CONFIRM;
    // The red button is the second one here: the first closes the sheet, and the second sends the
    // cancellation that costs the fees.
    case CancellationStep.FeesLost:
      return {
        primaryCta: 'Keep my benefits',
        secondaryCta: `Cancel and pay ${Localization().formatCurrency(figures?.fees)}`,
        redCta: 'secondary',
      };
    // The steps that report a finished change land here, and their one button closes the sheet.
    default:
      return { primaryCta: 'Okay' };
  }
}
