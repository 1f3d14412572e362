import { demoUser } from '../../sandbox/data/lookups';
import type { DemoRole } from '../../sandbox/demoAccounts';
import { findGaps } from '../../sandbox/engine/requestLog';
import { createMarketplace, type Marketplace } from '../../sandbox/marketplace';
import { restartApp } from '../restartApp';
import { findMistakes, readPaid } from './books';
import { setClock } from './clock';
import { compareSides } from './compareSides';
import { Line } from './Line';
import type { Phone } from './phone';
import type { Heard } from './phone/app';
import type { Visit } from './phone/checkout';
import type { MembershipName } from './phone/memberships';
import type { LiveChange } from './steps/liveChanges';
import type { Plan } from './steps/Plan';
import { understand } from './understand';
import { type Wish, Wishes } from './Wish';

const MINUTE = 60_000;

const loadPhone = (): Phone => require('./phone').phone;
let phone: Phone | undefined;

/** What is open on the phone: a checkout, the page of a booking, or a change of one. */
interface Page {
  visit?: Visit;
  bookingId?: number;
  live?: LiveChange;
  passId?: number;
  membership?: MembershipName;
  /** Whose change waits for an answer. */
  reviewedId?: number;
  offeredId?: number;
  planned?: { id: number; plan: Plan };
}

/** One way of a guest through the marketplace, with all that they were told on it. */
export class Course {
  readonly marketplace: Marketplace;
  readonly line: Line;
  readonly wishes = new Wishes();
  readonly log: string[] = [];
  readonly lies: string[] = [];
  /** Since the page was opened, somebody else has acted, or the guest on another phone. */
  hasCompany = false;
  private readonly paidBefore: ReturnType<typeof readPaid>;

  private opened: Page = {};

  private readonly role: DemoRole;

  /** `role` holds the phone. */
  constructor({ role, isTerse }: { role: DemoRole; isTerse: boolean }) {
    this.role = role;
    this.marketplace = createMarketplace({ now: () => new Date(), isTerse });
    this.line = new Line(this.marketplace);
    this.paidBefore = readPaid(this.marketplace.world);
  }

  get page() {
    return this.opened;
  }

  set page(page: Page) {
    this.opened = page;
    this.hasCompany = false;
  }

  get world() {
    return this.marketplace.world;
  }

  get guest() {
    return demoUser(this.world, 'guest');
  }

  get phone(): Phone {
    phone ??= loadPhone();
    return phone;
  }

  async begin() {
    Object.assign(globalThis, { fetch: this.line.fetch });
    await this.phone.start(this.marketplace.signIn(this.role));
  }

  async restart() {
    this.page = {};
    await this.phone.close();
    const now = Date.now();
    phone = restartApp(loadPhone);
    // The library that draws it has gone back to the machine's clock.
    setClock(now);
    await this.begin();
    this.listen();
  }

  /** A press that asks for something. */
  async ask(wanted: Omit<Wish, 'knows'>, press: () => Promise<unknown>): Promise<Wish> {
    const wish = this.wishes.begin(wanted);
    await press();
    this.listen(wish);
    return wish;
  }

  /** Takes in what was said. `wish` is what the guest has just pressed for. */
  listen(wish?: Wish) {
    const heard = this.phone.hear();
    // The words tell whether a confirmation is that of an earlier press, which may have been for the very same.
    for (const said of heard) if ('words' in said) this.believe(said, wish);
    for (const said of heard) if ('confirmation' in said) this.believe(said, wish);
  }

  private believe(said: Heard, wish?: Wish) {
    if ('confirmation' in said) {
      const { listing, selectedDate, startTime, adultGuests } = said.confirmation;
      const booked = `${listing.id} on ${selectedDate} at ${startTime} with ${adultGuests}`;
      const name = `book ${booked}`;
      this.log.push(`    sees: booked ${booked}`);
      if (wish && wish.knows !== 'it failed' && wish.name !== name)
        this.lies.push(`Asked to ${wish.name}, and this was celebrated: ${name}.`);
      this.wishes.learn(this.wishes.findNamed(name), 'it is done');
      return;
    }
    this.log.push(`    reads: ${said.words}`);
    if (!this.hasCompany && said.words.startsWith('The price has just changed'))
      this.lies.push('A price was said to have changed, and nobody else has acted.');
    const meaning = understand(said.words);
    if ('before' in meaning) {
      const latest = this.wishes.findOpen(wish, meaning.about);
      const told = this.wishes.findOpen(wish, meaning.about, meaning.sums);
      if (latest !== told) this.wishes.learn(latest, 'it failed');
      this.wishes.learn(told, meaning.before);
      if (wish?.knows === 'nothing' && meaning.isInstead) wish.knows = 'it failed';
    } else if ('isOnItsPage' in meaning) {
      if (wish) Object.assign(wish, { knows: wish.look ? 'it is unsure' : 'it failed', sums: undefined });
    } else Object.assign(wish ?? this.wishes.findOpen() ?? {}, meaning);
  }

  /** Everything settles, the guest looks once more, and then all that they know must be so. */
  async end() {
    this.line.repair();
    await this.phone.wait(3 * MINUTE);
    this.listen();
    await this.wishes.lookAgain();
    if (this.wishes.findOpen()) {
      this.log.push('  guest starts the app again');
      await this.restart();
    }
    await this.phone.wait(11 * MINUTE);
    this.marketplace.settle();
    this.listen();
    const { id } = this.guest;
    this.lies.push(...this.wishes.findLies(), ...findMistakes(this.world, id, this.paidBefore));
    this.lies.push(...(await compareSides(this.marketplace, id)), ...findGaps(this.marketplace.requests));
    await this.phone.stop();
  }
}
