import { useState } from 'react';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';

/** The pass that is bought with the booking. The guest may change to another of the host's. */
export function usePassUpsell(received?: UpsellPassInfo) {
  const [upsellPassInfo, setInfo] = useState(received?.hostPass ? received : undefined);

  const changePass = (hostPass: HostPassV2) =>
    setInfo(
      (info) =>
        info && {
          ...info,
          hostPass,
          passPricing: info.allPassesPricing.find(({ id }) => String(id) === String(hostPass.id)),
        },
    );
  return { upsellPassInfo, changePass };
}
