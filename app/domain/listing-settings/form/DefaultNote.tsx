import { presets } from 'korvane';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import type { ListingType } from '@/core/enums/listing';
import { useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useIsAsked } from '@/domain/listing-settings/controls/useIsAsked';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type Props = { control: ListingTypeProperty; listingType?: ListingType };

/** Tells the host of a finished listing that an answer is the usual one, and not theirs. */
export function DefaultNote({ control, listingType }: Props) {
  const { isEditor } = useBackButtonProps();
  const isAsked = useIsAsked(control, listingType);
  const { value } = usePropertyDraft({ control, selector: 'id' });
  const saved = useNewHostSettingsStore((state) => state.savedDrafts?.[control.id]);

  const isStored = (saved ?? control.value) != null;
  const isUsual = !!control.defaultValue && String(value) === control.defaultValue;
  return isEditor && isAsked && isUsual && !isStored && <SuggestionNote style={{ marginTop: CLOSER }} />;
}

/** It belongs to the control above, and forms part their settings by this gap. */
const CLOSER = presets[2] - presets[4];
