import { type GroupName, groupChoicesOf } from './accounts/experiments';
import { type FlagName, flagSettingsOf } from './accounts/featureFlags';
import { publishBookingNews } from './booking/bookingNews';
import { isDueSoon, settleDue } from './booking/settleDue';
import type { Context, Region } from './context';
import { createWorld } from './data/createWorld';
import { demoUser } from './data/lookups';
import type { World } from './data/World';
import type { DemoPerson } from './demoAccounts';
import { answerGraphQL, type Caller, type GraphQLRequest } from './engine/answerGraphQL';
import { Channels } from './engine/Channels';
import { Faults } from './engine/Faults';
import { loadSchema, loadTerseSchema } from './engine/loadSchema';
import type { Reply } from './engine/Reply';
import type { LoggedRequest } from './engine/requestLog';
import { Sessions } from './engine/Sessions';
import { thinOutEvent } from './engine/terse/thinOutEvent';
import type { Answers } from './engine/withAnswers';
import { publishMessageNews } from './messages/messageNews';
import { publishTyping } from './messages/settleReplies';
import { DEFAULT_PORT } from './paths';

export interface MarketplaceOptions {
  /** A moment at which time stands still, or a clock. */
  now?: Date | (() => Date);
  /** What the addresses of pictures begin with. */
  origin?: string;
  /** Answers that take the place of these root fields' resolvers. */
  answers?: Answers;
  /** Answers as the strictest server that the app may meet: under other names, and with no more than it must. */
  isTerse?: boolean;
}

/** The whole marketplace without sockets: `startSandbox` puts it on a port, component tests call it directly. */
export interface Marketplace {
  readonly world: World;
  readonly faults: Faults;
  readonly sessions: Sessions;
  readonly channels: Channels;
  /** The latest operations, oldest first. */
  readonly requests: LoggedRequest[];
  now(): Date;
  /** Returns an access token. */
  signIn(person: DemoPerson, region?: Region): string;
  /** For one demo account, or as the default for everybody. */
  setFlag(name: FlagName, value: boolean, person?: DemoPerson): void;
  /** For one demo account, or for everybody else who is signed in. A visitor is in no experiment. */
  setGroup(group: GroupName, person?: DemoPerson): void;
  /** A token that is missing or refused gives a context without a viewer. */
  authenticate(caller: Caller): { context: Context; renewedToken?: string };
  /** The body of the reply is a JSON value, not text. */
  answer(request: GraphQLRequest): Promise<Reply>;
  /** Whether something happens within moments without a request, such as an answer that somebody types. */
  isStirring(): boolean;
  /** Does what time has brought since the last request. */
  settle(): void;
  reset(): void;
}

export function createMarketplace(options: MarketplaceOptions = {}): Marketplace {
  const { now: time = () => new Date(), answers = {}, isTerse = false } = options;
  const now = typeof time === 'function' ? time : () => new Date(time);
  const faults = new Faults();
  const sessions = new Sessions(now);
  const channels = new Channels();
  const requests: LoggedRequest[] = [];
  const publish: Context['publish'] = (channel, event, data) =>
    channels.publish(channel, event, isTerse ? thinOutEvent(data) : data);
  const ownOrigin = options.origin ?? `http://127.0.0.1:${DEFAULT_PORT}`;
  let world = createWorld(now());

  function publishNews(origin = ownOrigin): void {
    publishBookingNews(world, publish);
    publishMessageNews(world, origin, publish);
  }

  const authenticate: Marketplace['authenticate'] = ({ region, headers, origin }) => {
    const session = sessions.identify(headers.authorization ?? '', region);
    settleDue(world, now());
    const context: Context = {
      world,
      region,
      headers,
      origin: origin ?? ownOrigin,
      now,
      viewer: world.users.find(({ id }) => id === session?.userId),
      openSession: (user) => sessions.open(user.id, region),
      closeSessions: (user) => sessions.closeAll(user.id),
      signChannel: (socketId, channel, channelData) => channels.sign(socketId, channel, channelData),
      publish,
    };
    return { context, renewedToken: session?.renewedToken };
  };

  return {
    get world() {
      return world;
    },
    faults,
    sessions,
    channels,
    requests,
    now,
    authenticate,
    signIn: (person, region = 'us') => sessions.open(demoUser(world, person).id, region),
    setFlag(name, value, person) {
      flagSettingsOf(world).push({ name, value, userId: person && demoUser(world, person).id });
    },
    setGroup(group, person) {
      groupChoicesOf(world).push({ group, userId: person && demoUser(world, person).id });
    },
    async answer(request) {
      const schema = isTerse ? loadTerseSchema() : loadSchema();
      const reply = await answerGraphQL({ faults, requests, answers, schema, authenticate }, request);
      publishNews(request.origin);
      return reply;
    },
    isStirring: () => isDueSoon(world, now()),
    settle() {
      settleDue(world, now());
      publishNews();
      publishTyping(world, now(), publish);
    },
    reset() {
      world = createWorld(now());
      sessions.clear();
      faults.clear();
      requests.length = 0;
    },
  };
}
