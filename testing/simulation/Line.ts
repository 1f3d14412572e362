import { BrokenConnection } from '../../sandbox/engine/Faults';
import type { Marketplace } from '../../sandbox/marketplace';
import { answerInProcess } from '../answerInProcess';

/** What becomes of the next request that moves money. */
export type Trouble =
  | { is: 'lost' | 'late' | 'failed' | 'refused' }
  /** The phone repeats a request by itself when a broken connection has lost the answer. */
  | { is: 'sent twice' }
  /** The connection goes with the request, or with its answer, and stays away. */
  | { is: 'broken'; when: 'on its way' | 'on its way back' }
  /** Somebody else acts between the press and the server's work. */
  | { is: 'overtaken'; by(): Promise<unknown> };

const LATE_MS = 15_000;

/** The operations that trouble can meet. Those that only read can always be sent again. */
const MOVES_MONEY =
  /^(approveBookingChanges|approveReservation|bookLifeguard|bookPool|cancelBookingChanges|cancelEditReservationRequest|cancelPass|cancelPremium|cancelReservation|confirmPayment|declineBookingChanges|declineBookingSpecialOffer|declineReservation|fullRefund|purchaseFullPass|purchasePass|renewPremium|selectRefundOption|sendEditBookingRequest|startPremium|switchToNivloPass|upgradeToPremium)$/;

/** A phone's connection to the marketplace. */
export class Line {
  isOpen = true;
  trouble?: Trouble;
  /** How many requests get by before it. A wallet's payment is the second of its press. */
  spared = 0;

  constructor(private readonly marketplace: Marketplace) {}

  readonly fetch = async (address: string, request: RequestInit = {}) => {
    if (!this.isOpen) throw new BrokenConnection();
    const operation = address.endsWith('/confirm') ? 'confirmPayment' : operationOf(request);
    const { trouble } = this;
    const isHit = trouble && MOVES_MONEY.test(operation) && this.spared-- <= 0;
    if (!isHit) return answerInProcess(this.marketplace, address, request);

    this.trouble = undefined;
    if (trouble.is === 'overtaken') await trouble.by();
    if (trouble.is === 'broken' && trouble.when === 'on its way') this.hangUp();
    if (trouble.is === 'sent twice') await answerInProcess(this.marketplace, address, request);
    this.prepare(trouble, { operation, times: 1 });
    const answer = await answerInProcess(this.marketplace, address, request);
    if (trouble.is === 'broken') this.hangUp();
    return answer;
  };

  repair() {
    this.isOpen = true;
    this.trouble = undefined;
    this.marketplace.faults.clear();
  }

  private prepare({ is }: Trouble, scope: { operation: string; times: number }) {
    const { faults } = this.marketplace;
    if (is === 'lost') faults.lose(scope);
    if (is === 'late') faults.delay({ ...scope, ms: LATE_MS });
    if (is === 'failed') faults.fail({ ...scope, status: 500 });
    if (is === 'refused') faults.fail({ ...scope, message: 'We are too busy right now.' });
  }

  private hangUp(): never {
    this.isOpen = false;
    throw new BrokenConnection();
  }
}

function operationOf({ body }: RequestInit): string {
  try {
    return JSON.parse(String(body)).operationName ?? '';
  } catch {
    return '';
  }
}
