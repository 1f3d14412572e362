import { IconButton, Row } from 'korvane';
import { HostingGuideIconButton } from './HostingGuideIconButton';

type Props = {
  onCalendarPress(): void;
  /** Without it there is no guide to open. */
  onHostingGuidePress?(): void;
};

export function HostHeaderActions({ onCalendarPress, onHostingGuidePress }: Props) {
  return (
    <Row spacing={2}>
      <IconButton
        icon="calendar-dots"
        variant="tertiary"
        size="lg"
        accessibilityLabel="Open calendar"
        onPress={onCalendarPress}
      />
      {onHostingGuidePress && <HostingGuideIconButton onPress={onHostingGuidePress} />}
    </Row>
  );
}
