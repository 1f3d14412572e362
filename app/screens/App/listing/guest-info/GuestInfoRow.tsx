/*
 * Fills a GuestInfoFrame with an icon, a bold title and a quieter line. Whether the row can be
 * pressed is left to the frame, which looks at onPress.
 */
import { colors, Text } from 'korvane';
import type { ReactNode } from 'react';
import { type IconName, LagunexSvg } from '@/components';
import { GuestInfoFrame } from './GuestInfoFrame';

type Props = {
  icon: IconName;
  title?: string | null;
  /** The line under the title. */
  children?: ReactNode;
  onPress?(): void;
};

/** One thing to know, read in a glance. */
export function GuestInfoRow({ icon, title, children, onPress }: Props) {
  // The double negation below turns an empty string into false, as React Native allows no bare
  // string outside a Text.
  return (
    <GuestInfoFrame
      icon={<LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />}
      onPress={onPress}
    >
      {!!title && <Text weight="semibold">{title}</Text>}
      {!!children && (
        <Text preset="subheadline" color="secondary">
          {children}
        </Text>
      )}
    </GuestInfoFrame>
  );
}
