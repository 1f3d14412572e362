/*
 * Shows a listing's additional rules as a short text under a heading, and nothing at all if there
 * is no text to show. A text beyond the limit also gets a "See all" link and a sheet with the
 * whole of it. The link and the sheet are rendered together, and the press opens the sheet through
 * a ref.
 */
import { presets, Text, Touchable } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, type SheetHandle, unescapeContent } from '@/components';
import { shortenContent } from '@/components/utils/text/shortenContent';

const TITLE = 'Additional rules';
/**
 * Used twice: as the limit for the shortened text, and against the length of the text as received
 * to decide on the link. With 200 characters there is no link, with 201 there is.
 */
const MAX_LENGTH = 200;

/** The rules in the host's own words; a sheet holds the whole of a long text. */
export function AdditionalRules({ text }: { text?: string | null }) {
  // Stays null while the text is short, since no sheet is mounted then.
  const sheet = useRef<SheetHandle>(null);
  const shortened = shortenContent(text, MAX_LENGTH).trim();
  // `shortened` is tested after trimming, so a text of mere blanks leaves no lone heading. The
  // test of `text` also narrows it to a string for the uses below.
  if (!text || !shortened) return null;

  return (
    <View style={styles.rules}>
      <Text preset="subheadline" weight="semibold">
        {TITLE}
      </Text>
      <Text preset="subheadline" color="secondary">
        {shortened}
      </Text>
      {text.length > MAX_LENGTH && (
        <>
          <Touchable
            aria-label="See all additional rules"
            drawnHeight={22}
            onPress={() => sheet.current?.present()}
            style={styles.more}
          >
            <Text preset="subheadline" weight="semibold" color="secondary">
              <Text preset="subheadline" weight="semibold" color="secondary" style={styles.underlined}>
                See all
              </Text>
              {' ›'}
            </Text>
          </Touchable>
          <CustomSheet
            isModal
            canClose
            useScrollView
            enableDynamicResize
            addHorizontalSpacing
            sheetRef={sheet}
            accessibilityLabel={TITLE}
          >
            <View style={styles.sheet}>
              <Text role="heading" preset="title-3" weight="bold">
                {TITLE}
              </Text>
              <Text preset="subheadline" color="secondary">
                {unescapeContent(text).trim()}
              </Text>
            </View>
          </CustomSheet>
        </>
      )}
    </View>
  );
}

/**
 * `flex-start` on `more` keeps the touch area as wide as its words; by default it would stretch
 * across the whole column.
 */
const styles = StyleSheet.create({
  rules: { gap: presets[1], marginTop: presets[2] },
  more: { alignSelf: 'flex-start', marginTop: presets[1] },
  underlined: { textDecorationLine: 'underline' },
  sheet: { gap: presets[2], paddingBottom: presets[4] },
});
