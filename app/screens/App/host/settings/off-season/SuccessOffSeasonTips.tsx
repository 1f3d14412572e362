/*
 * Draws a fixed list of tips as rows, each with an icon and a text whose marks BoldedText turns
 * into styles.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { BoldedText } from '@/components/text/BoldedText';
import { config } from '@/core/config';
import { IconRow } from '@/domain/listing-availability/off-season/IconRow';

/**
 * `as const` keeps each icon name as a literal type instead of widening it to string. The icon is
 * also the React key of its row, so two tips must not share one.
 */
const TIPS = [
  { icon: 'BellRinging', text: '*Keep notifications on –* bookings may come earlier than you think' },
  {
    icon: 'CalendarEnabled',
    text: '*Let guests book a year ahead* in your “Reservation settings”, so that they can start booking for next season!',
  },
  {
    icon: 'Truck',
    text: `*Thinking of Moving?* Let us know if you are at <blue>${config.HOST_CARE_EMAIL}</blue> so guests don’t go to the wrong house`,
  },
  { icon: 'Rss', text: '*Stay alert for upcoming exciting news* and events near you!' },
] as const;

/** Tips for the time until the next season. */
export const SuccessOffSeasonTips = () => (
  <View style={styles.tips}>
    {TIPS.map(({ icon, text }) => (
      <IconRow key={icon} icon={icon}>
        <BoldedText color="primary" description={text} />
      </IconRow>
    ))}
  </View>
);

const styles = StyleSheet.create({ tips: { gap: presets[3] } });
