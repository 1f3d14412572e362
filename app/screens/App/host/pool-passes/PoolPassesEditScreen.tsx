import { LoadFailure, ScreenLayout } from '@/components';
import { ListNotice } from '@/components/list/ListNotice';
import type { ScreenProps } from '@/core/navigation/routes';
import { PassFormEditor } from './edit/PassFormEditor';
import { PassFormSkeleton } from './edit/PassFormSkeleton';
import { usePassForm } from './edit/usePassForm';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PoolPassesEdit: { listingId: number | string; passType: string };
  }
}

type Props = ScreenProps<'PoolPassesEdit'>;

export const PoolPassesEditScreen = (props: Props) => {
  const { listingId, passType } = props.route.params;
  return <PoolPassesEdit key={`${listingId} ${passType}`} {...props} />;
};

function PoolPassesEdit({ navigation, route }: Props) {
  const { passType } = route.params;
  const listingId = Number(route.params.listingId);
  const { loaded, isLoading, retry } = usePassForm(listingId, passType);
  const goToSelection = () => navigation.popTo('PoolPassesSelection', { listingId });

  if (loaded?.pass) {
    return (
      <PassFormEditor
        pass={loaded.pass}
        listing={loaded.listing}
        onLaunched={() => navigation.replace('PoolPassesLive', { listingId: String(listingId), passType })}
        onClose={goToSelection}
      />
    );
  }

  return (
    <ScreenLayout
      backgroundColor="background-secondary"
      error={!!loaded || !isLoading}
      errorComponent={
        loaded ? (
          <ListNotice
            picture="PassesColoredUpdated"
            title="This pass is not for your space."
            action="See your passes"
            onPress={goToSelection}
          />
        ) : (
          <LoadFailure message="We couldn't load this pass." onRetry={retry} />
        )
      }
    >
      <PassFormSkeleton />
    </ScreenLayout>
  );
}
