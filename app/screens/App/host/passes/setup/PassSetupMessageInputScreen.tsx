/*
 * Lets a host add a note to a pass, held in state as plain text and saved by the frame as
 * `description`. The note is optional, so nothing here holds the main button back.
 */
import { useState } from 'react';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import { PassEditType } from '@/screens/App/host/passes/PassEditType';
import type { PassSetupStepParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { PassMessageInput } from './PassMessageInput';
import { PassSetupStepFrame } from './PassSetupStepFrame';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupMessageInput: PassSetupStepParams;
  }
}

export const PassSetupMessageInputScreen = forPass(Note);

/**
 * The state and `shown` share this fallback, so a pass without a description does not look changed
 * when the host leaves the field alone.
 */
const readNote = (pass?: HostPassV2) => pass?.description ?? '';

function Note({ params, pass }: PassStepProps) {
  // A route without an `editType` counts as set-up, and only then is this announced as the last
  // step.
  const { config, editType = PassEditType.Setup } = params;
  const [message, setMessage] = useState(() => readNote(pass));

  return (
    <PassSetupStepFrame
      params={params}
      step={PassSetupStep.Note}
      chosen={{ description: message }}
      shown={(stored) => ({ description: readNote(stored) })}
      caption={editType === PassEditType.Setup ? 'Last step!' : undefined}
      headline="Add a note to sell your pass"
      subtitle="Optional"
      scrollProps={{ extraHeight: 200 }}
    >
      <PassMessageInput config={config} message={message} setMessage={setMessage} />
    </PassSetupStepFrame>
  );
}
