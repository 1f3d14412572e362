import { presets } from 'korvane';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import { NIVLO_SELECTOR_IDS_DEFAULT_VALUE } from '@/core/constants';
import type { ListingType } from '@/core/enums/listing';
import { useIsAsked } from '@/domain/listing-settings/controls/useIsAsked';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { useStoredAnswer } from '@/domain/listing-settings/controls/useStoredAnswer';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type Props = { control: ListingTypeProperty; listingType?: ListingType };

/** Tells the host of a finished listing that an answer is the usual one, and not theirs. */
export function DefaultNote({ control, listingType }: Props) {
  const { isEditor } = useBackButtonProps();
  const isAsked = useIsAsked(control, listingType);
  const { value } = usePropertyDraft({ control, selector: 'id' });
  const isStored = useStoredAnswer(control) != null;

  // A Nivlo that comes to hold water gets this one by itself.
  const isFilledIn = control.fieldName === 'water_system' && listingType === 'nivlo';
  const usual = control.defaultValue || (isFilledIn && NIVLO_SELECTOR_IDS_DEFAULT_VALUE.WATER_SYSTEM);
  const isUsual = !!usual && String(value) === usual;
  return isEditor && isAsked && isUsual && !isStored && <SuggestionNote style={{ marginTop: CLOSER }} />;
}

/** It belongs to the control above, and forms part their settings by this gap. */
const CLOSER = presets[2] - presets[4];
