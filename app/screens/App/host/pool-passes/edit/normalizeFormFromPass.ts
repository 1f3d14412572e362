import { DayType, PassExpirationType, TimeType } from '@/core/enums/passes';
import { isEarlyBirdPass, isVipPass } from '@/domain/passes/kinds/passKindRules';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';

type StoredTerms = Pick<PassForm, 'discount' | 'hoursPerMonth' | 'type'> &
  Partial<Pick<PassForm, 'dayTypes' | 'expirationType' | 'timeType'>>;

export type EditableForm = {
  dayTypes: DayType[];
  timeType: TimeType;
  hoursPerMonth: number;
  discount: number;
  expirationType: PassExpirationType;
};

/** The hours that some kinds of pass always have. */
export function lockedTimeType(pass: Pick<PassForm, 'type'>): TimeType | undefined {
  if (isVipPass(pass)) return TimeType.ALL_DAY;
  return isEarlyBirdPass(pass) ? TimeType.MORNINGS : undefined;
}

/** What the host begins with: the stored terms, as far as the kind of pass allows them. */
export function normalizeFormFromPass(pass: StoredTerms): EditableForm {
  const dayTypes = [...(pass.dayTypes ?? [])];
  if (isVipPass(pass) && !dayTypes.includes(DayType.WEEKENDS)) dayTypes.push(DayType.WEEKENDS);

  return {
    dayTypes,
    timeType: lockedTimeType(pass) ?? pass.timeType ?? TimeType.ALL_DAY,
    hoursPerMonth: pass.hoursPerMonth,
    discount: pass.discount,
    expirationType: pass.expirationType ?? PassExpirationType.END_OF_SEASON,
  };
}
