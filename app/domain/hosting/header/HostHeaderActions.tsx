import { IconButton, Row } from 'korvane';
import { HostingGuideIconButton } from './HostingGuideIconButton';

type Props = {
  onCalendarPress(): void;
  /** Without it there is no guide to open. */
  onHostingGuidePress?(): void;
};

export function HostHeaderActions({ onCalendarPress, onHostingGuidePress }: Props) {
  return (
    // At the right end of a row: what comes later stands on the left, and moves nothing.
    <Row spacing={2}>
      {onHostingGuidePress && <HostingGuideIconButton onPress={onHostingGuidePress} />}
      <IconButton
        icon="calendar-dots"
        variant="tertiary"
        size="lg"
        accessibilityLabel="Open calendar"
        onPress={onCalendarPress}
      />
    </Row>
  );
}
