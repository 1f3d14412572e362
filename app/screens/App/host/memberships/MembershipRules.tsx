/*
 * Lists the rules of hour bundles in a box, ending in a link to the full rules in the web view.
 * The first rule is worded from the props, as it depends on whether weekends and holidays are
 * included. The others are fixed.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, useAppNavigation } from '@/components';
import { ZENDESK_MEMBERSHIPS } from '@/core/constants';

type Props = { weekendEnabled?: boolean; holidayEnabled?: boolean };

/**
 * The icon is the key of its row, so each may appear once here, and CalendarWithDots is taken by
 * the rule put in front. The link's Star stands outside the mapped rows and does not clash.
 */
const RULES: [icon: IconName, text: string][] = [
  ['Hourglass', 'Unused hours expire after 3 months'],
  ['GuestsOutlined', 'Only valid for up to 10 guests'],
  ['DollarOutlined', 'Pass earnings will be paid out at the end of the Pass month (rolling 30 days)'],
  ['Star', 'Amenities not included'],
];

/** What holds for every bundle of hours. */
export function MembershipRules(props: Props) {
  const navigation = useAppNavigation();
  // Builds a new array on each render, so the shared RULES are never changed.
  const rules: typeof RULES = [['CalendarWithDots', describeDays(props)], ...RULES];

  return (
    <View style={styles.box}>
      {rules.map(([icon, text]) => (
        <View key={icon} style={styles.rule}>
          <LagunexSvg icon={icon} color={colors['text-primary']} />
          <Text preset="subheadline" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
      <Touchable
        role="link"
        drawnHeight={LINE}
        onPress={() => navigation.navigate('WebViewComponent', { url: ZENDESK_MEMBERSHIPS })}
        style={styles.rule}
      >
        <LagunexSvg icon="Star" color={colors['accent-500']} />
        <Text preset="subheadline" weight="bold" color="blue" style={styles.link}>
          Click here to see all Pass rules
        </Text>
      </Touchable>
    </View>
  );
}

function describeDays({ weekendEnabled, holidayEnabled }: Props) {
  // A flag that is off or missing leaves a falsy entry, which the filter drops. With both on, the
  // text ends in ", including weekends and holidays"; with only holidays, in ", including
  // holidays"; with neither, nothing is added after "available".
  const days = [weekendEnabled && 'weekends', holidayEnabled && 'holidays'].filter(Boolean);
  const including = days.length > 0 ? `, including ${days.join(' and ')}` : '';
  return `Members can book whenever your listing is available${including}.`;
}

/**
 * Shared by the rows' minimum height and the link's drawnHeight, so the two stay equal. It has to
 * stand above styles, which reads it as soon as the module loads.
 */
const LINE = 24;

const styles = StyleSheet.create({
  box: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: LINE },
  text: { flex: 1 },
  link: { flex: 1, textDecorationLine: 'underline' },
});
