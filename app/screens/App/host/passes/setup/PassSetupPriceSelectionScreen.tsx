/*
 * Lets a host set the monthly price of a pass. `PriceInItsCurrency` settles the currency first and
 * renders `Price` only once it is known, so no amount is ever saved without one. `Price` keeps
 * whole units in state and turns them into cents for the frame.
 */
import { useState } from 'react';
import { Localization } from '@/core/localization/Localization';
import { useListingBasics } from '@/domain/hosting/selected-listing/useListingBasics';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { AwaitedStep, forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassPriceSelector } from './PassPriceSelector';
import { PassSetupStepFrame } from './PassSetupStepFrame';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupPriceSelection: PassSetupStepParams;
  }
}

export const PassSetupPriceSelectionScreen = forPass(PriceInItsCurrency);

/** A price is stored in the money of its space, which may be another than the phone's. */
function PriceInItsCurrency(props: PassStepProps) {
  const { countryCode, hasFailed, retry } = useListingBasics(props.params.listingID);
  // The currency of a stored price wins, so such a pass need not wait for the listing's country.
  const currencyCode =
    props.pass?.price?.currencyCode ?? (countryCode && Localization(countryCode).getCurrency());
  if (!currencyCode) return <AwaitedStep hasFailed={hasFailed} onRetry={retry} />;
  return <Price {...props} currencyCode={currencyCode} />;
}

const DEFAULT_CENTS = 200_00;
/**
 * Cents become whole units: 14999 reads as 150. `shown` rounds in the same way, so a price left
 * alone is no change.
 */
const readPrice = (pass?: HostPassV2) => Math.round((pass?.price?.amount ?? DEFAULT_CENTS) / 100);

function Price({ params, pass, currencyCode }: PassStepProps & { currencyCode: string }) {
  const { config } = params;
  const [price, setPrice] = useState(() => readPrice(pass));
  // "Save & exit" can be pressed while a price that is too high is being typed.
  const fieldsOf = (dollars: number) => ({
    price: { amount: Math.min(dollars, config.maxPriceValue) * 100, currencyCode },
  });

  // The check is negated as a whole so that NaN, which fails both comparisons, holds the button
  // back too. With a maximum of 500, a typed 600 also holds it, while "Save & exit" sends 50000
  // cents.
  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Price}
      chosen={fieldsOf(price)}
      shown={(stored) => fieldsOf(readPrice(stored))}
      saveDisabled={!(price > 0 && price <= config.maxPriceValue)}
      headline="Set monthly Pass price"
      subtitle="The recommended price is based on your listing's pricing and guests' typical use of passes"
      scrollProps={{ extraHeight: 200 }}
    >
      <PassPriceSelector config={config} price={price} setPrice={setPrice} />
    </PassSetupStepFrame>
  );
}
