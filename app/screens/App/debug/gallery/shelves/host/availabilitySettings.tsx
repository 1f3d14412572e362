/*
 * Shows the parts of a listing's availability settings, from a single slider to the whole stack of
 * screens. The slider and the rows work on local values, but the stack needs a real listing and so
 * depends on the signed-in user and a query.
 */
import { Button, colors, radius, type SliderRange, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { RoleEnum } from '@/core/enums/account';
import { useQuery } from '@/core/graphql/hooks';
import { useUserStore } from '@/core/stores/userStore';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { HourSlider } from '@/domain/listing-availability/HourSlider';
import { MenuOption } from '@/domain/listing-availability/MenuOption';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { SettingsStack, settingsNavigation } from '@/screens/App/host/settings/SettingsStack';

/**
 * The demos are function declarations, which are hoisted, so this list can name them before they
 * appear. As arrow constants they would still be uninitialized here.
 */
export const availabilitySettings: Exhibit[] = [
  {
    name: 'HourSlider',
    from: '@/domain/listing-availability/HourSlider',
    use: 'Two times of a day, in half hours.',
    Demo: HourSliderDemo,
  },
  {
    name: 'MenuOption',
    from: '@/domain/listing-availability/MenuOption',
    use: 'A row that leads to a part of a listing’s availability, and can ask its host to look at it again.',
    Demo: MenuOptions,
  },
  {
    name: 'SettingsStack',
    from: '@/screens/App/host/settings/SettingsStack',
    use: 'The availability settings of one listing in a stack of their own. Its cross closes the screen around it.',
    Demo: Stack,
  },
];

/**
 * Starts at 14 to 16 within limits of 8 to 22, counted in hours of the day.
 */
function HourSliderDemo() {
  return (
    <WithValue<SliderRange> initial={[14, 16]}>
      {(hours, setHours) => <HourSlider timeRange={hours} handleTimeRange={setHours} min={8} max={22} />}
    </WithValue>
  );
}

function MenuOptions() {
  return (
    <View>
      <MenuOption headline="Listing Status" subheadline="Live since last summer" onPress={stay} />
      <MenuOption headline="Instant Book settings" loading onPress={stay} />
      <MenuOption headline="Sync to external calendar" disabled onPress={stay} />
    </View>
  );
}

/**
 * The query is skipped unless the user is a host, and the first listing it returns is used. The
 * text stands in whenever there is no id, which includes the time of loading and an empty list.
 * Both hooks come before that early return, as React needs the same hooks on each render.
 */
function Stack() {
  const isHost = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  const { data } = useQuery(myPools, { skip: !isHost });
  const poolId = data?.myPoolsQuery?.[0]?.id;
  if (!poolId) return <Text color="secondary">Sign in as the demo host, who has listings to set up.</Text>;

  // The buttons sit beside the stack, not inside it, so they reach its screens through
  // `settingsNavigation`.
  return (
    <>
      <Specimen row caption="Opened in it from outside">
        {(['GeneralSettings', 'AdvancedSettings'] as const).map((name) => (
          <Button
            key={name}
            size="sm"
            variant="secondary"
            onPress={() => settingsNavigation.navigate(name, { poolId })}
          >
            {name}
          </Button>
        ))}
      </Specimen>
      <View style={styles.phone}>
        <SettingsStack route={{ params: { listingId: poolId } }} />
      </View>
    </>
  );
}

const stay = () => {};

/**
 * The fixed height gives the stack a phone-like frame within the page, and `overflow` clips its
 * screens at the rounded corners.
 */
const styles = StyleSheet.create({
  phone: {
    height: 640,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.xl,
  },
});
