/*
 * Shows the state of a listing's search boost as a card, and starts the boost when it is
 * available. The status decides the title, the badge and what stands below: a button, the steps
 * left or the days left. A press runs the mutation in `useBoostListing`, reports the outcome in a
 * toast and refetches `searchBoostQuery`, so that the card's new state comes from the server and
 * is not set here.
 */
import {
  Button,
  Card,
  colors,
  Icon,
  interpolate,
  Label,
  main,
  ProgressBar,
  presets,
  radius,
  Typography,
} from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { readSql, type TimeText } from '@/components/utils/time/readTime';
import type { UseBoostMutation, UseBoostMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { useListingType } from '@/domain/hosting/selected-listing/useListingType';
import { BoostStatusEnum, type BoostStatusInfo, searchBoostQuery } from './boostDocuments';

const { title: titles, descriptionInUse, cta } = main.boost;

type Props = { listingId: number; boostStatusInfo?: BoostStatusInfo };

/** How far a listing is from its two weeks at the top of the search, or how much of them is left. */
export function ManageBoost({ listingId, boostStatusInfo }: Props) {
  // Both hooks stand before the early return, since React needs the same hooks in each render.
  const [turnOn, isRunning] = useBoostListing(listingId);
  const listingType = useListingType(listingId);
  // A boost that is used up leaves nothing to show, just as one that is not loaded yet.
  if (!boostStatusInfo || boostStatusInfo.status === BoostStatusEnum.Used) return null;

  const { status, preReqs, usedAt } = boostStatusInfo;
  const isAvailable = status === BoostStatusEnum.Available;
  const isInUse = status === BoostStatusEnum.InUse;
  // The bar is given `done + 1`, the step that comes next: with 1 of 3 done it gets 2, and its
  // reported value is 1. Without any steps there is no bar, but the label still says that 0 are
  // left.
  const total = preReqs.items.length;
  const done = preReqs.items.filter(({ completed }) => completed).length;

  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <View style={styles.icon}>
          <Icon name="rocket-launch" width={32} color="background-accent" />
          {(isAvailable || isInUse) && (
            <View style={styles.badge}>
              <Icon name="check-circle-filled" width={14} color={isInUse ? 'green' : 'text-accent'} />
            </View>
          )}
        </View>
        <View style={styles.words}>
          <Typography role="heading" weight="bold">
            {isAvailable
              ? wordForSpace(titles.canBoost, listingType)
              : isInUse
                ? titles.isBoosting
                : titles.default}
          </Typography>
          <Typography size="sm" color="text-secondary">
            {isInUse ? descriptionInUse : preReqs.userFacingDescription}
          </Typography>
          {!isAvailable && status !== BoostStatusEnum.NotAvailable && (
            <Typography size="sm" weight="semibold" color="text-accent">
              {`${pluralize('day', countDaysLeft(usedAt), true)} left`}
            </Typography>
          )}
        </View>
      </View>
      {isAvailable && (
        <Button size="sm" buttonStyle="capsule" disabled={isRunning} onPress={turnOn} style={styles.end}>
          {cta.canBoost}
        </Button>
      )}
      {status === BoostStatusEnum.NotAvailable && (
        <View style={styles.steps}>
          {total > 0 && (
            <ProgressBar totalSteps={total} currentStep={done + 1} height={6} fillRemainingWidth />
          )}
          <Label
            size="xs"
            buttonStyle="capsule"
            backgroundColor="accent-50"
            labelColor="text-accent"
            style={styles.end}
          >
            {interpolate(cta.stepsLeft, { steps: pluralize('step', total - done, true) })}
          </Label>
        </View>
      )}
    </Card>
  );
}

const DAY_MS = 24 * 60 * 60 * 1000;
const BOOST_DAYS = 14;

/** The last day counts until it is over. By a slow clock, the boost may not have begun yet. */
function countDaysLeft(usedAt: TimeText) {
  // Part days round up: 84 hours after the start, 14 − 3.5 = 10.5 becomes 11.
  const daysLeft = BOOST_DAYS - (Date.now() - readSql(usedAt)) / DAY_MS;
  // A start one hour ahead gives 15 after rounding, which is cut to 14; 20 days after the start,
  // −6 becomes 0. `NaN` passes through `Math.min` and `Math.max`, and `|| 0` turns it into 0.
  return Math.min(BOOST_DAYS, Math.max(0, Math.ceil(daysLeft))) || 0;
}

/**
 * Stands in where the server sends no words of its own.
 */
const FAILED = 'Error using boost';

/** Begins the boost of a listing, which can be used once. */
function useBoostListing(listingId: number) {
  const client = useApolloClient();
  const [send] = useMutation(boostMutation, ownErrors);

  // `useSubmit` also gives the running flag, which disables the button while a request is under
  // way.
  return useSubmit(async () => {
    // Has to begin before the request, so that a sign-out in the meantime is noticed. The late
    // answer is then dropped, with neither a toast nor a refetch.
    const hasSignedOut = watchSession();
    const { data, error } = await send({ variables: { listingId } });
    if (hasSignedOut()) return;

    // There are three outcomes: success, an answer that says the boost was not done, and no answer
    // at all, where `error` is what is left to report.
    const answer = data?.useSearchBoost;
    if (answer?.success)
      showToast({ type: ToastTypes.SUCCESS, text1: answer.status || 'Boost used successfully' });
    else if (answer) tellUndone({ done: false, message: answer.status || FAILED });
    else tellRefusal({ error }, { words: FAILED });
    // Also after a refusal, which means that the card was out of date.
    await client.refetchQueries({ include: [searchBoostQuery] }).catch(() => {});
  });
}

/**
 * `status` is text for the toast here, unlike the enum of the same name in `BoostStatusInfo`.
 */
const boostMutation: TypedDocumentNode<UseBoostMutation, UseBoostMutationVariables> = gql`
  mutation useBoost($listingId: Int!) {
    useSearchBoost(listing_id: $listingId) { status success }
  }
`;

/**
 * `badge` lies over the lower right corner of the icon's box and takes no room. The automatic
 * margin of `end` pushes the button or label to the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: presets[3] },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  icon: { padding: presets[2], borderRadius: 14, backgroundColor: colors['accent-50'] },
  badge: {
    position: 'absolute',
    right: presets[1],
    bottom: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
  },
  words: { flex: 1, gap: 2 },
  steps: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  end: { marginLeft: 'auto' },
});
