/*
 * Draws the panel in which a host reads about one guest and acts on them: profile, message and
 * favorite buttons, private note, figures, reviews and further actions. It keeps no state of its
 * own. Presses go out through callbacks, and the panel changes only when the caller hands in new
 * props such as isFavorite, notes or isBlocked. Parts without content, such as an empty list of
 * reviews, are left out.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../controls/button/Button';
import { Touchable } from '../controls/Touchable';
import { manageGuests } from '../copy/pro-tab/proTabManageGuests';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { HorizontalScroll } from '../layout/HorizontalScroll';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { GuestProfile } from './GuestProfile';
import { ManageGuestReview, type ManageGuestReviewProps } from './ManageGuestReview';

/**
 * Shared by the sections' side margins and the review row, which takes it off and adds it back, so
 * these have to change together.
 */
const MARGIN = 20;

const { popup: copy } = manageGuests;

export type ManageGuestProps = {
  userProfileImage?: ImageInput;
  name: string;
  bio?: string;
  onMessageGuest(): void;
  isFavorite: boolean;
  onAddToFavorites(): void;
  /**
   * Without it, pressing the heart of a favorite does nothing, as GuestAction calls its handler
   * only if there is one.
   */
  onRemoveFromFavorites?(): void;
  /** The heart was pressed, and the change is still under way. */
  isChangingFavorite?: boolean;
  /** The host's private note on the guest. */
  notes?: string;
  onEditNote(): void;
  /**
   * The label is also the React key, so two figures with the same label would clash. Each gets a
   * section of its own, and an empty list draws none.
   */
  stats: readonly { label: string; value: string }[];
  reviews?: readonly ManageGuestReviewProps[];
  /** Without it, there is no row to report the guest. */
  onReportGuest?(): void;
  onBlockUser(): void;
  /** Blocking is for good, so a line that says so takes the place of the row to block. */
  isBlocked?: boolean;
};

/** All that a host knows about a guest, and can do about them. */
export function ManageGuest({
  userProfileImage,
  name,
  bio,
  onMessageGuest,
  isFavorite,
  onAddToFavorites,
  onRemoveFromFavorites,
  isChangingFavorite,
  notes,
  onEditNote,
  stats,
  reviews = [],
  onReportGuest,
  onBlockUser,
  isBlocked = false,
}: ManageGuestProps) {
  // A note of spaces alone counts as none: '  ' trims to '', so the heading goes and the button
  // offers to add a note. A real note is drawn untrimmed.
  const hasNote = !!notes?.trim();
  // A row whose act is undefined is skipped below. So isBlocked takes away the block row but
  // leaves the report row, which depends on onReportGuest alone.
  const furtherActions = [
    { label: copy.moreActions.report, color: 'text-primary', act: onReportGuest },
    { label: copy.moreActions.blockUser, color: 'text-danger', act: isBlocked ? undefined : onBlockUser },
  ] as const;

  // isFavorite picks the heart's icon, label and callback together, so a press asks for the
  // opposite of what is shown. The filled heart calls onRemoveFromFavorites, and its label flips
  // only once the caller passes false.
  return (
    <View style={styles.panel}>
      <GuestProfile image={userProfileImage} name={name}>
        {!!bio && (
          <Typography size="sm" weight="medium" color="text-secondary" style={styles.bio}>
            {bio}
          </Typography>
        )}
      </GuestProfile>

      <View style={[styles.section, styles.actions]}>
        <GuestAction icon="paper-plane" onPress={onMessageGuest}>
          {copy.messageGuest}
        </GuestAction>
        <GuestAction
          quiet
          icon={isFavorite ? 'heart-filled' : 'heart-two-tone'}
          iconSize={22}
          isBusy={isChangingFavorite}
          onPress={isFavorite ? onRemoveFromFavorites : onAddToFavorites}
        >
          {isFavorite ? 'Favorited guest' : copy.favorite}
        </GuestAction>
      </View>

      <View style={styles.section}>
        {hasNote && (
          <>
            <Typography role="heading" weight="medium">
              {copy.notes}
            </Typography>
            <Typography size="sm" weight="medium" color="text-secondary">
              {notes}
            </Typography>
          </>
        )}
        <GuestAction quiet fullWidth icon="note-pencil" onPress={onEditNote}>
          {hasNote ? 'Edit note' : copy.addNote}
        </GuestAction>
      </View>

      {stats.map(({ label, value }) => (
        <View key={label} style={[styles.section, styles.stat]}>
          <Typography weight="medium" style={styles.label}>
            {label}
          </Typography>
          <Typography weight="medium" style={styles.value}>
            {value}
          </Typography>
        </View>
      ))}

      {reviews.length > 0 && (
        <View style={styles.section}>
          <Typography role="heading" weight="medium">
            {copy.reviews}
          </Typography>
          <HorizontalScroll style={styles.reviews} contentContainerStyle={styles.reviewRow}>
            {reviews.map((review, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a review has no name of its own.
              <ManageGuestReview key={index} {...review} />
            ))}
          </HorizontalScroll>
        </View>
      )}

      <View style={[styles.section, styles.further]}>
        <Typography role="heading" size="sm" weight="medium" color="text-secondary">
          {copy.moreActions.title}
        </Typography>
        {furtherActions.map(
          ({ label, color, act }) =>
            act && (
              <Touchable
                key={label}
                pressedOpacity={0.85}
                drawnHeight={24}
                onPress={() => act()}
                style={styles.row}
              >
                <Typography weight="medium" color={color} style={styles.label}>
                  {label}
                </Typography>
                <Icon name="caret-right" width={24} color={color} style={styles.caret} />
              </Touchable>
            ),
        )}
        {isBlocked && (
          <View style={styles.blocked}>
            <Icon name="person-slash" width={20} color="text-secondary" />
            <Typography size="sm" weight="medium" color="text-secondary" style={styles.label}>
              {`You've blocked ${name}. They can no longer contact you.`}
            </Typography>
          </View>
        )}
      </View>
    </View>
  );
}

type GuestActionProps = {
  icon: IconName;
  iconSize?: number;
  /** Drawn pale, so that another button stands out. */
  quiet?: boolean;
  /**
   * Set for the note button, which stands alone in its section; the pair above shares a row by
   * flexGrow instead.
   */
  fullWidth?: boolean;
  isBusy?: boolean;
  onPress?(): void;
  children: string;
};

function GuestAction({
  icon,
  iconSize = 16,
  quiet = false,
  fullWidth,
  isBusy,
  onPress,
  children,
}: GuestActionProps) {
  // The arrow function keeps the press event from reaching the callback, so handlers run with no
  // arguments.
  return (
    <Button
      size="md"
      variant="secondary"
      backgroundColor={quiet ? 'accent-100' : 'background-accent'}
      labelColor={quiet ? 'text-accent' : 'text-on-inverse-primary'}
      typographyProps={{ size: 'sm', fontSize: 'font/size/sm', lineHeight: 'font/leading/5' }}
      leftIcon={icon}
      iconSizeOverride={iconSize}
      iconGapOverride={presets[1]}
      fullWidth={fullWidth}
      isBusy={isBusy}
      onPress={() => onPress?.()}
      style={styles.action}
    >
      {children}
    </Button>
  );
}

/**
 * In the style lists the later entry wins, so stat replaces the section's vertical padding of 20
 * with its own. further drops its bottom padding, and the panel's own 20 remains below it. For the
 * reviews, a margin of -20 cancels the section's 20, and the row's left padding of 20 puts the
 * first card back in line with the heading.
 */
const styles = StyleSheet.create({
  panel: { width: '100%', paddingBottom: 20, backgroundColor: colors['background-elevated'] },
  bio: { maxWidth: 223, textAlign: 'center' },
  // The line over each section is also the one under the last.
  section: {
    gap: presets[3],
    marginHorizontal: MARGIN,
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors['border-secondary'],
  },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  stat: { flexDirection: 'row', paddingVertical: presets[3] },
  label: { flex: 1 },
  value: { flexShrink: 0, textAlign: 'right' },
  // The cards run on to the panel's edges.
  reviews: { marginHorizontal: -MARGIN },
  reviewRow: { paddingLeft: MARGIN },
  further: { gap: presets[4], paddingBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  blocked: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  // Puts the caret's tip under the end of the figures above.
  caret: { marginRight: -6 },
  action: { flexGrow: 1, paddingHorizontal: 12 },
});
