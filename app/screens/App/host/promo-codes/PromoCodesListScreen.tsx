/*
 * Lists the codes of one listing under two tabs, with a button that leads to the form for a new
 * one. Opening a code and starting a new one are both reported before the navigation. The live
 * sheet is mounted here as well, so a code that the form leaves in the host analytics store is
 * announced once this screen shows.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnimatedSwitch, Button, horizontalSpacing, ListNotice, LongList, ScreenLayout } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { PromoCodeLiveSheet } from './PromoCodeLiveSheet';
import type { PromoCodesRoutes } from './PromoCodesRoutes';
import { useListingPromoCodes } from './useListingPromoCodes';

type Props = NativeStackScreenProps<PromoCodesRoutes, 'PromoCodesList'>;

type Tab = 'Active' | 'Inactive';
/**
 * The order here is the order in which the switch gets its values.
 */
const TABS: Tab[] = ['Active', 'Inactive'];

/** All codes of a listing. Over them, the newest one is announced. */
export function PromoCodesListScreen({ navigation, route }: Props) {
  const { selectedListingId, incomingCodes, fromScreen } = route.params;
  const codes = useListingPromoCodes(incomingCodes);
  // Follows the window, so the switch is measured anew when the device is turned. The margin is
  // taken off twice, once for each side: with a margin of 24, a window of 390 would leave 342.
  const { width } = useWindowDimensions();
  const [tab, setTab] = useState<Tab>('Active');
  const isActive = tab === 'Active';

  // The whole code goes along, and the detail screen looks up its loaded copy by id.
  function openCode(promo: ListingPromocode) {
    SegmentService.client?.hostPressedToViewPromoCode({
      currentRedemption: promo.redemptionCount,
      isActive: true,
      listingId: selectedListingId,
      promoCodeName: promo.name,
    });
    navigation.navigate('PromoCodeDetail', { promoObjectOrCode: promo, selectedListingId });
  }

  // `fromScreen` tells how the host came to the promo codes. Without it, the event counts as
  // coming from the pop-up.
  function createCode() {
    SegmentService.client?.hostPressedCreatePromoCode({
      enteredFrom: fromScreen ?? HostPressedCreatePromoCodeEnteredFrom.PopUp,
      listingId: selectedListingId,
    });
    navigation.navigate('CreatePromoCode', { selectedListingId });
  }

  // `isValid` alone sorts the codes into the tabs. Of five codes with two no longer valid, Active
  // shows three and Inactive two. The filter runs on each render, so a code that turns invalid
  // changes tabs as soon as the list brings it in that state.
  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Your promo codes"
      preset="fixed"
      addHorizontalSpacing
      footer={
        <LinedFooter>
          <Button preset="fullWidthPrimary" text="Create promo code" onPress={createCode} />
        </LinedFooter>
      }
    >
      <View style={styles.tabs}>
        <AnimatedSwitch<Tab>
          accessibilityLabel="Promo codes"
          values={TABS}
          active={tab}
          width={width - 2 * horizontalSpacing.midLarge}
          height={52}
          onChange={setTab}
        />
      </View>
      <LongList
        // Each list begins at its top.
        key={tab}
        data={codes.filter(({ isValid }) => isValid === isActive)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <PromoCodeListItem
            promo={item}
            isShowingExpired={!isActive}
            onItemTapped={openCode}
            style={PromoCodeListingStyle.DividerAndChevron}
          />
        )}
        ListEmptyComponent={
          <ListNotice
            picture="PromoCodeCta"
            title={`You have no ${isActive ? 'active' : 'expired'} promo codes`}
          />
        }
        showsVerticalScrollIndicator={false}
      />
      <PromoCodeLiveSheet listingId={selectedListingId} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: presets[2], paddingBottom: presets[1] },
});
