/*
 * Lets either side of the booking edit date, guests and amenities on one screen, then moves on to
 * the confirm screen. The tabs get no props and the navigation passes no params: whether there is
 * anything to continue with is read from the edit booking context. That context also decides the
 * last section, which is the offered price for a host and the pricing for a guest.
 */
import { useNavigation } from '@react-navigation/native';
import { Button } from '@/components';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditAmenitiesTab } from '@/domain/booking-changes/tabs/EditAmenitiesTab';
import { EditDateTab } from '@/domain/booking-changes/tabs/EditDateTab';
import { EditGuestsTab } from '@/domain/booking-changes/tabs/EditGuestsTab';
import { ChangeLayout } from '@/screens/App/edit-booking/ChangeLayout';
import type { EditBookingNavigation } from '@/screens/App/edit-booking/EditBookingRoutes';
import { EditPricing } from '@/screens/App/edit-booking/pricing/EditPricing';
import { OfferedPrice } from './OfferedPrice';

/** Changes a booking that the host has made a special offer for. */
export function EditSpecialOffer() {
  const navigation = useNavigation<EditBookingNavigation>();
  const { hasEdits, currentUserIsHost } = useEditBookingContext();

  return (
    <ChangeLayout
      title="What do you want to change?"
      leftType="close"
      footer={
        <Button
          preset="fullWidthPrimary"
          text="Continue"
          disabled={!hasEdits}
          onPress={() => navigation.navigate('EditBookingConfirmScreen')}
        />
      }
    >
      <EditDateTab />
      <EditGuestsTab />
      <EditAmenitiesTab />
      {currentUserIsHost ? <OfferedPrice /> : <EditPricing />}
    </ChangeLayout>
  );
}
