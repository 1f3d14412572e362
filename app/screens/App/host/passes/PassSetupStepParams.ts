import type { PassDefaults, TypedPassType } from '@/domain/passes/host/passesDefaults';
import type { PassEditType } from './PassEditType';

export type PassSetupParams = {
  listingID: number;
  passType: TypedPassType;
  /** What the host may choose for this type. */
  config: PassDefaults;
};

export type PassSetupStepParams = PassSetupParams & { editType?: PassEditType };
