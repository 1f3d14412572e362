/*
 * Shows a guest what calling off a booking would return and what has already gone back, and hands
 * choices, requests and full refunds on to the booking code. The plan and the refunds so far come
 * in cents and leave as dollars.
 */
import { chooseCompensation, type OfferArgs, planOffer } from '../booking/callOff';
import { refundedSoFar } from '../booking/refund';
import { askForRefund, type RefundInput, type RequestInput, refundStay } from '../booking/refundStay';
import { type Resolvers, succeeds } from '../context';

export const resolvers: Resolvers = {
  Query: {
    reservationRefundDetails(_root, args: OfferArgs, context) {
      const { booking, plan } = planOffer(args, context);
      const { money, credits, lifeguard, feeInCredits, klarnaFee, isForfeited } = plan;
      const refunded = refundedSoFar(context.world, booking);
      // The lifeguard is added to the charges, but fullRefund weighs the stay's money alone
      // against its total. The fee in credits is already part of credits, so adding it to
      // refundAmount would count it twice.
      return {
        alreadyRefunded: {
          chargesRefundAmount: refunded.money / 100,
          creditsRefundAmount: refunded.credits / 100,
        },
        availableRefund: {
          chargesToRefund: (money + lifeguard) / 100,
          creditsToRefund: credits / 100,
          fullRefund: money === booking.price.total && !isForfeited,
          refundAmount: (money + lifeguard + credits) / 100,
          klarnaFees: klarnaFee / 100,
          serviceFeesInCredits: feeInCredits / 100,
        },
      };
    },
  },

  Mutation: {
    selectHostCancellationCompensation: (
      _root,
      { data }: { data: Parameters<typeof chooseCompensation>[0] },
      context,
    ) => chooseCompensation(data, context),
    requestRefund: (_root, { data }: { data: RequestInput }, context) =>
      succeeds(() => askForRefund(data, context)),
    fullRefund(_root, { data }: { data: RefundInput }, context) {
      // Stays undefined when refundStay throws, since succeeds turns the failure into an answer.
      let amount: number | undefined;
      const answer = succeeds(() => {
        amount = refundStay(data, context) / 100;
      });
      return { ...answer, refund_amount: amount };
    },
  },
};
