/*
 * Builds the `people` list of gallery exhibits for avatars, invitee bubbles, profile popups and
 * the camera sheet. The avatar and invitee demos are plain renders with no state, fed by `photo`
 * and `friends`. The popup demo keeps an open flag in WithValue, while Picking opens its sheet
 * through a ref and collects what the callbacks report into a list below the button.
 */
import { Image } from 'expo-image';
import { Button, presets, radius, Typography } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CameraSheet,
  type CameraSheetProps,
  Helpers,
  InviteesBubble,
  ProfileInformationPopup,
  type SheetHandle,
  UserAvatar,
} from '@/components';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * `look` names the folder of portraits and `seed` the file in it. Leaving `look` out takes the
 * `any` folder, so `photo(7)` ends in `any/7.svg`.
 */
const photo = (seed: number, look = 'any') => `${device.sandboxOrigin()}/media/avatars/${look}/${seed}.svg`;

/**
 * Ids count from 0 while the portrait seeds count from 1: `friends(3)` gives ids 0, 1, 2 with
 * portraits 1, 2, 3. The ids are unique within one list but repeat between lists.
 */
const friends = (count: number) => Array.from({ length: count }, (_, id) => ({ id, img_url: photo(id + 1) }));

export const people: Exhibit[] = [
  {
    name: 'UserAvatar',
    from: '@/components',
    use: 'A person’s round photo, with their pro-host, verified or premium mark.',
    Demo: Avatars,
  },
  {
    name: 'InviteesBubble',
    from: '@/components',
    use: 'The friends on a list or a booking: three pictures, and a count of the others.',
    Demo: Invitees,
  },
  {
    name: 'ProfileInformationPopup',
    from: '@/components',
    use: 'A person’s public profile, with their reviews.',
    Demo: Popups,
  },
  {
    name: 'CameraSheet',
    from: '@/components',
    use: 'Photos or a video from the camera or the gallery.',
    Demo: CameraSheets,
  },
];

/**
 * Walks through the avatar's variants in groups. The size row uses seeds 1 to 6 and the later
 * groups carry on up to 12, which gives them different portraits. The data comes either as a
 * `user` object, whose flags bring the marks, or as a bare `profileImg`. In the last row both
 * users carry an id along with `allowViewProfile`, and the second adds a listing id.
 */
function Avatars() {
  return (
    <>
      <Specimen caption="size" row>
        {(['xl', 'l', 'm', 's', 'sm', 'xs'] as const).map((size, index) => (
          <Captioned key={size} caption={size}>
            <UserAvatar size={size} profileImg={photo(index + 1)} />
          </Captioned>
        ))}
      </Specimen>
      <Specimen caption="marks" row>
        <Captioned caption="is_verified">
          <UserAvatar user={{ img_url: photo(7), is_verified: true }} />
        </Captioned>
        <Captioned caption="is_pro_host">
          <UserAvatar user={{ img_url: photo(8), is_pro_host: true }} />
        </Captioned>
        <Captioned caption="premium">
          <UserAvatar profileImg={photo(9)} isLagunexPremium badgeIcon="LagunexPremium" />
        </Captioned>
        <Captioned caption="your own">
          <UserAvatar profileImg={photo(10)} config={{ isCurrentProfile: true }} />
        </Captioned>
      </Specimen>
      <Specimen caption="proHostBadgeCentered">
        <UserAvatar
          size="m"
          user={{ img_url: photo(11), is_pro_host: true }}
          proHostBadgeCentered
          style={styles.aboveItsMark}
        />
      </Specimen>
      <Specimen caption="photos" row>
        <Captioned caption="none">
          <UserAvatar />
        </Captioned>
        <Captioned caption="showContacts">
          <UserAvatar profileImg={Helpers.getAvatar()} config={{ showContacts: true }} />
        </Captioned>
        <Captioned caption="disableResponsiveness">
          <UserAvatar profileImg={photo(12)} disableResponsiveness />
        </Captioned>
      </Specimen>
      <Specimen caption="allowViewProfile: press them" row>
        <Captioned caption="a guest">
          <UserAvatar
            user={{ id: 1, firstname: 'Maya', img_url: photo(1, 'feminine') }}
            config={{ allowViewProfile: true }}
          />
        </Captioned>
        <Captioned caption="listingId">
          <UserAvatar
            user={{ id: 2, img_url: photo(2, 'masculine') }}
            config={{ allowViewProfile: true, listingId: 1 }}
          />
        </Captioned>
      </Specimen>
    </>
  );
}

/**
 * Puts a small label under one variant. `alignSelf: 'flex-end'` pushes each item to the bottom of
 * a row, so the labels line up although the avatars above them differ in height.
 */
function Captioned({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <View style={styles.captioned}>
      {children}
      <Typography size="xs" color="text-tertiary" style={styles.caption}>
        {caption}
      </Typography>
    </View>
  );
}

/**
 * The counts step from a single friend through exactly three to well beyond, so the bubble is seen
 * both without and with a remainder to count. The last specimen has one real invitee and asks for
 * `fillUpTo={4}`, which shows how the places left over are filled.
 */
function Invitees() {
  return (
    <>
      <Specimen caption="invitees" row>
        {[1, 3, 7, 200].map((count) => (
          <Captioned key={count} caption={String(count)}>
            <InviteesBubble invitees={friends(count)} />
          </Captioned>
        ))}
      </Specimen>
      <Specimen caption="fillUpTo">
        <InviteesBubble invitees={friends(1)} fillUpTo={4} />
      </Specimen>
    </>
  );
}

/**
 * The second popup gets neither a user id nor a listing id, so it has nothing to look a profile up
 * by. That is how the loading state is held on screen.
 */
function Popups() {
  return (
    <Specimen>
      <Popup title="Meet your host" listingId={1} />
      <Popup title="A profile that is loading" />
    </Specimen>
  );
}

/**
 * Whatever is left after `title` is passed on as the ids. The popup is mounted only while open, so
 * closing it discards its state and the next opening starts afresh.
 */
function Popup({ title, ...ids }: { title: string; userId?: number; listingId?: number }) {
  return (
    <WithValue initial={false}>
      {(isOpen, setOpen) => (
        <>
          <Button variant="secondary" onPress={() => setOpen(true)}>
            {title}
          </Button>
          {isOpen && <ProfileInformationPopup {...ids} close={() => setOpen(false)} />}
        </>
      )}
    </WithValue>
  );
}

/**
 * Three set-ups of one sheet: a single cropped picture held to a size limit, up to three pictures
 * handed over as files, and a video. Props other than `title` and `caption` go through Picking to
 * CameraSheet unchanged.
 */
function CameraSheets() {
  return (
    <>
      <Picking
        title="New profile photo"
        caption="cropping, limitSize"
        cropping
        limitSize={{ width: 600, height: 600 }}
      />
      <Picking
        title="Add photos"
        caption="allowMultiple, maxImageCount 3, format file"
        allowMultiple
        maxImageCount={3}
        format="file"
      />
      <Picking title="Add a video tour" caption="isVideoUploader" isVideoUploader format="file" />
    </>
  );
}

/**
 * One line of output below the button. A missing, null or empty `image` gives a row with text
 * alone, which is the case for videos.
 */
type Result = { image?: string | null; caption: string };

/**
 * `props` is spread before the fixed props, so a caller cannot replace the ref or the two
 * callbacks that this demo depends on. Inside the results loop, `caption` means the text of that
 * result and hides the caption of the specimen.
 */
function Picking({
  title,
  caption,
  ...props
}: Partial<CameraSheetProps> & { title: string; caption: string }) {
  const sheet = useRef<SheetHandle>(null);
  // Results are only ever added, never removed or reordered, so a position in the list can serve
  // as a lasting React key.
  const [results, setResults] = useState<(Result & { key: number })[]>([]);
  // Uses the updater form because a multiple pick may call back several times before a render.
  // Each call then sees the entries added before it: three in a row get keys 0, 1 and 2, where
  // reading `results` directly could keep only the last.
  const add = (result: Result) => setResults((held) => [...held, { ...result, key: held.length }]);

  return (
    <Specimen caption={caption}>
      <Button variant="secondary" onPress={() => sheet.current?.present()}>
        {title}
      </Button>
      {results.map(({ key, image, caption }) => (
        <View key={key} style={styles.result}>
          {!!image && <Image source={image} accessibilityLabel="Your photo" style={styles.thumbnail} />}
          <Typography size="sm" style={styles.facts}>
            {caption}
          </Typography>
        </View>
      ))}
      <CameraSheet
        {...props}
        isModal
        forwardRef={sheet}
        photoCallback={(image, { width, height, size, mime, error }) =>
          add({ image, caption: error ?? `${width} × ${height}, ${kilobytes(size)}, ${mime}` })
        }
        videoCallback={(_video, { size, mime, errors }) =>
          add({
            caption:
              errors.exceedsDuration || errors.exceedsSize ? 'Over the limit' : `${kilobytes(size)}, ${mime}`,
          })
        }
      />
    </Specimen>
  );
}

/**
 * Rounds up to whole units of 1024 bytes, so a file that isn't empty never reads as 0 kB. A size
 * of 122000 gives 119.14 and is shown as 120 kB; 0 stays 0.
 */
const kilobytes = (size: number) => `${Math.ceil(size / 1024)} kB`;

const styles = StyleSheet.create({
  captioned: { alignItems: 'center', alignSelf: 'flex-end', gap: presets[2], marginRight: presets[2] },
  caption: { textAlign: 'center' },
  aboveItsMark: { marginBottom: presets[5] },
  result: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  thumbnail: { width: presets[7], height: presets[7], borderRadius: radius.md },
  facts: { flex: 1 },
});
