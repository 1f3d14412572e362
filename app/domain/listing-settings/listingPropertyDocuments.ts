/*
 * Holds the GraphQL documents that load a listing's dynamic settings and write them back. What a
 * control offers and which limits it has differ by its kind, so the query leaves both to fragments
 * that pick fields by type. The query's template interpolates those fragments as the module loads,
 * so they must be defined above it. Either operation may answer with ListingNotFoundError, which
 * brings only a message, so a reader has to tell the answers apart before it touches the
 * properties.
 */
import type {
  HostSettingsListingPropertiesQuery,
  HostSettingsListingPropertiesQueryVariables,
  UpdateListingPropertiesMutation,
  UpdateListingPropertiesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A card must have its texts where other options may lack them, so a card's go by names of their own. */
const propertyOptions = gql`
  fragment propertyOptions on ListingTypePropertyOptions {
    ... on RadioSelectorOptions {
      value
      label
      description
      icon
    }
    ... on RestroomSelectorOptions {
      value
      label
      description
      image
    }
    ... on MultiRadioSelectorOptions {
      value
      label
      icon
    }
    ... on HorizontalRadioSelectorOptions {
      value
      label
      icon
    }
    ... on StringOptions {
      value
      icon
      label
      count
      countable
      isHostService
    }
    ... on GridSelectorOptions {
      value
      label
      icon
    }
    ... on DropdownRelationshipOptions {
      minStart
      maxStart
      labelStart
      labelEnd
      unitTypeStart
      unitTypeEnd
      titleStart
      titleEnd
      coupled
    }
    ... on DropdownOptions {
      label
      selectOptions {
        value
        description
      }
      unitType
    }
    ... on PopupTextareaOptions {
      icon
      popupTitle
      placeholder
      submit
      trigger
      triggerIcon
    }
    ... on CardSelectorOptions {
      value
      title: label
      requiredDescription: description
      requiredIcon: icon
      iconWrapperColor
    }
  }
`;

/**
 * The fields that arrive depend on the control: a slider adds increments to its minimum and
 * maximum, while a text area has a characterLimit and no minimum. The same name may recur across
 * these types only while its type agrees, down to whether it can be null. Where it doesn't, the
 * field needs an alias, as the cards have in propertyOptions.
 */
const propertyRules = gql`
  fragment propertyRules on ListingTypePropertyRules {
    ... on QuantitySelectorRules {
      minValue
      maxValue
      suffix
    }
    ... on TextAreaInputRules {
      characterLimit
      placeholder
    }
    ... on HorizontalRadioSelectorRules {
      rounded
    }
    ... on TagSelectorRules {
      minValue
      maxValue
      inputPrompt
    }
    ... on NumericInputRules {
      minValue
      maxValue
      measurement
      icon
      prefix
      suffix
    }
    ... on NumericSliderRules {
      minValue
      maxValue
      measurement
      increments
    }
    ... on RadioSelectorRules {
      displayOnlyDescription
    }
    ... on GridSelectorRules {
      rounded
      webItemsPerRow
      appItemsPerRow
    }
    ... on CardSelectorRules {
      webItemsPerRow
      appItemsPerRow
    }
  }
`;

/**
 * useSettingsForm wraps the listing, category, listing type and onboarding flag in the one
 * variable `data`, and takes any answer but GetListingTypePropertiesResponse for a failure. It
 * works out both its lookup and its drafts from `properties`.
 */
export const dynamicSettings: TypedDocumentNode<
  HostSettingsListingPropertiesQuery,
  HostSettingsListingPropertiesQueryVariables
> = gql`
  query HostSettingsListingProperties($data: GetListingTypePropertiesInput!) {
    listingProperties(input: $data) {
      ... on ListingNotFoundError {
        message
      }
      ... on GetListingTypePropertiesResponse {
        listingTypeName
        properties {
          id
          listingTypeId
          category
          fieldName
          label
          sublabel
          dataType
          options {
            ...propertyOptions
          }
          isRequired
          displayType
          displayTypeRules {
            ...propertyRules
          }
          value
          defaultValue
          displayOrder
        }
      }
    }
  }
  ${propertyOptions}
  ${propertyRules}
`;

/**
 * A listing that isn't found comes back as data, not as a GraphQL error, so an answer without
 * errors doesn't yet prove a save. Labels, options and rules aren't part of this answer; they come
 * with dynamicSettings.
 */
export const updateListingProperties: TypedDocumentNode<
  UpdateListingPropertiesMutation,
  UpdateListingPropertiesMutationVariables
> = gql`
  mutation updateListingProperties($data: UpdateListingPropertiesInput!) {
    updateListingProperties(input: $data) {
      ... on UpdateListingPropertiesResponse {
        properties {
          id
          value
          fieldName
        }
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
`;
