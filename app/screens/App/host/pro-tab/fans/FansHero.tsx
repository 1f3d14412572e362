/*
 * Draws the top of the fans section: a collage of faces, the title, boxes for the types of fans
 * and the tools marked as elevated. useGetToolAction gives each tool its press handler, or none,
 * and tells whether it is being opened; both go down to ElevatedTool, which turns them into a
 * button, a pressable row or a plain row. Missing data leaves out the part it belongs to, so the
 * collage alone may remain.
 */
import {
  Button,
  colors,
  FansImageCollage,
  FanTypeBox,
  Icon,
  isIconName,
  presets,
  proTabFans,
  radius,
  shadows,
  Touchable,
  Typography,
  Unlock,
} from 'korvane';
import manageGuests from 'korvane/assets/pro-tab/manage-guests-users.png';
import messageFans from 'korvane/assets/pro-tab/message-fans.png';
import { ActivityIndicator, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { ProToolTarget } from '@/core/enums/marketing';
import type { ProFans, ProToolCard } from '@/screens/App/host/pro-tab/getProTab';
import { useGetToolAction } from '@/screens/App/host/pro-tab/tools/useGetToolAction';

type Props = {
  listingId: string;
  heroSectionInfo?: ProFans['fansInfo'];
  /** Of these, the elevated tools are shown here. */
  toolsSectionInfo?: ProFans['tools'];
};

export function FansHero({ listingId, heroSectionInfo, toolsSectionInfo }: Props) {
  // One hook serves all the tools: it is called once here and asked per tool below, since a hook
  // called inside the map would break when the number of tools changes.
  const { toolAction, isOpening } = useGetToolAction(listingId);
  // Follows the type size set on the phone. At 1.5 a box wants at least 84 * 1.5 = 126, so
  // flexWrap moves the boxes that no longer fit to a new line.
  const { fontScale } = useWindowDimensions();
  // Absent info becomes an empty object: all three are then undefined, the title and boxes are
  // left out, and the collage gets an empty list.
  const { title, profileImages, cards } = heroSectionInfo ?? {};
  // Null or missing cards end as an empty list, so the map below needs no check. The order is that
  // of the data, and the titles serve as keys, so they must differ.
  const tools = toolsSectionInfo?.cards?.filter(({ isElevated }) => isElevated) ?? [];

  return (
    <View style={styles.hero}>
      <View style={styles.faces}>
        <FansImageCollage variant="mobile" images={(profileImages ?? []).map((uri) => ({ uri }))} />
      </View>
      {!!title && (
        <Typography role="heading" variant="title" weight="extrabold" fontSize={32} style={styles.title}>
          {title}
        </Typography>
      )}
      {!!cards?.length && (
        <View style={styles.types}>
          {cards.map(({ icon, title: text }) => (
            <FanTypeBox
              key={text}
              variant="mobile"
              iconName={isIconName(icon) ? icon : 'heart'}
              text={text ?? ''}
              style={[styles.type, { minWidth: NARROWEST_TYPE * fontScale }]}
            />
          ))}
        </View>
      )}
      {tools.map((tool) => (
        <ElevatedTool key={tool.title} tool={tool} onPress={toolAction(tool)} isBusy={isOpening(tool)} />
      ))}
    </View>
  );
}

/**
 * The width of the longest word, "favorited", at the usual size of type. Larger type puts the boxes below each other.
 */
const NARROWEST_TYPE = 84;

type ElevatedToolProps = {
  tool: ProToolCard;
  /** Without it, the tool only says what there is. */
  onPress?: () => void;
  isBusy: boolean;
};

/** Pale, but readable, since the label says what unlocks the tool. */
const LOCKED_LOOK = {
  backgroundColor: colors['accent-100'],
  labelColor: 'text-accent',
  typographyProps: { size: 'sm', style: { textAlign: 'center' } },
  style: { opacity: 1, paddingVertical: presets[2] },
} as const;

/** A tool that stands at the top, beside the fans: a button, or a row. */
function ElevatedTool({ tool, onPress, isBusy }: ElevatedToolProps) {
  const { target, title, isNew, isMobileButton, unlockCondition } = tool;
  // Locked follows from the text alone, not from the card's isLocked; null or empty means open.
  const isLocked = !!unlockCondition;

  // Both are needed: a mobile button without a handler falls through to the plain row, so that
  // nothing looks pressable that leads nowhere.
  if (isMobileButton && onPress) {
    return (
      <Button
        variant="accent"
        size="lg"
        buttonStyle="capsule"
        fullWidth
        disabled={isLocked}
        isBusy={isBusy}
        leftIcon={isLocked ? 'padlock' : undefined}
        onPress={onPress}
        {...(isLocked && LOCKED_LOOK)}
      >
        {isLocked ? `${title} (${unlockCondition})` : title}
      </Button>
    );
  }

  // Shared by the plain and the pressable row, so the two cannot drift apart. Every target but
  // ManageGuests gets the message picture.
  const content = (
    <>
      <Image
        source={target === ProToolTarget.ManageGuests ? manageGuests : messageFans}
        accessibilityLabel={title ?? undefined}
        style={styles.picture}
      />
      {isNew && (
        <View style={styles.badge}>
          <Typography weight="extrabold" color="white" fontSize={11} lineHeight={16}>
            {proTabFans.fans.fansSection.messageFans.new}
          </Typography>
        </View>
      )}
      <Typography weight="semibold" style={styles.toolTitle}>
        {title}
      </Typography>
    </>
  );
  // Without a handler, the border and padding of toolRow go on the outer view itself, and there is
  // neither a caret nor a button role.
  if (!onPress) return <View style={[styles.tool, styles.toolRow]}>{content}</View>;

  // Spinner and caret are both 20 wide, so the title does not shift when opening starts. The
  // unlock tag stays outside the Touchable to escape its 0.55 opacity.
  return (
    <View style={styles.tool}>
      <Touchable
        aria-label={[title, isNew && 'New', unlockCondition].filter(Boolean).join('. ')}
        aria-busy={isBusy}
        disabled={isLocked}
        pressedOpacity={0.85}
        onPress={onPress}
        style={[styles.toolRow, isLocked && styles.dimmed]}
      >
        {content}
        {isBusy ? (
          <ActivityIndicator aria-hidden size={20} color={colors['text-primary']} />
        ) : (
          <Icon name="caret-right" width={20} color="text-primary" />
        )}
      </Touchable>
      {isLocked && (
        <View style={styles.unlock}>
          <Unlock text={unlockCondition} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { alignItems: 'center', gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  faces: { marginBottom: presets[3] },
  title: { textAlign: 'center' },
  types: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: presets[2],
    width: '100%',
  },
  // As wide as each other, also on a narrow phone, and with their icons on one line.
  type: {
    flex: 1,
    justifyContent: 'flex-start',
    paddingTop: 14,
    paddingHorizontal: presets[2],
  },
  tool: { width: '100%' },
  toolRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingVertical: 12,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  dimmed: { opacity: 0.55 },
  picture: { width: 40, height: 40 },
  badge: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radius.sm,
    backgroundColor: colors['background-accent'],
  },
  toolTitle: { flex: 1 },
  // Over the row's lower edge. It grows downwards, since large type would cover the title otherwise.
  unlock: { marginTop: -11, paddingHorizontal: presets[3] },
});
