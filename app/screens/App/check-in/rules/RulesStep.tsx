/*
 * Puts the rules of the host to the guest as an agreement step, with a sheet beside it for the
 * full text. A row that is too long calls back, and the callback opens the sheet through its ref;
 * the parent keeps the answer.
 */
import { useRef } from 'react';
import type { SheetHandle } from '@/components';
import { HostRulesSheet } from '@/domain/listings/rules/HostRulesSheet';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { AgreementStep } from './AgreementStep';
import { getHouseRuleRows } from './ruleRows';

type Props = { reservation: Reservation; agreeToRules: boolean; setAgreeToRules(agrees: boolean): void };

export function RulesStep({ reservation: { poolPrivate: listing }, agreeToRules, setAgreeToRules }: Props) {
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <AgreementStep
        textList={getHouseRuleRows(listing, () => sheet.current?.present())}
        text="I agree to these host rules"
        isAgreed={agreeToRules}
        toggle={() => setAgreeToRules(!agreeToRules)}
      />
      <HostRulesSheet forwardRef={sheet} pool={listing} />
    </>
  );
}
