import { isTagOf } from '@/domain/listing-settings/controls/tags/tagTexts';
import type { HostService } from './HostService';

/** A form's tags once the services are saved: of those that stand for a service, the ones that are switched on. */
export function updateServiceTags(
  tags: readonly string[],
  serviceTags: readonly string[],
  services: readonly Pick<HostService, 'amenity' | 'is_service_enabled'>[],
) {
  const others = tags.filter((tag) => !serviceTags.some((value) => isTagOf(value)(tag)));
  const offered = services.flatMap(({ amenity, is_service_enabled }) => {
    const name = is_service_enabled && amenity?.name;
    return (name && serviceTags.find((value) => isTagOf(value)(name))) || [];
  });
  return [...new Set([...others, ...offered])];
}
