import { useState } from 'react';
import { MessageCard } from '@/components/MessageCard';
import { PassSetupStep } from '@/domain/passes/PassSetupStep';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { forPass, type PassStepProps } from './forPass';
import { PassAmenitySelector } from './PassAmenitySelector';
import { PassSetupStepFrame } from './PassSetupStepFrame';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupAmenitySelection: PassSetupStepParams;
  }
}

function Amenities({ params, pass }: PassStepProps) {
  const [passAmenities, setPassAmenities] = useState(pass?.passAmenities ?? []);

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Amenities}
      fields={() => ({ passAmenities })}
      headline="Include amenities"
    >
      <MessageCard
        title="For your consideration:"
        message="Providing free amenities to passholders can greatly increase sales. Amenities not covered by the pass can still be bought at checkout or added after booking."
      />
      <PassAmenitySelector
        listingID={params.listingID}
        selectedIds={passAmenities}
        setSelectedIds={setPassAmenities}
      />
    </PassSetupStepFrame>
  );
}

export const PassSetupAmenitySelectionScreen = forPass(Amenities);
