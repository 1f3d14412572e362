/*
 * Saves a user's profile and welcome answers by changing the user object in place. createProfile
 * first checks the text fields, then settles the picture, and assigns the rest last, so a refusal
 * leaves the whole profile as it was. Fields that are null or left out keep their former values.
 */
import { type Context, type Resolvers, requireUser } from '../context';
import type { SpaceInterest, User } from '../data/User';
import { isPhoto, type MediaFile, storeFile, uploadedFilesOf } from '../data/uploadedFiles';

const MAX_DESCRIPTION = 2000;
/** The app's own limit. As base64 it still fits in a request. */
const MAX_PICTURE_BYTES = 10 * 1024 * 1024;

interface ProfileInput {
  firstname?: string | null;
  lastname?: string | null;
  description?: string | null;
  date_birthday?: string | null;
  image_url?: string | null;
  isModify?: boolean | null;
  zipcode?: string | null;
  postal_code_source?: User['postalCodeSource'];
}

interface Calibration {
  interested_in?: SpaceInterest[] | null;
  heard_about_us?: string | null;
}

/**
 * For problems the user can mend: the mutation still answers, with status false and the reason.
 */
const notSaved = (message: string) => ({ status: false, message });

export const resolvers: Resolvers = {
  Mutation: {
    createProfile(_root, { data }: { data: ProfileInput }, context) {
      const user = requireUser(context);
      const problem = findProblem(data, context.now());
      if (problem) return notSaved(problem);

      // The picture counts only with isModify. An empty address removes it, the address of the
      // current one changes nothing, and anything else must be a photo sent as a data URL.
      const address = data.isModify ? data.image_url : undefined;
      if (address === '') setPicture(context, user, null);
      else if (address && !isPictureOf(user, address)) {
        const file = readPicture(address);
        if (!file) return notSaved('This file is not a photo that we can show.');
        // Measures the decoded bytes, not the base64 text, which is a third longer. Exactly 10 MiB
        // still passes.
        if (file.body.length > MAX_PICTURE_BYTES)
          return notSaved('Please choose a photo smaller than 10 MB.');
        setPicture(context, user, file);
      }

      // A blank name can't get here, since findProblem has refused it.
      user.firstName = data.firstname?.trim() ?? user.firstName;
      user.lastName = data.lastname?.trim() ?? user.lastName;
      // An empty bio is stored as null, while one that is left out keeps the old text.
      user.bio = (data.description?.trim() ?? user.bio) || null;
      user.birthday = data.date_birthday ?? user.birthday;
      // Unlike the bio, a blank zipcode keeps the former one.
      user.postalCode = data.zipcode?.trim() || user.postalCode;
      user.postalCodeSource = data.postal_code_source ?? user.postalCodeSource;
      return { status: true, message: 'Your profile has been saved.' };
    },

    storeCalibrationData(_root, { interested_in, heard_about_us }: Calibration, context) {
      const user = requireUser(context);
      // The set drops duplicates and keeps the order of first mention. An empty list clears the
      // interests, null keeps them.
      user.interests = [...new Set(interested_in ?? user.interests)];
      user.heardAboutUs = heard_about_us ?? user.heardAboutUs;
      return true;
    },
  },
};

function findProblem({ firstname, lastname, description, date_birthday }: ProfileInput, now: Date) {
  if (firstname?.trim() === '') return 'Please enter your first name.';
  if (lastname?.trim() === '') return 'Please enter your last name.';
  if (description && description.length > MAX_DESCRIPTION) {
    return `Please keep your bio to ${MAX_DESCRIPTION} characters.`;
  }
  if (date_birthday != null && !isPastDay(date_birthday, now)) return 'Please enter a valid birthday.';
  return undefined;
}

function isPastDay(text: string, now: Date) {
  const day = new Date(text);
  // The order matters: an unreadable date compares as false, which stops before toISOString would
  // throw. Comparing the text catches days that roll over, such as 1991-02-29 turning into 1
  // March, and any format other than YYYY-MM-DD.
  return day < now && day.toISOString().slice(0, 10) === text;
}

/** By its path, because the sandbox answers to several host names. */
const isPictureOf = ({ avatarPath }: User, address: string) =>
  address.replace(/^https?:\/\/[^/]+/, '') === avatarPath;

function readPicture(address: string): MediaFile | undefined {
  // An address without this prefix gets an empty content type. Decoding doesn't throw on stray
  // characters, so the verdict is left to isPhoto.
  const [start = '', contentType = ''] = /^data:([^;,]+);base64,/.exec(address) ?? [];
  const file = { contentType, body: Buffer.from(address.slice(start.length), 'base64') };
  return isPhoto(file) ? file : undefined;
}

/**
 * Deletes the old file before storing the new one, so replaced pictures don't pile up. With null,
 * avatarPath becomes null too.
 */
function setPicture({ world }: Context, user: User, file: MediaFile | null) {
  if (user.avatarPath) uploadedFilesOf(world).delete(user.avatarPath);
  user.avatarPath = file && storeFile(world, file);
}
