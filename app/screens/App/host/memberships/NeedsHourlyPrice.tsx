import { DuckNotice, ScreenLayout } from '@/components';

/** For a space that is rented out by the day. */
export const NeedsHourlyPrice = ({ title }: { title: string }) => (
  <ScreenLayout headerPreset="largeBold" title={title} preset="fixed" addHorizontalSpacing>
    <DuckNotice
      title="Passes are sold by the hour"
      message="Your space is rented by the day. Once it has an hourly price, you can offer monthly Passes here."
    />
  </ScreenLayout>
);
