import { StyleSheet } from 'react-native';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useServerSelection } from './useServerSelection';

/** Shown in an editor whose route names no listing while the host has none selected, as far as is known by now. */
export function NoListingChosen() {
  const { loading, hasFailed, reload } = useServerSelection();
  if (loading) return <DotsLoader style={styles.dots} />;
  if (hasFailed) return <LoadFailure message="Your listing did not load." onRetry={reload} />;
  return (
    <LoadFailure
      message="Please choose one of your listings first."
      buttonText="Go back"
      onRetry={RootNavigation.goBack}
    />
  );
}

const styles = StyleSheet.create({ dots: { alignSelf: 'center' } });
