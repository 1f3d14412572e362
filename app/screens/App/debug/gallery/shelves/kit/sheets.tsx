/*
 * Builds the `sheets` list of gallery exhibits for bottom sheets, top sheets, modals and wavy
 * edges. Sheets that open by method are wrapped in WithSheet, which passes down a ref, and those
 * that follow a visibility prop are wrapped in WithOverlay. Inline pieces are instead drawn in a
 * small framed box that stands in for a screen. Most of the contents come from sheetContents, so
 * the variants differ mainly in the props on the sheet itself.
 */
import {
  BottomSheetFlatList,
  BottomSheetFooter,
  type BottomSheetFooterProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import { colors, presets, radius, Text, TextInput } from 'korvane';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  BottomWave,
  CustomModal,
  CustomSheet,
  EditSheet,
  LagunexBottomSheet,
  ModalView,
  TopSheet,
  WaveHandle,
} from '@/components';
import { CustomSheet as FittedSheet } from '@/components/sheet/fitted/CustomSheet';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import {
  Answer,
  BOOKED_DAYS,
  CheckIn,
  Earning,
  Earnings,
  Note,
  WithOverlay,
  WithSheet,
} from './sheetContents';

const from = '@/components';

/**
 * Two entries are named CustomSheet and differ in `from`, so a name alone does not identify an
 * exhibit. In the code below, the second one goes by its import alias, FittedSheet.
 */
export const sheets: Exhibit[] = [
  { name: 'CustomSheet', from, use: 'The sheet of most features.', Demo: CustomSheetDemo },
  {
    name: 'CustomSheet',
    from: '@/components/sheet/fitted/CustomSheet',
    use: 'Always as high as its content, up to nine tenths of the screen.',
    Demo: FittedSheetDemo,
  },
  { name: 'BottomSheet', from, use: 'A sheet with a header, or one that peeks.', Demo: BottomSheetDemo },
  {
    name: 'EditSheet',
    from,
    use: 'Edits one part of something under review. An EditTab opens it.',
    Demo: EditSheetDemo,
  },
  { name: 'LagunexBottomSheet', from, use: 'The bare inline sheet, as over a map.', Demo: BareSheetDemo },
  { name: 'BottomWave', from, use: 'A footer with a Wave for its top edge.', Demo: BottomWaveDemo },
  { name: 'WaveHandle', from, use: 'A wavy edge above white content.', Demo: WaveHandleDemo },
  { name: 'CustomModal', from, use: 'A card in the manner of an alert.', Demo: CustomModalDemo },
  { name: 'TopSheet', from, use: 'A notice that slides down from the top.', Demo: TopSheetDemo },
  { name: 'ModalView', from, use: 'The overlay under every modal and popup.', Demo: ModalViewDemo },
];

/**
 * Saving merely closes the sheet through its ref; no amenities are stored. The height is fixed at
 * 60% and does not follow the single line of content.
 */
function EditSheetDemo() {
  return (
    <WithSheet label="Change">
      {(sheet) => (
        <EditSheet
          forwardRef={sheet}
          title="Change amenities"
          subtitle="Tap to add or remove amenities from your reservation"
          height="60%"
          save={{ text: 'Save amenities', onPress: () => sheet.current?.close() }}
        >
          <Text>Grill, towels and a heated pool</Text>
        </EditSheet>
      )}
    </WithSheet>
  );
}

/**
 * The first specimen lets sheets size themselves to their content, and its long one adds
 * `useScrollView` so that thirty rows can still be reached. The second uses fixed snap points or
 * closes off ways out. "Must answer" drops the handle, the backdrop and the downward drag, so its
 * content has to hold a button that dismisses it. In "Stacked", the upper sheet has its own ref,
 * `upper`, while the "Yes, cancel" button reaches past the modal to dismiss the outer `sheet`.
 */
function CustomSheetDemo() {
  return (
    <>
      <Specimen row caption="enableDynamicResize: canClose; useScrollView; wavySheet; colour and radius">
        <WithSheet label="Short">
          {(sheet) => (
            <CustomSheet isModal sheetRef={sheet} enableDynamicResize canClose handleComponent={null}>
              <CheckIn sheet={sheet} />
            </CustomSheet>
          )}
        </WithSheet>
        <WithSheet label="Long">
          {(sheet) => (
            <CustomSheet
              isModal
              sheetRef={sheet}
              enableDynamicResize
              useScrollView
              canClose
              handleComponent={null}
            >
              <Earnings sheet={sheet} />
            </CustomSheet>
          )}
        </WithSheet>
        <WithSheet label="Wavy">
          {(sheet) => (
            <CustomSheet isModal sheetRef={sheet} enableDynamicResize wavySheet>
              <NameAList />
            </CustomSheet>
          )}
        </WithSheet>
        <WithSheet label="Tinted">
          {(sheet) => (
            <CustomSheet
              isModal
              sheetRef={sheet}
              enableDynamicResize
              hideSpacing
              borderRadius={28}
              sheetBackgroundColor={colors['accent-100']}
            >
              <CheckIn sheet={sheet} />
            </CustomSheet>
          )}
        </WithSheet>
      </Specimen>
      <Specimen row caption="snapPoints, customContent, footerComponent; no way out but the answer; stacked">
        <WithSheet label="List">
          {(sheet) => (
            <CustomSheet isModal sheetRef={sheet} snapPoints={['75%']} customContent footerComponent={Footer}>
              <BottomSheetFlatList
                data={BOOKED_DAYS}
                keyExtractor={String}
                renderItem={({ item }) => <Earning day={item} />}
                contentContainerStyle={styles.list}
              />
            </CustomSheet>
          )}
        </WithSheet>
        <WithSheet label="Must answer">
          {(sheet) => (
            <CustomSheet
              isModal
              sheetRef={sheet}
              enableDynamicResize
              handleComponent={null}
              backdropBehavior="none"
              enablePanDownToClose={false}
            >
              <CheckIn sheet={sheet} />
            </CustomSheet>
          )}
        </WithSheet>
        <WithSheet label="Stacked">
          {(sheet) => (
            <CustomSheet isModal sheetRef={sheet} snapPoints={['60%']} canClose handleComponent={null}>
              <Note title="Saturday at Maya's" text="2:00 PM to 5:00 PM, six guests.">
                <WithSheet label="How to get in">
                  {(upper) => (
                    <FittedSheet sheetRef={upper} backdropPressBehavior="close">
                      <CheckIn sheet={upper} />
                    </FittedSheet>
                  )}
                </WithSheet>
                <WithOverlay label="Cancel booking">
                  {(isVisible, onClose) => (
                    <CustomModal
                      {...{ isVisible, onClose }}
                      title="Cancel this booking?"
                      buttons={[
                        { text: 'Keep it' },
                        { text: 'Yes, cancel', onPress: () => sheet.current?.dismiss() },
                      ]}
                    />
                  )}
                </WithOverlay>
              </Note>
            </CustomSheet>
          )}
        </WithSheet>
      </Specimen>
    </>
  );
}

/**
 * A text field inside a sheet, for trying out the keyboard. WithValue holds the typed name, which
 * is not used anywhere else. It takes no ref, as it has no button that closes the sheet.
 */
function NameAList() {
  return (
    <Note title="Name your list" text="Only you and those you invite will see it.">
      <WithValue initial="">
        {(name, setName) => (
          <TextInput
            aria-label="List name"
            placeholder="Birthday ideas"
            value={name}
            onChangeText={setName}
          />
        )}
      </WithValue>
    </Note>
  );
}

/**
 * Passed to CustomSheet as a component and not as an element, so the sheet renders it and supplies
 * the props. They carry the animated position that keeps the footer at the bottom edge, so they
 * must be spread on. Declared at module level, it keeps one identity; an inline component would be
 * remounted at each render of the demo.
 */
function Footer(props: BottomSheetFooterProps) {
  // The hook reads the context of the surrounding sheet, which is why this footer needs no ref,
  // and why it cannot be rendered outside one. `close` is wrapped in an arrow function because it
  // takes optional animation settings, and a press event must not land there.
  const { close } = useBottomSheet();
  return (
    <BottomSheetFooter {...props} style={styles.footer}>
      <Answer label="Done" onPress={() => close()} />
    </BottomSheetFooter>
  );
}

/**
 * None of these sheets is given snap points. The three cases are short content, content longer
 * than the screen with the handle hidden, and short content stretched by `fullHeight`. The
 * scrolling one sets no `backdropPressBehavior`, and its Earnings content brings a button that
 * dismisses it.
 */
function FittedSheetDemo() {
  return (
    <Specimen row caption="backdropPressBehavior; hideHandle, long content; fullHeight">
      <WithSheet label="Fitted">
        {(sheet) => (
          <FittedSheet sheetRef={sheet} backdropPressBehavior="close">
            <CheckIn sheet={sheet} />
          </FittedSheet>
        )}
      </WithSheet>
      <WithSheet label="Scrolling">
        {(sheet) => (
          <FittedSheet sheetRef={sheet} hideHandle>
            <Earnings sheet={sheet} />
          </FittedSheet>
        )}
      </WithSheet>
      <WithSheet label="Full height">
        {(sheet) => (
          <FittedSheet sheetRef={sheet} fullHeight backdropPressBehavior="close">
            <NameAList />
          </FittedSheet>
        )}
      </WithSheet>
    </Specimen>
  );
}

/**
 * One loop covers three modal variants. The two with a side get a dismiss button there, the
 * default wave and a height of 256; `undefined` stands for the variant with the wave alone, at
 * 202. As `undefined` cannot be a useful key or label, `??` supplies both. The inline sheet below
 * is already in place, so it takes a null ref, and it cannot be dragged shut, since nothing here
 * could open it again.
 */
function BottomSheetDemo() {
  return (
    <>
      <Specimen row caption="isModal: dismissPreset; wavePreset">
        {(['leftX', 'rightX', undefined] as const).map((side) => (
          <WithSheet key={side ?? 'wave'} label={side ?? 'waveOnly'}>
            {(sheet) => (
              <BottomSheet
                isModal
                forwardRef={sheet}
                snapPoints={[side ? 256 : 202]}
                dismissPreset={side}
                wavePreset={side ? 'default' : 'waveOnly'}
                backdropBehavior="close"
              >
                <CheckIn sheet={sheet} />
              </BottomSheet>
            )}
          </WithSheet>
        ))}
      </Specimen>
      <Specimen caption="inline, waveText">
        <View style={[styles.screen, styles.tall]}>
          <BottomSheet
            forwardRef={null}
            waveText="Tips for better photos"
            snapPoints={['60%']}
            enablePanDownToClose={false}
          >
            <Note
              title="Shoot at golden hour"
              text="Clear the deck, fill the pool, and let the low sun do the rest."
            />
          </BottomSheet>
        </View>
      </Specimen>
    </>
  );
}

/**
 * Two stops, listed from low to high: 76 points, enough for the heading to peek out, and 85% for
 * the full view. The sheet has no opener or ref, because it lies in its box from the start.
 */
function BareSheetDemo() {
  return (
    <View style={styles.screen}>
      <LagunexBottomSheet snapPoints={[76, '85%']}>
        <Note title="24 pools nearby" text="Drag up for the list, down for the map." />
      </LagunexBottomSheet>
    </View>
  );
}

/**
 * The box stands in the middle of a gallery page and not at the foot of a screen, so the inset for
 * the device's bottom edge is skipped. With it, the footer would gain empty space here.
 */
function BottomWaveDemo() {
  return (
    <View style={styles.screen}>
      <BottomWave skipBottomInset style={styles.band}>
        <Text weight="bold">$45 an hour</Text>
        <Text color="secondary">Up to 12 guests</Text>
      </BottomWave>
    </View>
  );
}

/**
 * The handle draws only the edge, so the white View has to follow it directly for the two to read
 * as one surface. A zero margin lets the wave run the full width of the box.
 */
function WaveHandleDemo() {
  return (
    <View style={styles.screen}>
      <WaveHandle horizontalMargin={0} />
      <View style={styles.white}>
        <Note title="Your pool is live" text="Guests can book it from today." />
      </View>
    </View>
  );
}

/**
 * The spread object is shorthand for two props whose names match the arguments. The first modal's
 * buttons have text but no `onPress`, so they carry no action of their own. The second leaves out
 * the title and passes an empty list, which shows the card with its message alone.
 */
function CustomModalDemo() {
  return (
    <Specimen row>
      <WithOverlay label="Two buttons">
        {(isVisible, onClose) => (
          <CustomModal
            {...{ isVisible, onClose }}
            title="Remove this photo?"
            text="Guests will no longer see it on your listing."
            buttons={[{ text: 'Keep' }, { text: 'Remove' }]}
          />
        )}
      </WithOverlay>
      <WithOverlay label="No buttons">
        {(isVisible, onClose) => (
          <CustomModal {...{ isVisible, onClose }} text="Your calendar is up to date." buttons={[]} />
        )}
      </WithOverlay>
    </Specimen>
  );
}

/**
 * The first argument is called `visible` here because TopSheet's prop has that name, and the
 * shorthand spread depends on the match. The height is set by hand to 140, so a longer note would
 * need a larger number.
 */
function TopSheetDemo() {
  return (
    <Specimen row>
      <WithOverlay label="From the top">
        {(visible, onClose) => (
          <TopSheet {...{ visible, onClose }} customHeight={140} accessibilityLabel="Weather notice">
            <Note title="Sunny on Saturday" text="A fine day to open a few more hours." />
          </TopSheet>
        )}
      </WithOverlay>
    </Specimen>
  );
}

/**
 * ModalView brings no card of its own, so the demo draws a white one at 85% of the width. The
 * backdrop and the button share one `close`, and either way WithOverlay sets the flag back to
 * false. `as const` keeps the two names as literal types that the `animation` prop can accept.
 */
function ModalViewDemo() {
  return (
    <Specimen row caption="animation">
      {(['fade', 'slideUp'] as const).map((animation) => (
        <WithOverlay key={animation} label={animation}>
          {(isVisible, close) => (
            <ModalView
              {...{ isVisible, animation }}
              accessibilityLabel="You're booked"
              onBackdropPress={close}
            >
              <View style={[styles.white, styles.card]}>
                <Note title="You're booked" text="Saturday, 2:00 PM at Maya's pool.">
                  <Answer onPress={close} />
                </Note>
              </View>
            </ModalView>
          )}
        </WithOverlay>
      ))}
    </Specimen>
  );
}

/**
 * `screen` pushes its content to the bottom and clips what sticks out, so an inline sheet or wave
 * looks as it would at the foot of a phone. `tall` must come after it in a style array, as the
 * later height wins: 540 instead of 180.
 */
const styles = StyleSheet.create({
  screen: {
    height: 180,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-400'],
  },
  tall: { height: 540 },
  white: { backgroundColor: colors.white },
  card: { width: '85%', borderRadius: radius.xl },
  band: { justifyContent: 'space-between', padding: presets[3], paddingBottom: presets[3] },
  list: { paddingHorizontal: 20, paddingBottom: presets[6] },
  footer: { padding: presets[3], backgroundColor: colors.white },
});
