/*
 * Builds the styles that the celebration card, its title, the info cards and the invitations
 * share. It is a function because several of them start below the top safe-area inset, which is
 * known only while rendering, so components call it with useSafeAreaInsets. Each call creates a
 * new sheet. Some entries also serve as a source of single values: InfoCard takes its icon colour
 * from inviteTermsLink.
 */
import { colors, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { horizontalSpacing } from '@/components';

/**
 * 1.2 times the headline's font size of 36; change the two together. The title of the invitations
 * uses the same line height.
 */
const TITLE_LINE = 43.2;
/** Breaks the headline in its middle, not before its last word. */
const HEADLINE_WIDTH = 310;

/** What the celebration and the invitations after it have in common. */
export const getStyles = ({ top }: Pick<EdgeInsets, 'top'>) =>
  StyleSheet.create({
    confettiLeft: { position: 'absolute', top: top + presets[5], left: 0, opacity: 0.35 },
    confettiRight: { position: 'absolute', top: top + presets[5], right: 0, opacity: 0.35 },

    confirmedBookingTitle: {
      fontSize: 36,
      lineHeight: TITLE_LINE,
      alignSelf: 'center',
      maxWidth: HEADLINE_WIDTH,
      textAlign: 'center',
    },
    passInfoRow: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: presets[2],
      marginTop: top,
    },
    passTitleContainer: { alignItems: 'center', gap: presets[1] },

    inviteFriendsContainer: {
      flexGrow: 1,
      paddingTop: top + presets[6],
      paddingHorizontal: horizontalSpacing.midLarge,
    },
    inviteFriendsLastStep: { color: colors['text-accent'], letterSpacing: 1 },
    inviteFriendsTitle: { lineHeight: TITLE_LINE },
    inviteFriendsSubtitle: { marginTop: presets[1], textAlign: 'left' },
    inviteFriendsImage: { position: 'absolute', top: 0, right: 0 },

    inviteInfoCard: { padding: presets[3], borderRadius: 18, backgroundColor: '#F5F8F9' },
    inviteInfoRow: { flexDirection: 'row', gap: presets[3], paddingVertical: presets[2] },
    inviteInfoText: { flex: 1 },
    inviteInfoSeparator: { height: 1, backgroundColor: colors['border-secondary'] },
    inviteTermsText: { textAlign: 'center' },
    inviteTermsLink: { color: colors['text-accent'], textDecorationLine: 'underline' },
  });
