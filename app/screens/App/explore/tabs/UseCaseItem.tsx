/*
 * Draws one use case as a checkbox pill that holds no selection of its own: a press goes to
 * pressUseCase, and the new state comes back through isSelected.
 */
import { colors, Touchable } from 'korvane';
import Animated from 'react-native-reanimated';
import { LagunexSvg } from '@/components';
import type { SearchUseCase } from '@/domain/search/categories';
import { pressUseCase } from './categoryChoices';
import { PillLabel } from './PillLabel';
import { pillStyles } from './pillStyles';
import { PILL_ICON_SIZE, QUICK_MS } from './stripLook';
import { usePillTransition } from './usePillTransition';

type Props = { useCase: SearchUseCase; isSelected: boolean; color: string };

export function UseCaseItem({ useCase, isSelected, color }: Props) {
  // Eases the background alone, over 100 ms, or 0 under reduced motion.
  const ease = usePillTransition();
  const { slug, name } = useCase.use_case;

  // The colour fills a selected pill, under a white icon and label; otherwise it draws the icon on
  // the grey fill.
  return (
    <Touchable
      role="checkbox"
      aria-label={name}
      aria-checked={isSelected}
      onPress={() => pressUseCase(useCase)}
      style={pillStyles.target}
    >
      <Animated.View
        style={[
          pillStyles.fill,
          isSelected && { backgroundColor: color },
          ease({ backgroundColor: QUICK_MS / 2 }),
        ]}
      />
      <LagunexSvg
        icon={`use_case_${slug}`}
        width={PILL_ICON_SIZE}
        height={PILL_ICON_SIZE}
        color={isSelected ? colors.white : color}
      />
      <PillLabel isHighlighted={isSelected}>{name}</PillLabel>
    </Touchable>
  );
}
