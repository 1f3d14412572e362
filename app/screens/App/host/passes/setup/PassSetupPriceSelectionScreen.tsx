import { useState } from 'react';
import { Localization } from '@/core/localization/Localization';
import { PassSetupStep } from '@/domain/passes/PassSetupStep';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { forPass, type PassStepProps } from './forPass';
import { PassPriceSelector } from './PassPriceSelector';
import { PassSetupStepFrame } from './PassSetupStepFrame';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupPriceSelection: PassSetupStepParams;
  }
}

const DEFAULT_PRICE = 200;

function Price({ params, pass }: PassStepProps) {
  const { config } = params;
  const [price, setPrice] = useState(pass?.price ? Math.round(pass.price.amount / 100) : DEFAULT_PRICE);

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Price}
      fields={() => ({
        price: {
          // "Save & exit" can be pressed while a higher one is being typed.
          amount: Math.min(price, config.maxPriceValue) * 100,
          currencyCode: pass?.price?.currencyCode ?? Localization().getCurrency(),
        },
      })}
      saveDisabled={!(price > 0 && price <= config.maxPriceValue)}
      headline="Set monthly Pass price"
      subtitle="The recommended price is based on your listing's pricing and guests' typical use of passes"
      scrollProps={{ extraHeight: 200 }}
    >
      <PassPriceSelector config={config} price={price} setPrice={setPrice} />
    </PassSetupStepFrame>
  );
}

export const PassSetupPriceSelectionScreen = forPass(Price);
