/*
 * Shows the card of a host's automation and the toggle with colours of its own, each in several
 * states. Where something can be switched, `WithValue` holds a boolean and hands it down with its
 * setter; the other cards have fixed props.
 */
import { colors } from 'korvane';
import { CustomToggle } from '@/components';
import { AutomationCard } from '@/domain/listing-editors/AutomationCard';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The cards get a handler that does nothing, so pressing edit leaves the gallery as it is.
 */
const onEdit = () => {};

export const automations: Exhibit[] = [
  {
    name: 'AutomationCard',
    from: '@/domain/listing-editors/AutomationCard',
    use: 'Something that a listing does for its host: set up, changed, switched on or off.',
    // A bare `initial` means true, so the configured card starts switched on. The unconfigured one
    // gets neither `isEnabled` nor `onToggle`. In the last group the status text is also the React
    // key, so the three texts have to differ.
    Demo: () => (
      <>
        <Specimen caption="isConfigured false; true, with isEnabled and onToggle">
          <AutomationCard
            title="The day before"
            eventDescription="24 hours before the reservation starts"
            icon="clock-countdown"
            isConfigured={false}
            onEdit={onEdit}
          />
          <WithValue initial>
            {(isEnabled, onToggle) => (
              <AutomationCard
                title="Booking confirmed"
                eventDescription="As soon as a booking is confirmed"
                icon="seal-check"
                isConfigured
                onEdit={onEdit}
                isEnabled={isEnabled}
                onToggle={onToggle}
              />
            )}
          </WithValue>
        </Specimen>
        <Specimen caption="showIndicator">
          {['Active | $25', 'Inactive | Free', 'Soon'].map((status) => (
            <AutomationCard
              key={status}
              title="Pool attendant"
              eventDescription={status}
              isConfigured
              showIndicator
              onEdit={onEdit}
            />
          ))}
        </Specimen>
      </>
    ),
  },
  {
    name: 'CustomToggle',
    from: '@/components',
    use: 'A switch that slides, for a card or sheet with colours of its own.',
    // One `WithValue` surrounds all three toggles, so they share a single value: a change reported
    // by one shows in the others too, which lets their looks be compared in the same position.
    Demo: () => (
      <WithValue initial>
        {(value, onValueUpdated) => (
          <Specimen caption="plain; with colours; with an icon">
            <CustomToggle accessibilityLabel="Plain" value={value} onValueUpdated={onValueUpdated} />
            <CustomToggle
              accessibilityLabel="With colours"
              value={value}
              onValueUpdated={onValueUpdated}
              backgroundColorActive={colors['background-accent']}
              thumbColorActive={colors.white}
            />
            <CustomToggle
              accessibilityLabel="With an icon"
              value={value}
              onValueUpdated={onValueUpdated}
              icon="Check"
              iconColor={colors.white}
              iconFillColor={colors['accent-500']}
            />
          </Specimen>
        )}
      </WithValue>
    ),
  },
];
