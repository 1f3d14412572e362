/*
 * Lists the app's screen frames, headers and older screen parts as exhibits, each with a Demo that
 * renders it live. Demos of whole screens open them in a modal through WholeScreen, whose close
 * callback becomes the frame's back or close action. Demos of headers alone draw them inline in
 * TopOfScreen, with a handler that does nothing. Small wrappers set the usual props first and
 * spread the caller's props after them, so a specimen states only what makes it different.
 */
import { colors, IconButton, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import {
  BACK_LABEL,
  BackArrow,
  BottomWave,
  CheckBoxView,
  CommonHeader,
  CustomSheet,
  Header,
  HeaderWithAvatar,
  ImageButton,
  LoaderType,
  SAVE_AND_EXIT_LABEL,
  Screen,
  ScreenLayout,
  type ScreenLayoutProps,
  type ScreenProps,
  TermsandConditionsHeader,
  useStatusBarHeight,
} from '@/components';
import { Header as PlainHeader } from '@/components/frames/plain/Header';
import { ScreenLayout as PlainLayout } from '@/components/frames/plain/ScreenLayout';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';
import { ArrivalForm, FooterBar, Notice, TopOfScreen, WholeScreen } from './frameContents';
import { Answer, WithSheet } from './sheetContents';

/**
 * Serves wherever a handler is expected but the specimen has nowhere to go.
 */
const stay = () => {};

/**
 * Two entries are named ScreenLayout and differ in their from path, so a name alone does not
 * identify an exhibit. The longer demos are function declarations, which are hoisted and can be
 * named here ahead of their definitions. The styles constant below them is read only when a demo
 * renders, by which time the module has finished loading.
 */
export const frames: Exhibit[] = [
  {
    name: 'ScreenLayout',
    from: '@/components',
    use: 'The frame of most screens: header, scrolling or fixed body, footer, loading and error.',
    Demo: ScaffoldDemo,
  },
  {
    name: 'ScreenLayout',
    from: '@/components/frames/plain/ScreenLayout',
    use: "The plainer frame, for a sheet's content or a simple screen. Its header scrolls with the body.",
    Demo: PlainLayoutDemo,
  },
  {
    name: 'LinedFooter',
    from: '@/components/frames/LinedFooter',
    use: 'The buttons of a screen or a sheet, under a line.',
    Demo: () => <FooterBar label="Continue" onPress={stay} />,
  },
  { name: 'Screen', from: '@/components', use: 'The frame of the older screens.', Demo: ScreenDemo },
  { name: 'Header', from: '@/components', use: 'The header that Screen draws.', Demo: HeaderDemo },
  {
    name: 'HeaderWithAvatar',
    from: '@/components',
    use: 'A title about another person, with their photo beside it.',
    Demo: () => <HeaderWithAvatar title="How was Noah's visit?" subtitle="Sat, Jul 4 · 6 guests" />,
  },
  {
    name: 'BackArrow',
    from: '@/components',
    use: 'The way back from an older screen that draws its own top row.',
    Demo: () => (
      <>
        <Specimen>
          <BackArrow onClick={stay} />
        </Specimen>
        <Specimen caption="icon: ArrowLeftBlack">
          <BackArrow icon="ArrowLeftBlack" onClick={stay} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'CommonHeader',
    from: '@/components',
    use: "The brand's bar on top of an older screen; TermsandConditionsHeader always has a way back.",
    Demo: () => (
      <>
        <Specimen>
          <CommonHeader />
        </Specimen>
        <Specimen caption="TermsandConditionsHeader">
          <TermsandConditionsHeader onBackPress={stay} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'useStatusBarHeight',
    from: '@/components',
    use: "Room for the phone's status bar, where there are no safe-area insets to ask.",
    Demo: StatusBarDemo,
  },
  {
    name: 'CheckBoxView',
    from: '@/components',
    use: 'A rule to agree to, on an older screen.',
    // The box keeps no state in this demo: WithValue holds checked, and each press stores its
    // opposite. It starts at false, so the first press gives true and the second false again.
    Demo: () => (
      <WithValue initial={false}>
        {(checked, setChecked) => (
          <CheckBoxView
            icon="ChatCourtesy"
            label="Be Respectful"
            text="Be courteous, and ask any questions before booking."
            checked={checked}
            onPress={() => setChecked(!checked)}
          />
        )}
      </WithValue>
    ),
  },
  {
    name: 'ImageButton',
    from: '@/components',
    use: 'The main button of an older screen.',
    Demo: () => (
      <>
        <ImageButton onClick={stay}>Continue</ImageButton>
        <ImageButton disabled onClick={stay}>
          Continue
        </ImageButton>
      </>
    ),
  },
];

/**
 * Created once at module load and used in two demos. React elements are immutable descriptions, so
 * one can be mounted in several places, each with its own instance.
 */
const favourite = <IconButton icon="heart" size="xs" accessibilityLabel="Save to favorites" />;

/**
 * Goes from whole screens to headers alone. "On a wave" calls WholeScreen directly instead of
 * ScaffoldScreen, because the button in its own footer has to call close, and ScaffoldScreen does
 * not hand close to its callers.
 */
function ScaffoldDemo() {
  // Shared by "Saving" and "Veiled", so that loadingTransparent is the one layout prop that
  // differs between the two.
  const over = { loading: true, loaderType: LoaderType.LoadingOverContent };

  return (
    <>
      <Specimen row caption="Whole screens; the back button closes them">
        <ScaffoldScreen label="A step" leftType={SAVE_AND_EXIT_LABEL} leftPreset="secondary" />
        <ScaffoldScreen label="Loading" loading />
        <ScaffoldScreen label="Saving" {...over} />
        <ScaffoldScreen label="Veiled" {...over} loadingTransparent />
        <ScaffoldScreen
          label="Failed"
          headerPreset="default"
          title="Arrival"
          subtitle=""
          error
          errorComponent={<Notice>We couldn't load your listing. Please try again.</Notice>}
        />
        <ScaffoldScreen
          label="Deep water"
          preset="fixed"
          hideHeader
          backgroundColor="accent-700"
          androidBottomSpacerStyle={styles.white}
        >
          <Notice color="white">You're all set. Your pool is ready for its first guests.</Notice>
        </ScaffoldScreen>
        <WholeScreen label="On a wave">
          {(close) => (
            <ScreenLayout
              leftType="close"
              onLeftPress={close}
              backgroundColor="accent-100"
              androidBottomSpacerStyle={styles.white}
              footer={
                <BottomWave style={styles.wave}>
                  <View style={styles.wide}>
                    <Answer label="Sounds good!" onPress={close} />
                  </View>
                </BottomWave>
              }
            >
              <Notice color="dark-blue">Summer is on us: your first swim is 20% off.</Notice>
            </ScreenLayout>
          )}
        </WholeScreen>
      </Specimen>
      <Specimen caption="Glyphs: contained; a long title; a subtitle and an element; bare">
        <ScaffoldTop title="Checkout" />
        <ScaffoldTop title="Cancellation and refund policy for your booking" />
        <ScaffoldTop title="Maya's lagoon" subtitle="Sat, Jul 4 · 2 to 5 pm" right={favourite} />
        <ScaffoldTop title="Filters" leftType="close" buttonContained={false} right="Clear" showDivider />
      </Specimen>
      <Specimen caption="Captions: secondary and primary, either way round">
        <ScaffoldTop
          title="House rules"
          leftType={BACK_LABEL}
          leftPreset="secondary"
          right="Save & exit"
          rightPreset="primary"
        />
        <ScaffoldTop
          leftType="Done"
          leftPreset="primary"
          rightType="Manage listing"
          rightPreset="secondary"
        />
      </Specimen>
      <Specimen caption='headerPreset="largeBold": a step; a tab, with the right item "down"'>
        <ScaffoldTop
          headerPreset="largeBold"
          breadcrumbTitle="Step 1/3"
          title="Set your price"
          icon="PriceTag"
          subtitle="You can change it at any time."
          right="Save & exit"
          rightPreset="primary"
        />
        <ScaffoldTop
          headerPreset="largeBold"
          leftType="none"
          title="Inbox"
          right="Archive"
          rightButtonPositionOnBold="down"
        />
      </Specimen>
    </>
  );
}

/**
 * The defaults stand before the spread, so any prop the caller passes wins, even an empty or
 * undefined one. "Failed" relies on this: title becomes "Arrival", and subtitle="" removes the
 * default sentence, which would stay if the prop were left out. A caller's footer or onLeftPress
 * would likewise replace the one that closes the modal. Children written in the JSX body override
 * those in the spread, so the fallback is applied there: null or undefined gives the form. The
 * label is taken out first and goes to the modal, not to the layout.
 */
function ScaffoldScreen({ label, ...props }: ScreenLayoutProps & { label: string }) {
  return (
    <WholeScreen label={label}>
      {(close) => (
        <ScreenLayout
          headerPreset="largeBold"
          title="What should guests know when they arrive?"
          subtitle="We share this once a booking is confirmed."
          addHorizontalSpacing
          onLeftPress={close}
          footer={<FooterBar label="Continue" onPress={close} />}
          {...props}
        >
          {props.children ?? <ArrivalForm />}
        </ScreenLayout>
      )}
    </WholeScreen>
  );
}

/**
 * Shrinks a full layout to its header. It passes no body, asks for no safe-area edges, since the
 * box sits in the middle of a page and not at the screen's edge, and uses headerOnly to stop the
 * layout from filling its parent. The spread comes last, so a caller that passes safeAreaProps or
 * overrideStyle replaces these settings whole and must restate what it still needs.
 */
function ScaffoldTop(props: ScreenLayoutProps) {
  return (
    <TopOfScreen>
      <ScreenLayout
        preset="fixed"
        safeAreaProps={{ edges: [] }}
        overrideStyle={styles.headerOnly}
        onLeftPress={stay}
        {...props}
      />
    </TopOfScreen>
  );
}

/**
 * The first two specimens come from one map and differ only in loading and in the modal's label,
 * so any other change made there reaches both. The sheet closes through its ref instead of a close
 * callback. The ref is read when the button is pressed, not during render, and the optional
 * chaining makes the press do nothing while no sheet is attached.
 */
function PlainLayoutDemo() {
  return (
    <>
      <Specimen row caption="With a footer; loading; insideSheet">
        {[false, true].map((loading) => (
          <WholeScreen key={String(loading)} label={loading ? 'Connecting' : 'Check-in steps'}>
            {(close) => (
              <PlainLayout
                title="Check-in steps"
                onBack={close}
                addHorizontalSpacing
                applyBottom
                useKeyboardAvoidingView
                loading={loading}
                loadingText="Connecting your bank…"
                footer={
                  <View style={styles.roomBelow}>
                    <FooterBar label="Save" onPress={close} />
                  </View>
                }
              >
                <ArrivalForm />
              </PlainLayout>
            )}
          </WholeScreen>
        ))}
        <WithSheet label="In a sheet">
          {(sheet) => (
            <CustomSheet isModal sheetRef={sheet} snapPoints={['70%']} hideSpacing>
              <PlainLayout
                insideSheet
                addHorizontalSpacing
                title="Check-in steps"
                leftIcon="Close"
                onBack={() => sheet.current?.dismiss()}
              >
                <ArrivalForm />
              </PlainLayout>
            </CustomSheet>
          )}
        </WithSheet>
      </Specimen>
      <Specimen caption="Its header, with inlineTitle">
        <TopOfScreen>
          <PlainHeader inlineTitle title="Promo code" onBack={stay} right={favourite} />
        </TopOfScreen>
      </Specimen>
    </>
  );
}

/**
 * The first specimen passes no preset and so shows what Screen does by default; the second asks
 * for scroll by name. With progress 3 and progressTotal 7, the first stands at the third of seven
 * steps.
 */
function ScreenDemo() {
  return (
    <Specimen row caption="fixed and fullWidth, with progress; scroll, with a large header">
      <OlderScreen label="Fixed" fullWidth headerText="Decline request" progress={3} progressTotal={7}>
        <Notice>Tell Noah why Saturday doesn't work.</Notice>
      </OlderScreen>
      <OlderScreen
        label="Scrolling"
        preset="scroll"
        headerPreset="largeBold"
        headerLeftType="close"
        headerText="Courtesy notes"
        subheaderText="Small things that make a great visit."
      >
        <ArrivalForm />
      </OlderScreen>
    </Specimen>
  );
}

/**
 * The children arrive inside the spread, since only label is taken out. As headerLeftPress stands
 * before the spread, a caller that passes its own must close the modal itself.
 */
function OlderScreen({ label, ...props }: ScreenProps & { label: string }) {
  return <WholeScreen label={label}>{(close) => <Screen headerLeftPress={close} {...props} />}</WholeScreen>;
}

/**
 * The second header passes back={false} and no words, to set the bare form beside the one with a
 * title and a right-hand text.
 */
function HeaderDemo() {
  return (
    <>
      <Specimen caption="With words; without">
        <TopOfScreen>
          <Header leftIcon onLeftPress={stay} headerText="Your referrals" rightText="Invite" />
        </TopOfScreen>
        <TopOfScreen>
          <Header leftIcon back={false} onLeftPress={stay} />
        </TopOfScreen>
      </Specimen>
      <Specimen caption='preset="large"'>
        <TopOfScreen>
          <Header
            preset="large"
            leftIcon
            onLeftPress={stay}
            headerText="Reset your password"
            subheaderText="We'll email you a link."
            rightText="Help"
            style={styles.roomBelow}
          />
        </TopOfScreen>
      </Specimen>
    </>
  );
}

/**
 * The same height is used twice, as padding and in the sentence, so the text reports what the hook
 * returned on this device: a height of 24 pads the box by 24 and prints "24 points".
 */
function StatusBarDemo() {
  const height = useStatusBarHeight();
  return (
    <View style={[styles.water, { paddingTop: height }]}>
      <Notice color="white">{`These words start ${height} points down, clear of the status bar.`}</Notice>
    </View>
  );
}

/**
 * In headerOnly, flex 0 with an automatic basis makes the layout as high as its content, where a
 * growing flex would have it claim the parent's free height. The roomBelow style is shared by the
 * plain layout's footer and the large header, so a change to it moves both.
 */
const styles = StyleSheet.create({
  headerOnly: { flex: 0, flexBasis: 'auto' },
  white: { backgroundColor: colors.white },
  wave: { paddingTop: presets[3], paddingHorizontal: presets[4], paddingBottom: 0 },
  wide: { flex: 1 },
  water: { backgroundColor: colors['accent-700'] },
  roomBelow: { paddingBottom: presets[3] },
});
