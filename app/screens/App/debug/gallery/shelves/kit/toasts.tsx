/*
 * Puts toasts and larger pieces of feedback on show: the success sheet, a bar chart, waves,
 * gradients and the fallbacks for errors. The exported list pairs a name and a line of advice with
 * a demo component that draws live examples inside Specimen frames. Toast demos hold no state: a
 * press hands a request to showToast or to one of two helpers, and the toast is drawn elsewhere.
 * The success sheet and the chart keep their value in WithValue, which passes the current value
 * and a setter to its child function. Nothing here loads or sends data, as the amounts and texts
 * are fixed.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BarChart,
  Button,
  CheckoutSuccess,
  ChildlessGradient,
  CustomSheet,
  ErrorFallback,
  GenericWave,
  Gradient,
  LagunexSvg,
  moderateScale,
  type SheetHandle,
  showIconSuccessToast,
  ToastTypes,
} from '@/components';
import { ScreenFallback } from '@/components/error-boundary/ScreenFallback';
import { hideToast, showToast } from '@/core/toast/showToast';
import type { ToastRequest } from '@/core/toast/ToastRequest';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Shared by the entries that use the shorthand `from`; the toast entry writes out its own path,
 * since its functions are imported from there.
 */
const from = '@/components';

/**
 * The demos named here are declared further down. That works because function declarations are
 * hoisted; a demo rewritten as a const arrow below this array would throw while the module loads,
 * before anything is drawn.
 */
export const toasts: Exhibit[] = [
  {
    name: 'showToast, hideToast',
    from: '@/core/toast/showToast',
    use: 'A short message over any screen, in one of the ToastTypes. CustomToast draws it.',
    Demo: ToastDemo,
  },
  {
    name: 'CheckoutSuccess',
    from,
    use: 'The twin of the checkoutError toast, for a screen to draw itself.',
    Demo: CheckoutSuccessDemo,
  },
  { name: 'BarChart', from, use: 'A few amounts side by side, one of them chosen.', Demo: ChartDemo },
  { name: 'GenericWave', from, use: 'A coloured section with waves for edges.', Demo: WaveDemo },
  {
    name: 'Gradient, ChildlessGradient',
    from,
    use: 'A fill at an angle, behind content or over a picture.',
    Demo: GradientDemo,
  },
  {
    name: 'ErrorBoundary, ErrorFallback, ScreenFallback',
    from,
    use: 'What is left of the app when drawing throws, and of a screen. "Restart App" really does.',
    Demo: FallbackDemo,
  },
];

/**
 * Requests sent to showToast exactly as they stand. Each type may occur once in this list, because
 * Triggers uses it both as the button text and as the React key.
 */
const NOTICES: ToastRequest[] = [
  { type: ToastTypes.SUCCESS, text1: 'Link copied', text2: 'Send it to whoever is coming along.' },
  { type: ToastTypes.ERROR, text1: 'That photo is too large', text2: 'Choose one under 10 MB.' },
  { type: ToastTypes.INFO, text1: 'Your host usually answers within an hour' },
  { type: ToastTypes.API_SUCCESS, text1: 'Your booking was cancelled' },
  { type: ToastTypes.API_ERROR, text1: 'Somebody has just booked these hours. Please choose another time.' },
  { type: ToastTypes.TOAST_LOADING, text1: 'Uploading your photos...' },
];

/**
 * These carry what one particular occasion needs: a position, or props for the toast of that type.
 * Here too the types must differ from one another. The onClose entry passes hideToast itself, so
 * it runs when the toast calls it and not when this array is built.
 */
const OCCASIONS: ToastRequest[] = [
  { type: 'checkoutError', position: 'bottom', text1: 'Your card was declined. Please try another.' },
  {
    type: ToastTypes.SUBSCRIPTION_SUCCESS,
    position: 'bottom',
    text1: "You'll be notified!",
    text2: "We'll email you when this space is available near you.",
    props: { color: colors['accent-500'], onClose: hideToast },
  },
  { type: ToastTypes.INVITE_SENT },
  { type: ToastTypes.FANS_SUCCESS, props: { total: 48 } },
  { type: ToastTypes.FANS_ERROR, text1: "We couldn't reach your Fans" },
  { type: ToastTypes.FAVORITES_SUCCESS, position: 'bottom', text1: 'You\'ve left "Birthday ideas"' },
  { type: ToastTypes.FAVORITES_REMOVED, position: 'bottom', text1: 'Listing removed from “Summer”' },
];

/**
 * Three ways to raise a toast: from a fixed request, through a helper that builds one, and from
 * inside an open sheet. The last shows how a toast and a modal sheet stack, so its trigger has to
 * stay within CustomSheet.
 */
function ToastDemo() {
  // Null until the sheet fills it in, hence the `?.` at the press: a press before that does
  // nothing instead of throwing.
  const sheet = useRef<SheetHandle>(null);

  return (
    <>
      <Specimen row caption="For any screen">
        <Triggers requests={NOTICES} />
      </Specimen>
      <Specimen row caption="For one occasion">
        <Triggers requests={OCCASIONS} />
        <Trigger text="favoritesSaved, one" onPress={() => showSaved('Birthday ideas')} />
        <Trigger text="favoritesSaved, two" onPress={() => showSaved('Birthday ideas', 'Summer')} />
        <Trigger text="showIconSuccessToast" onPress={showWelcome} />
      </Specimen>
      <Specimen row caption="Toasts stand above sheets">
        <Trigger text="Open a sheet" onPress={() => sheet.current?.present()} />
      </Specimen>
      <CustomSheet isModal sheetRef={sheet} snapPoints={['30%']}>
        <View style={styles.section}>
          <Trigger text="Save to a list" onPress={() => showSaved('Summer')} />
        </View>
      </CustomSheet>
    </>
  );
}

/**
 * Returns a bare array, so the buttons become direct children of the surrounding row. Each press
 * sends the same request object again; nothing is copied or changed on the way.
 */
function Triggers({ requests }: { requests: ToastRequest[] }) {
  return requests.map((request) => (
    <Trigger key={request.type} text={request.type} onPress={() => showToast(request)} />
  ));
}

function Trigger({ text, onPress }: { text: string; onPress(): void }) {
  return <Button preset="smallLightBlue" text={text} onPress={onPress} />;
}

/**
 * Builds the request from the names at the moment of the press. One name, as in
 * showSaved('Summer'), gives a list of one and the variant 'quick'; two names give a list of two
 * and 'default'. No names would also give 'quick', with an empty list.
 */
function showSaved(...names: string[]) {
  // Read inside the function, so the origin is asked for at each press and not once at load. All
  // names in a request share this one picture.
  const cover_image_url = `${device.sandboxOrigin()}/media/listings/pool/3/0.svg`;
  showToast({
    type: ToastTypes.FAVORITES_SAVED,
    position: 'bottom',
    bottomOffset: 0,
    visibilityTime: 5000,
    props: {
      list: names.map((name) => ({ name, cover_image_url })),
      variant: names.length > 1 ? 'default' : 'quick',
    },
  });
}

/**
 * Goes through showIconSuccessToast and not showToast, because this toast takes a ready-made icon
 * element. The icon is created at the press, with both sides scaled from 40 so that it stays
 * square.
 */
function showWelcome() {
  showIconSuccessToast({
    boldPrefix: 'Splash! ',
    message: "You've been added to the Summer collection.",
    icon: <LagunexSvg icon="PalmTree" width={moderateScale(40)} height={moderateScale(40)} />,
  });
}

/**
 * CheckoutSuccess stays mounted the whole time and is told through isVisible when to show. The
 * button sets the value to true and hide sets it back to false; without hide doing so, a second
 * press would change nothing.
 */
function CheckoutSuccessDemo() {
  return (
    <WithValue initial={false}>
      {(isVisible, setVisible) => (
        <>
          <Specimen row>
            <Trigger text="Apply a promo code" onPress={() => setVisible(true)} />
          </Specimen>
          <CheckoutSuccess text1="Promo code applied" isVisible={isVisible} hide={() => setVisible(false)} />
        </>
      )}
    </WithValue>
  );
}

/**
 * Object.entries keeps string keys in the order written, so the bars run from Mar to Sep, and
 * ['Apr', 420] becomes { month: 'Apr', amount: 420 }. Keys that look like whole numbers, such as
 * years, would be sorted to the front in rising order instead.
 */
const EARNINGS = Object.entries({
  Mar: 0,
  Apr: 420,
  May: 980,
  Jun: 1850,
  Jul: 2400,
  Aug: 2120,
  Sep: 760,
}).map(([month, amount]) => ({ month, amount }));

/**
 * The first chart starts with Jul chosen. Pressing Aug selects 'Aug', and pressing the chosen bar
 * again selects undefined, which clears the choice; the explicit type argument is there to let the
 * value be undefined. The second chart keeps the months but sets every amount to 0, to show the
 * chart with no highest value to scale by.
 */
function ChartDemo() {
  return (
    <>
      <Specimen caption="selectedX, onPress, yTickFormat">
        <WithValue<string | undefined> initial="Jul">
          {(selected, select) => (
            <BarChart
              data={EARNINGS}
              x="month"
              y="amount"
              yTickFormat={dollars}
              selectedX={selected}
              onPress={({ month }) => select(month === selected ? undefined : month)}
            />
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="Nothing earned yet">
        <BarChart
          data={EARNINGS.map(({ month }) => ({ month, amount: 0 }))}
          x="month"
          y="amount"
          height={110}
        />
      </Specimen>
    </>
  );
}

/**
 * Turns 1850 into "$1,850". The locale is fixed so that the separators don't follow the phone's
 * language. As a const it isn't usable until the module has run down to here, which is early
 * enough because ChartDemo reads it only while rendering.
 */
const dollars = (amount: number) => `$${amount.toLocaleString('en-US')}`;

function WaveDemo() {
  return (
    <>
      <Specimen caption="fillColor">
        <GenericWave fillColor={colors['accent-100']} childrenStyle={styles.section}>
          <Text weight="bold">Swim all summer with a pass</Text>
        </GenericWave>
      </Specimen>
      <Specimen caption="waveInversed">
        <GenericWave waveInversed fillColor={colors['accent-500']} childrenStyle={styles.section}>
          <Text weight="bold" color="white">
            Plan it together: invite your friends
          </Text>
        </GenericWave>
      </Specimen>
      <Specimen caption="disableBottom">
        <GenericWave disableBottom fillColor={colors['dark-blue']} childrenStyle={styles.section}>
          <Text weight="bold" color="white">
            Earn with your backyard
          </Text>
        </GenericWave>
      </Specimen>
    </>
  );
}

/**
 * Each entry in locations belongs to the colour at the same index, so the two arrays must keep the
 * same length: the middle colour is reached at 0.35 of the way and the last at 1. The second
 * gradient has no content, so its size comes from the swatch style.
 */
function GradientDemo() {
  return (
    <>
      <Specimen caption="Gradient, angle 90">
        <Gradient
          angle={90}
          colors={[colors['dark-blue'], colors['accent-500']]}
          overrideStyle={styles.swatch}
        >
          <Text weight="bold" color="white">
            Evening swims
          </Text>
        </Gradient>
      </Specimen>
      <Specimen caption="ChildlessGradient, angle 0, with locations">
        <ChildlessGradient
          colors={[colors['accent-500'], colors['accent-400'], colors['accent-100']]}
          locations={[0, 0.35, 1]}
          overrideStyle={styles.swatch}
        />
      </Specimen>
    </>
  );
}

/**
 * Draws both fallbacks directly, without throwing: the error is only an object passed as a prop.
 * The callbacks are empty because there is no failed screen here to reset or retry.
 */
function FallbackDemo() {
  return (
    <>
      <View style={styles.screen}>
        <ErrorFallback error={new Error('Pump failure')} componentStack={null} onReset={() => {}} />
      </View>
      <View style={styles.screen}>
        <ScreenFallback onRetry={() => {}} />
      </View>
    </>
  );
}

/**
 * In `screen`, the fixed height and hidden overflow keep a component meant for a whole screen
 * inside a framed box, cut off at the rounded corners.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', padding: presets[3] },
  swatch: { height: 72, justifyContent: 'center', padding: presets[3], borderRadius: radius.lg },
  screen: {
    height: 420,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-secondary'],
  },
});
