/*
 * Turns the description of one setting into the control that edits it, followed by a note about
 * its default. The display type picks the control, and the context supplies what the property
 * itself can't tell, such as the listing. Nothing is kept here: the controls receive the property
 * and an id selector, and answers live in the drafts of the host settings store.
 */
import type { ReactNode } from 'react';
import type { ListingType } from '@/core/enums/listing';
import { CardSelector } from '@/domain/listing-settings/controls/choices/CardSelector';
import { GridSelector } from '@/domain/listing-settings/controls/choices/GridSelector';
import { HorizontalRadioSelector } from '@/domain/listing-settings/controls/choices/HorizontalRadioSelector';
import { MultiRadioSelector } from '@/domain/listing-settings/controls/choices/MultiRadioSelector';
import { MultiToggle } from '@/domain/listing-settings/controls/choices/MultiToggle';
import { RadioSelector } from '@/domain/listing-settings/controls/choices/RadioSelector';
import { RestroomSelector } from '@/domain/listing-settings/controls/choices/RestroomSelector';
import { ToggleSelector } from '@/domain/listing-settings/controls/choices/ToggleSelector';
import { DropDownRelationship } from '@/domain/listing-settings/controls/drop-downs/DropDownRelationship';
import { NumericInput } from '@/domain/listing-settings/controls/numbers/NumericInput';
import { NumericSlider } from '@/domain/listing-settings/controls/numbers/NumericSlider';
import { QuantitySelector } from '@/domain/listing-settings/controls/numbers/QuantitySelector';
import { TagSelector } from '@/domain/listing-settings/controls/tags/TagSelector';
import { PopupTextArea } from '@/domain/listing-settings/controls/texts/PopupTextArea';
import { TextAreaInput } from '@/domain/listing-settings/controls/texts/TextAreaInput';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import { DefaultNote } from './DefaultNote';

/**
 * Everything is optional, as callers know different things: useDynamicInputRenderer passes just
 * the listing type and the grid callback. A control must therefore cope with undefined, which for
 * isOnboarding is not the same as an explicit false.
 */
type Context = {
  listingId?: string | number;
  listingType?: ListingType;
  /** False where the manage hub has opened the form, which has a screen for what guests pay for. */
  isOnboarding?: boolean;
  /** Called with every press on a grid. */
  onAfterGridSelection?(): void;
};

/** The control that a setting asks for. None for a kind that this app does not know. */
export function renderPropertyControl(property: ListingTypeProperty, context: Context): ReactNode {
  // Called as a function, not drawn as a component: an element would be truthy even if it rendered
  // nothing, and the note would then stand alone under a kind without a control.
  const control = drawControl(property, context);
  // The fragment has no key, so whoever draws a list of settings has to put a keyed element around
  // each.
  return (
    control && (
      <>
        {control}
        <DefaultNote control={property} listingType={context.listingType} />
      </>
    )
  );
}

function drawControl(
  property: ListingTypeProperty,
  { listingId, listingType, isOnboarding, onAfterGridSelection }: Context,
): ReactNode {
  // The part that all controls share. "as const" keeps the selector's type at the literal 'id'
  // instead of any string.
  const control = { control: property, selector: 'id' } as const;
  const { options, displayTypeRules: rules } = property;

  switch (property.displayType) {
    case 'MultiToggle':
      return <MultiToggle {...control} options={options} />;
    case 'NumericInput':
      return <NumericInput {...control} rules={rules} />;
    case 'NumericSlider':
      return <NumericSlider {...control} rules={rules} />;
    case 'HorizontalRadioSelector':
      return (
        <HorizontalRadioSelector
          {...control}
          options={options}
          rules={rules}
          listingType={listingType}
          listingId={listingId}
        />
      );
    case 'RadioSelector':
      return <RadioSelector {...control} options={options} rules={rules} listingType={listingType} />;
    // The draft of this kind is a list, as for TagSelector and MultiHorizontalRadioSelector. A new
    // kind with several answers must also join LIST_TYPES in settingsDrafts, or a stored 'a,b'
    // would begin as one text instead of ['a', 'b'].
    case 'MultiRadioSelector':
      return <MultiRadioSelector {...control} options={options} />;
    case 'TagSelector':
      return (
        <TagSelector
          {...control}
          options={options}
          rules={rules}
          listingId={listingId}
          isOnboarding={isOnboarding}
        />
      );
    case 'ToggleSelector':
      return <ToggleSelector {...control} />;
    case 'TextAreaInput':
      return <TextAreaInput {...control} rules={rules} />;
    case 'QuantitySelector':
      return <QuantitySelector {...control} rules={rules} />;
    case 'RestroomSelector':
      return <RestroomSelector {...control} options={options} />;
    case 'GridSelector':
      return (
        <GridSelector {...control} options={options} rules={rules} afterSelection={onAfterGridSelection} />
      );
    // Shares its control with the single choice above; isMulti tells them apart.
    case 'MultiHorizontalRadioSelector':
      return (
        <HorizontalRadioSelector
          {...control}
          isMulti
          options={options}
          rules={rules}
          listingType={listingType}
        />
      );
    // Both dropdown kinds use one control and differ in the variant alone.
    case 'DropdownRelationship':
      return <DropDownRelationship {...control} variant="full" />;
    case 'Dropdown':
      return <DropDownRelationship {...control} variant="half" />;
    case 'PopupTextArea':
      return <PopupTextArea {...control} />;
    case 'CardSelector':
      return <CardSelector {...control} options={options} />;
    // An unknown kind leaves a gap while the other settings are still drawn. Its draft exists all
    // the same, since toDrafts seeds any setting that has a value or a default, whether or not a
    // control shows it.
    default:
      return null;
  }
}
