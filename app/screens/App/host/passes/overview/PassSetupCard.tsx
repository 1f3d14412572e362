import { Text } from 'korvane';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import type { TypedPassType } from '@/domain/passes/host/passesDefaults';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import { PassCardFrame } from './PassCardFrame';

/** Stands in for a pass that the listing doesn't have. Hosts no longer begin one of these types. */
export const PassSetupCard = ({ passType }: { passType: TypedPassType }) => (
  <PassCardFrame passType={passType} name={hostPassName(passType)} action="Set up Pass">
    <Text preset="subheadline" color="secondary">
      {passTypeConfig[passType]?.description}
    </Text>
    <Text preset="subheadline" weight="bold" color="blue">
      {passTypeConfig[passType]?.dayAndTimeDescription}
    </Text>
  </PassCardFrame>
);
