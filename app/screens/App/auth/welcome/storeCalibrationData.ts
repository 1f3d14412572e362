/*
 * Saves a person's interests and how they heard of the service; both variables are optional, so a
 * question left open doesn't block the other.
 */
import type {
  StoreCalibrationDataMutation,
  StoreCalibrationDataMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const storeCalibrationData: TypedDocumentNode<
  StoreCalibrationDataMutation,
  StoreCalibrationDataMutationVariables
> = gql`
  mutation storeCalibrationData($interested_in: [InterestedInSpaceType!], $heard_about_us: HeardAboutUsChannel) {
    storeCalibrationData(interested_in: $interested_in, heard_about_us: $heard_about_us)
  }
`;
