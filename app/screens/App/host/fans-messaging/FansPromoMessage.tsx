import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LoaderType, LoadFailure, moderateScale, ScreenLayout, TextInput } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFansStore } from '@/domain/hosting/fans/fansStore';
import { ChosenPromo } from './ChosenPromo';
import { FansGroupPill } from './FansGroupPill';
import { FAN_GROUPS } from './fanGroups';
import { forChosenFans } from './forChosenFans';
import { getFans } from './getFans';
import { useChosenPromo } from './useChosenPromo';
import { useSendToFans } from './useSendToFans';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansPromoMessage: undefined;
  }
}

const LENGTH = { least: 3, most: 250 };

function MessageForm({ listingId }: { listingId: string }) {
  const guestTypes = useFansStore((state) => state.guestTypes);
  const [message, setMessage] = useState('');
  const { data, loading, reload } = useQuery(getFans, {
    variables: { id: Number(listingId) },
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const fans = data?.myPool;
  const promo = useChosenPromo(listingId);
  const [send, isSending] = useSendToFans({ listingId, fans, promo, message });

  return (
    <ScreenLayout
      headerPreset="largeBold"
      breadcrumbTitle="Step 3/3"
      title="Add a short message for your Fans"
      addHorizontalSpacing
      loading={loading}
      loaderType={LoaderType.LoadingNoContent}
      error={!loading && !fans}
      errorComponent={<LoadFailure message="We couldn’t load your fans." onRetry={reload} />}
      footer={
        <LinedFooter>
          <Button
            preset="fullWidthPrimary"
            text="Send message"
            disabled={!promo || message.trim().length < LENGTH.least}
            loading={isSending}
            onPress={send}
          />
        </LinedFooter>
      }
    >
      <View style={styles.page}>
        <View style={styles.receivers}>
          <Text weight="bold">To:</Text>
          {FAN_GROUPS.filter((group) => guestTypes.includes(group)).map((group) => (
            <FansGroupPill key={group} type={group} total={fans?.[group] ?? 0} />
          ))}
        </View>
        <View>
          <TextInput
            accessibilityLabel="Your message"
            multiline
            numberOfLines={5}
            maxLength={LENGTH.most}
            textAlignVertical="top"
            autoCapitalize="sentences"
            placeholder="We just renovated our pool! Book now and get 30% off"
            value={message}
            onChangeText={setMessage}
            inputStyle={styles.input}
          />
        </View>
        <ChosenPromo promo={promo} />
      </View>
    </ScreenLayout>
  );
}

/** The last step of a message to fans. */
export const FansPromoMessage = forChosenFans(MessageForm);

const styles = StyleSheet.create({
  page: { gap: presets[4], paddingTop: presets[1] },
  receivers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  input: { minHeight: moderateScale(150), marginHorizontal: 0 },
});
