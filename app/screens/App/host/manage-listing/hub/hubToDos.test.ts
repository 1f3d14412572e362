/*
 * Plays the hub's to-dos through against the sandbox marketplace, once for each type of space that
 * has a live listing. A listing is stripped of its answers, and the to-dos then open are saved as
 * done until none is left. After that each is saved as undone and looked for again, and only those
 * in `STAYS_DONE` may stay away. `saves` is keyed by the ids that the server gives its to-dos,
 * which ties the two together.
 */
import { type DocumentNode, print } from 'graphql';
import { getManageListing } from '@/domain/hosting/manage/manageListingDocuments';
import { saveListingAccessInstruction } from '@/domain/listing-access/accessDocuments';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { setListingPromotions } from '@/domain/listing-promotions/promotionDocuments';
import { dynamicSettings, updateListingProperties } from '@/domain/listing-settings/listingPropertyDocuments';
import { savePoolInfo } from '@/domain/listing-texts/listingTextDocuments';
import { saveListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';
import { savePassV2Mutation } from '@/domain/passes/hostPassDocuments';
import { saveSecurityDeposit } from '@/screens/App/host/security-deposit/useSaveDeposit';
import { saveHostServices } from '@/screens/App/host/services/hostServiceDocuments';
import { isLive, type Listing } from '../../../../../../sandbox/data/Listing';
import { demoUser } from '../../../../../../sandbox/data/lookups';
import { ask } from '../../../../../../sandbox/engine/ask';
import { createMarketplace } from '../../../../../../sandbox/marketplace';

type Send = (document: DocumentNode, variables: object) => Promise<Record<string, unknown>>;
/**
 * With `isDone` the answer that settles the to-do is sent, without it the one that takes it back.
 * Some savers ignore it and send the same both times.
 */
type Save = (send: Send, listing: Listing, isDone: boolean) => Promise<unknown>;
interface Setting {
  id: string;
  fieldName: string;
  displayType: string;
  value: string | null;
  defaultValue: string | null;
  options: { value: string }[];
}

/** Sends all that a form of settings shows, as the form itself does. */
const saveSettings =
  (category: string, answerOf: (setting: Setting, isDone: boolean) => string | undefined): Save =>
  async (send, { id: listingId }, isDone) => {
    const { listingProperties } = await send(dynamicSettings, { data: { listingId, category } });
    // An undefined answer keeps the stored value, then the default, then an empty string. An empty
    // answer is not undefined, so it is sent as it is: that is how the amenities are cleared
    // again.
    const values = (listingProperties as { properties: Setting[] }).properties.map((setting) => ({
      listingTypePropertyId: setting.id,
      value: answerOf(setting, isDone) ?? setting.value ?? setting.defaultValue ?? '',
    }));
    return send(updateListingProperties, { data: { listingId, category, values } });
  };

/**
 * Leaves each setting at its stored value or default, so the save itself is what counts as the
 * answer.
 */
const asItIs = () => undefined;

/** What the screen of each to-do sends. */
const saves: Record<string, Save> = {
  'access-instructions': (send, { id }, isDone) =>
    send(saveListingAccessInstruction, {
      data: {
        pool_id: id,
        host_interaction_setting: 'WillNotGreet',
        special_access_instruction: isDone ? 'Ring twice.' : '',
        access_photos: [],
        skip_instructions_validation: true,
      },
    }),
  'add-ons': (send, { id, amenities }, isDone) =>
    send(saveHostServices, {
      poolId: id,
      data: [
        {
          id: amenities.find(({ title }) => title === 'Grill master')?.id,
          amenity_id: 74,
          pool_id: id,
          title: 'Grill master',
          price_type: 'Flat',
          price_amount: 20,
          advance_notice: 0,
          is_service_enabled: isDone,
        },
      ],
    }),
  amenities: saveSettings('V2Features', ({ displayType, fieldName, options }, isDone) =>
    displayType === 'TagSelector' && fieldName !== 'stickers'
      ? isDone
        ? (options[0]?.value ?? '')
        : ''
      : undefined,
  ),
  // Undone, the spread adds nothing and only the listing's id is sent, without an amount.
  deposit: (send, { id }, isDone) =>
    send(saveSecurityDeposit, {
      data: { pool_id: id, ...(isDone && { amount_minor: 25000, min_guests: 15 }) },
    }),
  discounts: (send, { id }, isDone) =>
    send(setListingPromotions, {
      input: {
        listingId: id,
        promotions: [{ promotionType: 'SAME_DAY', isEnabled: isDone, discountPercentage: 20 }],
      },
    }),
  'instant-book': (send, { id }) =>
    send(setGeneralListingAvailability, {
      input: {
        listingId: id,
        isInstantBook: false,
        instantBookingRequireVerified: false,
        instantBookingMinHoursInAdvance: 1,
        maxInstantGuestCount: 1,
      },
    }),
  membership: (send, { id }, isDone) =>
    send(savePassV2Mutation, {
      input: {
        listingId: id,
        type: 'FIXED_HOURS',
        tiers: [{ hours: 8, enabled: isDone, percentageSavings: 20 }],
      },
    }),
  parking: saveSettings('V2GuestParking', asItIs),
  privacy: saveSettings('V2Privacy', asItIs),
  restroom: saveSettings('V2Restroom', () => 'No restroom'),
  rules: saveSettings('V2Allowed', asItIs),
  // The name is the same both times, so only the description makes the difference.
  title: (send, { id }, isDone) =>
    send(savePoolInfo, { data: { pool_id: id, name: 'Quokka Cove', description: isDone ? 'Sunny.' : '' } }),
  messages: (send, { id }, isDone) =>
    send(saveListingMessageTemplate, {
      input: { listingId: id, messageContent: 'Hi', enabled: isDone, eventName: 'BOOKING_COMPLETION' },
    }),
};
/** Photos, an account or a profile settle these: no form that could be sent here. */
const SETTLED_ELSEWHERE = ['guide', 'payouts', 'photos', 'profile', 'videos'];

/** These stay done, since any answer counts, even one that changes nothing. */
const STAYS_DONE = ['instant-book', 'parking', 'privacy', 'restroom', 'rules'];

/**
 * Read only for the types, which `test.each` needs before any test runs. Each test creates a
 * marketplace of its own to change.
 */
const { world } = createMarketplace();
const types = [...new Set(world.listings.filter(isLive).map(({ type }) => type))];

test.each(types)(
  '%s: a to-do leaves with what its screen saves, and comes back when it is undone',
  async (type) => {
    const marketplace = createMarketplace();
    const token = marketplace.signIn('host');
    const listing = marketplace.world.listings.find((each) => each.type === type && isLive(each));
    if (!listing) throw new Error('There is no such listing.');
    // The listing goes to the demo host, as whom the requests below are sent. It is changed in
    // place, and the savers get this same object: the add-ons saver looks up its service's id in
    // `amenities` at the time of each call.
    Object.assign(listing, {
      hostId: demoUser(marketplace.world, 'host').id,
      description: '',
      amenities: [],
    });
    Object.assign(listing, {
      dayDiscounts: {},
      promotions: {},
      deposit: null,
      instantUpTo: 0,
      privacy: undefined,
    });
    Object.assign(listing.arrival, { greeting: 'WillNotGreet', instructions: '', photos: [] });
    Object.assign(listing.arrival, { parkingSpaces: undefined, parkingOptions: [], restroom: undefined });
    listing.rules.additional = null;
    for (const pass of marketplace.world.passes) if (pass.listingId === listing.id) pass.state = 'INACTIVE';

    // A refusal comes back as a value, so it is thrown here. A save that fails then stops the test
    // at once, instead of showing up later as a to-do that did not move.
    const send: Send = async (document, variables) => {
      const { data, error } = await ask(marketplace, print(document), { token, variables: { ...variables } });
      if (error || !data) throw new Error(error);
      return data;
    };
    // Asks the server again on each call, so every check sees the saves made before it.
    const open = async () => {
      const { manageListing } = await send(getManageListing, { input: { listingId: listing.id } });
      const { todos } = manageListing as { todos: { id: string }[] };
      return todos.map(({ id }) => id).filter((id) => !SETTLED_ELSEWHERE.includes(id));
    };

    const before = await open();
    // Other to-dos may be open as well, depending on the type. Without this check an empty list
    // would pass the first round with nothing saved.
    expect(before).toEqual(expect.arrayContaining(['access-instructions', 'amenities', ...STAYS_DONE]));
    // One after another, as all change the same listing. An id without a saver is skipped here,
    // but then it is still open and fails the next line.
    for (const id of before) await saves[id]?.(send, listing, true);
    expect(await open()).toEqual([]);

    const kept: string[] = [];
    for (const id of before) {
      // Looked for straight after its own save, so what is kept can be told by id.
      await saves[id]?.(send, listing, false);
      if (!(await open()).includes(id)) kept.push(id);
    }
    // `STAYS_DONE` has to be in alphabetical order, since the kept ids are sorted before they are
    // compared.
    expect(kept.sort()).toEqual(STAYS_DONE);
  },
);
