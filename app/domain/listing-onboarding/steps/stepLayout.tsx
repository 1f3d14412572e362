import type { ComponentProps } from 'react';
import { rootScreenLayout } from '@/components/error-boundary/screenLayout';
import { StepWhenReached } from './StepWhenReached';

type Props = ComponentProps<typeof rootScreenLayout> & { route: { name: string } };

/** For the groups of steps in the root stack, whose own layout would not reach them. */
export const stepLayout = ({ children, ...props }: Props) =>
  rootScreenLayout({
    ...props,
    children: <StepWhenReached routeName={props.route.name}>{children}</StepWhenReached>,
  });
